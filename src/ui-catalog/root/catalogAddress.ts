import { containerNavigation } from '~/core/navigation/containerNavigation';
import { navigationRef } from '~/core/navigation/navigationRef';
import { UICatalogSceneTypes } from '~/ui-catalog/UICatalogSceneTypes';

const prefix = 'UICatalog';
const types: readonly string[] = Object.values(UICatalogSceneTypes);

/** `/Buttons` is the page "UICatalog/Buttons"; the index and unknown addresses are the index. */
const getAddressedPage = () => {
  const type = prefix + decodeURIComponent(location.pathname);
  return types.includes(type) ? type : UICatalogSceneTypes.ROOT;
};

const getShownPage = () => navigationRef.getCurrentRoute()?.name;

const openAddressedPage = () => {
  const type = getAddressedPage();
  if (getShownPage() !== type) {
    containerNavigation.navigate(type);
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
  navigationRef.addListener('ready', () => {
    // The navigators are still storing their first states, which would replace another one.
    setTimeout(() => {
      openAddressedPage();
      navigationRef.addListener('state', showAddress);
      addEventListener('popstate', openAddressedPage);
    });
  });
};
