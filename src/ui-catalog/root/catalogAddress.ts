import { containerNavigation, navigationRef } from '~/ui/navigation5/navigationRef';
import { N5UICatalogNavigationContainerRoutes } from '~/ui/navigation5/routeNames';
import { UICatalogSceneTypes, uiCatalogInitialRoute } from '~/ui-catalog/UICatalogSceneTypes';

const { N5_UI_CATALOG_NAVIGATION } = N5UICatalogNavigationContainerRoutes;
const prefix = 'UICatalog';
const types: readonly string[] = Object.values(UICatalogSceneTypes);

/** `/Buttons` is the page "UICatalog/Buttons"; the index and unknown addresses are the index. */
const getAddressedPage = () => {
  const type = prefix + decodeURIComponent(location.pathname);
  return types.includes(type) ? type : UICatalogSceneTypes.ROOT;
};

const getShownPage = () =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : uiCatalogInitialRoute;

const openAddressedPage = () => {
  const type = getAddressedPage();
  if (getShownPage() !== type) {
    // `initial` keeps the index beneath the page.
    const params = { screen: type, initial: false, pop: true };
    containerNavigation.navigate(N5_UI_CATALOG_NAVIGATION, params);
  }
};

const showAddress = () => {
  const type = getShownPage();
  if (type && types.includes(type) && type !== getAddressedPage()) {
    const path = type === UICatalogSceneTypes.ROOT ? '/' : type.slice(prefix.length);
    history.pushState(null, '', path + location.search);
  }
};

/** Gives each page an address: some pages have no header, and the browser's way back serves them. */
export const followAddress = () => {
  navigationRef.addListener('state', showAddress);
  addEventListener('popstate', openAddressedPage);
  openAddressedPage();
};
