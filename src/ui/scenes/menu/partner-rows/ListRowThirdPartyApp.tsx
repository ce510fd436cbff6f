import { useSelector } from 'react-redux';
import { isIos } from '~/base/config/deviceInfo';
import { openThirdPartyApp } from '~/base/helpers/openThirdPartyApp';
import { demoModeSelector } from '~/core/demoMode/demoModeReducer';
import { WebviewContentType } from '~/ui/views/web-content/WebviewContentConfig';
import type { MenuItemConfig } from '../MenuItemConfig';
import { useMenuNavigation } from '../menu-scene/useMenuNavigation';
import { getPartnerName } from './getPartnerName';
import { PartnerRow } from './PartnerRow';

/** A partner whose app takes over. */
export const ListRowThirdPartyApp = ({ item }: { item: MenuItemConfig }) => {
  const isBackEndMocked = useSelector(demoModeSelector.isBackEndMocked);
  const { onExternalMenuItemPress } = useMenuNavigation();
  const link = isIos() ? item.ios : item.android;

  const openPartner = () => {
    if (!link) {
      return undefined;
    }
    if (isBackEndMocked) {
      // The demo leads to nobody outside, and shows a page of its own for this address.
      const config = { uri: link.fallbackUrl, type: WebviewContentType.WEB_CONTENT };
      return onExternalMenuItemPress({ headerTitle: getPartnerName(item), config });
    }
    return openThirdPartyApp(link);
  };

  return <PartnerRow item={item} onPress={openPartner} />;
};
