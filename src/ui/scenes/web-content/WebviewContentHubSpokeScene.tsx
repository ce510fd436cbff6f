import { useState } from 'react';
import { SceneType } from '~/content/dataContext/SceneType';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { HUB_SPOKE_HEADER_HEIGHT } from '~/ui/components/headers/navigationSizes';
import { LoadView } from '~/ui/components/loading/LoadView';
import { WebContentWrapper } from '~/ui/views/web-content/WebContentWrapper';
import type { WebviewContentPayload } from '~/ui/views/web-content/WebviewContentConfig';

const WebviewContentHubSpoke = ({ route }: SceneProps<WebviewContentPayload>) => {
  const { config, headerTitle, onBlur } = route.params.payload;
  const [isLoading, setIsLoading] = useState(true);
  return (
    <HubSpokeContainer headerTitle={headerTitle} onSceneBlur={onBlur}>
      <LoadView loading={isLoading} keepChildStaged>
        <WebContentWrapper
          config={config}
          setLoading={setIsLoading}
          keyboardVerticalOffset={HUB_SPOKE_HEADER_HEIGHT}
        />
      </LoadView>
    </HubSpokeContainer>
  );
};

/** A web page on a card of its own, whose caller hears when it is left. */
export const WebviewContentHubSpokeScene = sceneConnect(WebviewContentHubSpoke, {
  sceneType: SceneType.WEBVIEW_CONTENT_HUB_SPOKE,
});
