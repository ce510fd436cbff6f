/*
 * Draws a module's title at a height and in a font size that both follow from the size name of
 * `semiHeight`. The outer view keeps that fixed height while an inner animated view shifts the
 * text, so the movement leaves the layout around it alone.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { TextBrand } from '~/ui/components/text/TextBrand';
import {
  type DeviceModuleSize,
  getDeviceModuleSizeName,
  getModuleHeaderHeight,
} from './moduleHeaderSizes';

type Props = { semiHeight: number; title: string; openValue?: SharedValue<number> };

const titles = {
  Small: { fontSizeName: 'rabbit', rise: 0 },
  Medium: { fontSizeName: 'cat', rise: 0 },
  Large: { fontSizeName: 'cat', rise: 14 },
} as const satisfies Record<DeviceModuleSize, unknown>;

/** A module's title. In a large header it moves up while the card grows. */
export const ModuleStandardHeader = ({ semiHeight, title, openValue }: Props) => {
  const size = getDeviceModuleSizeName(semiHeight);
  const { fontSizeName, rise } = titles[size];
  // Without `openValue` the factor is 0 and the title stays put. With a `rise` of 14, an
  // `openValue` of 0.5 gives -7.
  const movement = useAnimatedStyle(() => ({
    transform: [{ translateY: -rise * (openValue?.get() ?? 0) }],
  }));
  return (
    <View style={[styles.header, { height: getModuleHeaderHeight(size) }]}>
      <Animated.View style={movement}>
        <TextBrand text={title} fontSizeName={fontSizeName} />
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({ header: { paddingTop: 16, justifyContent: 'center' } });
