import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { CapsuleScrollContent } from '~/ui/components/tabs/CapsuleScrollContent';
import { CapsuleScrollTabs } from '~/ui/components/tabs/CapsuleScrollTabs';
import { TabScrollScreen } from '~/ui/components/tabs/TabScrollScreen';
import { useCapsuleScrollProps } from '~/ui/components/tabs/useCapsuleScrollProps';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = {
  titles: readonly [converter: string, order: string];
  renderConverter: (isSelected: boolean) => ReactNode;
  orderCard: ReactNode;
};

export const ConverterAndOrderTabs = ({ titles, renderConverter, orderCard }: Props) => {
  const { width } = useSafeAreaFrame();
  const [tabProps, contentProps, activeIndex] = useCapsuleScrollProps();
  const { color } = colorScheme.foregroundColors.dark;
  return (
    <>
      <CapsuleScrollTabs
        {...tabProps}
        tabs={titles}
        contentWidth={width}
        color={color}
        activeColor={color}
        tabBackgroundColor={colorScheme.mutedColors.mute2.bg.color}
        scrollEnabled={false}
      />
      <CapsuleScrollContent {...contentProps} width={width} style={styles.fill}>
        <TabScrollScreen>
          <View style={styles.fill}>{renderConverter(activeIndex === 0)}</View>
        </TabScrollScreen>
        <TabScrollScreen>
          <View style={styles.order}>{orderCard}</View>
        </TabScrollScreen>
      </CapsuleScrollContent>
    </>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 }, order: { flex: 1, paddingTop: 20 } });
