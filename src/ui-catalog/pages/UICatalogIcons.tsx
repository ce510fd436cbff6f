import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorTheme } from '~/core/navigation/ColorTheme';
import { TabIconOptions } from '~/core/navigation/routeNames';
import { VectorAnimation } from '~/platform/vectorAnimation/VectorAnimation';
import { Icon80, iconCategory as icon80Category } from '~/ui/components/icons/Icon80';
import { Icon112, iconCategory as icon112Category } from '~/ui/components/icons/Icon112';
import { Icon480, iconCategory as icon480Category } from '~/ui/components/icons/Icon480';
import { TextComp } from '~/ui/components/text/TextComp';
import { colorScheme, getTabBarIconColor } from '~/ui/components/theme/colorScheme';
import { CatalogPage } from '~/ui-catalog/kit/CatalogPage';
import { UICatalogSection } from '~/ui-catalog/kit/UICatalogSection';

const { HOUSE, WALLET, BELL, INVESTMENT, MENU, BUBBLE } = TabIconOptions;

const LottieIcons = ({ progress }: { progress: number }) => (
  <View style={styles.animations}>
    {[HOUSE, WALLET, BELL, INVESTMENT, MENU, BUBBLE].map((icon) => (
      <VectorAnimation
        key={icon}
        source={getTabBarIconColor(icon, ColorTheme.WHITE)}
        progress={progress}
        style={styles.animation}
      />
    ))}
  </View>
);

type IconCatSectionProps<Name extends string, Size extends string> = {
  category: {
    ICON_CATEGORY_NAME: string;
    iconList: readonly Name[];
    iconSize: Readonly<Record<Size, number>>;
  };
  Icon: ComponentType<{ name: Name; size?: Size }>;
  /** Puts the names under the icons. */
  grid?: boolean;
};

const IconCatSection = <Name extends string, Size extends string>({
  category: { ICON_CATEGORY_NAME, iconList, iconSize },
  Icon,
  grid = false,
}: IconCatSectionProps<Name, Size>) => {
  const sizes = (Object.keys(iconSize) as Size[]).reverse();
  return (
    <UICatalogSection text={ICON_CATEGORY_NAME} style={styles.section}>
      <View style={[styles.sizes, { borderColor: colorScheme.foregroundColors.dark.shade2 }]}>
        {sizes.map((size) => (
          <View key={size} style={{ width: Math.max(iconSize[size], 40) }}>
            <TextComp text={size} fontSize={9} />
            <TextComp text={`${iconSize[size]}x${iconSize[size]}`} fontSize={9} />
          </View>
        ))}
      </View>
      {iconList.map((name) => (
        <View key={name} style={grid ? styles.gridRow : styles.listRow}>
          <View style={styles.icons}>
            {sizes.map((size) => (
              <Icon key={size} name={name} size={size} />
            ))}
          </View>
          <TextComp text={name} fontSize={11} style={styles.name} />
        </View>
      ))}
    </UICatalogSection>
  );
};

export const UICatalogIcons = () => (
  <CatalogPage>
    {[0, 0.7, 1].map((progress) => (
      <LottieIcons key={progress} progress={progress} />
    ))}
    <IconCatSection category={icon80Category} Icon={Icon80} />
    <IconCatSection category={icon112Category} Icon={Icon112} />
    <IconCatSection category={icon480Category} Icon={Icon480} grid />
  </CatalogPage>
);

const styles = StyleSheet.create({
  animations: { flexDirection: 'row', justifyContent: 'space-evenly', paddingVertical: 6 },
  animation: { width: 44, height: 44 },
  section: { paddingHorizontal: 10, paddingBottom: 20 },
  sizes: { flexDirection: 'row', gap: 8, paddingVertical: 8, borderBottomWidth: 1 },
  icons: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  listRow: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    paddingVertical: 6,
  },
  gridRow: { alignItems: 'flex-start', gap: 4, paddingVertical: 10 },
  name: { textAlign: 'center' },
});
