import { useSegment } from '~/core/accountHolders/useSegment';
import {
  ExtensionType,
  type MenuItemExtension,
  SettingsItemConfigType,
} from '~/core/extensions/Extension';
import { lookupExtension } from '~/core/extensions/extensionRegistry';
import { useShowTabExtension } from '~/core/extensions/useNavigationExtension';
import { openInAppLinking } from '~/core/navigation/openInAppLinking';
import { IconMapN80, type IconN80Name } from '~/ui/components/icons/IconMapN80';
import { ListRowStackNavigator } from '~/ui/components/list-rows/ListRowStackNavigator';
import { ListRowTouch } from '~/ui/components/list-rows/ListRowTouch';
import { useMenuNavigation } from './useMenuNavigation';

const isIconName = (name: string): name is IconN80Name => name in IconMapN80;

const ExtensionMenuRow = ({ item: { title, icon, config } }: { item: MenuItemExtension }) => {
  const segment = useSegment();
  const hasExtensionScenes = useShowTabExtension();
  const { onSettingsExtensionPress } = useMenuNavigation();
  const titleIcon = isIconName(icon) ? icon : undefined;
  if (config.segment && config.segment !== segment) {
    return null;
  }
  switch (config.type) {
    case SettingsItemConfigType.SCENE:
      // Without the feature the stack doesn't hold the scene either.
      return hasExtensionScenes ? (
        <ListRowStackNavigator
          {...{ title, titleIcon }}
          onPress={() => onSettingsExtensionPress(title, config.rootScene)}
        />
      ) : null;
    case SettingsItemConfigType.IN_APP_LINK:
      return (
        <ListRowTouch
          {...{ title, titleIcon }}
          stretchBorder
          onPress={() => openInAppLinking(config.path)}
        />
      );
    default:
      return null;
  }
};

/** What extensions add to the menu. */
export const ExtensionMenuRows = () => {
  const items = lookupExtension(ExtensionType.Navigation)?.mainNavigation.N5MenuTab ?? [];
  return items.map((item) => <ExtensionMenuRow key={item.title} item={item} />);
};
