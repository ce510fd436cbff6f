import { ScrollView, StyleSheet, View } from 'react-native';
import { DevelopmentUI } from '~/base/config/DevelopmentUI';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { ListRowStackNavigator } from '~/ui/components/list-rows/ListRowStackNavigator';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { MenuItemConfig } from '../MenuItemConfig';
import { menuListStyle } from '../menuListStyle';
import { ExtensionMenuRows } from './ExtensionMenuRows';
import { MenuHeader } from './MenuHeader';
import { MenuRow } from './MenuRow';
import { useIsMenuItemShown } from './useIsMenuItemShown';
import { useMenuNavigation } from './useMenuNavigation';

const testIds = obtainFunctionalTestElements(SceneType.MENU);

const Menu = () => {
  const { labels } = useLabelProvider<{ items?: readonly MenuItemConfig[] }>();
  const isShown = useIsMenuItemShown();
  const { onDevSandboxPress } = useMenuNavigation();
  return (
    <View
      style={[styles.scene, { backgroundColor: colorScheme.mutedColors.mute1.bg.color }]}
      testID={SceneType.MENU}
    >
      <MenuHeader />
      <ScrollView testID={testIds.menu} contentContainerStyle={menuListStyle}>
        {labels.items?.map((item, index) =>
          // biome-ignore lint/suspicious/noArrayIndexKey: entries have no other identity
          isShown(item) ? <MenuRow key={index} item={item} /> : null,
        )}
        <ExtensionMenuRows />
        <DevelopmentUI>
          <ListRowStackNavigator
            title="Development Sandbox"
            stretchBorder
            testID={testIds.devSandbox}
            onPress={onDevSandboxPress}
          />
        </DevelopmentUI>
      </ScrollView>
    </View>
  );
};

/** The ways to everything that has no tab of its own, as the bank arranges them. */
export const MenuScene = sceneConnect(Menu, { sceneType: SceneType.MENU });

const styles = StyleSheet.create({ scene: { flex: 1 } });
