import { openInAppLinking } from '~/core/navigation/openInAppLinking';
import { ListRowTouch } from '~/ui/components/list-rows/ListRowTouch';
import { WebviewContentType } from '~/ui/views/web-content/WebviewContentConfig';
import { type MenuItemConfig, MenuType } from '../MenuItemConfig';
import { useMenuNavigation } from '../menu-scene/useMenuNavigation';

/** A row that leads to one web page, or to a place in the app. */
export const ExternalLinkRow = ({ item }: { item: MenuItemConfig }) => {
  const { title, type, path, url, contentType } = item;
  const { onExternalMenuItemPress } = useMenuNavigation();
  const openLink = () => {
    if (type === MenuType.IN_APP_LINK) {
      openInAppLinking(path ?? '');
    } else {
      onExternalMenuItemPress({
        headerTitle: title,
        config: { uri: url ?? '', type: contentType ?? WebviewContentType.WEB_CONTENT },
      });
    }
  };
  return <ListRowTouch title={title} stretchBorder onPress={openLink} />;
};
