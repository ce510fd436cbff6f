import { SceneType } from '~/content/dataContext/SceneType';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { ThirdPartyWebIntegration } from '../MenuItemConfig';
import { ThirdPartyWebViewPensionsInfo } from './ThirdPartyWebViewPensionsInfo';

export type ThirdPartyWebViewScenePayload = { thirdPartyWebIntegration: ThirdPartyWebIntegration };

const ThirdPartyWebView = ({ route }: SceneProps<ThirdPartyWebViewScenePayload>) => (
  <SceneBackground navHeaderTop>
    {route.params.payload.thirdPartyWebIntegration === ThirdPartyWebIntegration.PENSIONS_INFO && (
      <ThirdPartyWebViewPensionsInfo />
    )}
  </SceneBackground>
);

/** The web site of a partner that takes over the customer's login. */
export const ThirdPartyWebViewScene = sceneConnect(ThirdPartyWebView, {
  sceneType: SceneType.THIRD_PARTY_WEB_VIEW,
});
