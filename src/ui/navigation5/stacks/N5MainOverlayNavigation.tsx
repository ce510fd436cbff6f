import { SceneType } from '~/content/dataContext/SceneType';
import { genericOverlayScreenOptions } from '~/ui/navigation5/header/stackScreenOptions';
import { useOverlayExtensions } from '~/ui/navigation5/navigatorAccessors';
import { uiCatalogRoutes } from '~/ui-catalog/uiCatalogSceneLibrary';
import { extensionRoute, SceneStack, scenesShownAs } from './SceneStack';

const routes = [...scenesShownAs('overlay'), ...uiCatalogRoutes];

/** Full-screen flows, one stack over the tabs. It exists only while it is open. */
export const N5MainOverlayNavigation = () => (
  <SceneStack
    routes={[...routes, ...useOverlayExtensions().map(extensionRoute)]}
    initialRouteName={SceneType.ACCOUNT_DETAILS}
    screenOptions={genericOverlayScreenOptions}
  />
);
