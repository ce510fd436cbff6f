import { useState } from 'react';
import { SceneType } from '~/content/dataContext/SceneType';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { LoadView } from '~/ui/components/loading/LoadView';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { WebContentWrapper } from '~/ui/views/web-content/WebContentWrapper';
import type { WebviewContentPayload } from '~/ui/views/web-content/WebviewContentConfig';

const WebviewContent = ({ route }: SceneProps<WebviewContentPayload>) => {
  const { config } = route.params.payload;
  const [isLoading, setIsLoading] = useState(true);
  return (
    <SceneBackground navHeaderTop>
      <LoadView loading={isLoading} keepChildStaged>
        <WebContentWrapper config={config} setLoading={setIsLoading} />
      </LoadView>
    </SceneBackground>
  );
};

/** A web page over the app. */
export const WebviewContentScene = sceneConnect(WebviewContent, {
  sceneType: SceneType.WEBVIEW_CONTENT,
});
