import { SceneType } from '~/content/dataContext/SceneType';
import { genericOverlayScreenOptions } from '~/ui/navigation5/header/stackScreenOptions';
import { useOverlayExtensions } from '~/ui/navigation5/navigatorAccessors';
import { uiCatalogRoutes } from '~/ui-catalog/uiCatalogSceneLibrary';
import { mainOverlaySceneTypes } from './mainSceneTypes';
import { extensionRoute, SceneStack, sceneRoute } from './SceneStack';

const initialParams: { readonly [Type in SceneType]?: object } = {
  [SceneType.PAYMENT_V2]: { showCloser: true, coverPanelActive: false },
};

const routes = [
  ...mainOverlaySceneTypes.map((sceneType) => sceneRoute(sceneType, initialParams[sceneType])),
  ...uiCatalogRoutes,
];

/** Full-screen flows, one stack over the tabs. It exists only while it is open. */
export const N5MainOverlayNavigation = () => (
  <SceneStack
    routes={[...routes, ...useOverlayExtensions().map(extensionRoute)]}
    initialRouteName={SceneType.ACCOUNT_DETAILS}
    screenOptions={genericOverlayScreenOptions}
  />
);
