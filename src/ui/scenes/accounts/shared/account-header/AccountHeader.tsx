import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import {
  ROUNDED_NAV_BORDER_RADIUS,
  roundedNavBorderStyle,
} from '~/ui/components/headers/RoundeNavigationHeader';
import { displayHeight } from '~/ui/components/layout/displaySize';
import type { ColorPairBrandVariation } from '~/ui/components/theme/colorPairs';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { ACCOUNT_VIEW_SECTION_HEADER_HEIGHT } from '~/ui/views/account-activity/accountViewMeasures';
import { SEARCH_HEADER_HEIGHT } from './accountHeaderMotion';

type Props = {
  colorPairBrandVariation: ColorPairBrandVariation;
  headerHeightExtended: number;
  headerHeight: number;
  /** The offset of the list under the header. */
  animatedTranslateY: SharedValue<number>;
  /** From 0 for the closed search to 1 for the open one. */
  activeSearchAnimatedValue?: SharedValue<number>;
  activeSearch?: boolean;
  transactionBulkSelectorActive?: boolean;
  children?: ReactNode;
};

/** The coloured top of an account's screen, which shrinks into the navigation bar. */
export const AccountHeader = ({
  colorPairBrandVariation,
  headerHeightExtended,
  headerHeight,
  animatedTranslateY,
  activeSearchAnimatedValue,
  activeSearch = false,
  transactionBulkSelectorActive = false,
  children,
}: Props) => {
  const distance = headerHeightExtended - headerHeight;
  const boxStyle = useAnimatedStyle(() => ({
    transform: [
      {
        translateY: interpolate(animatedTranslateY.get(), [0, distance], [0, -distance], {
          extrapolateRight: Extrapolation.CLAMP,
        }),
      },
    ],
  }));
  const backgroundStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: SEARCH_HEADER_HEIGHT * (activeSearchAnimatedValue?.get() ?? 0) }],
  }));
  const { color } = transactionBulkSelectorActive
    ? colorScheme.actionColors.action.bg
    : colorPairBrandVariation.bg;
  return (
    <Animated.View style={[styles.box, { height: headerHeightExtended }, boxStyle]}>
      <Animated.View style={[styles.background, backgroundStyle]}>
        {activeSearch && <View style={styles.monthStrip} />}
        <View style={[styles.plate, { backgroundColor: color }]} />
      </Animated.View>
      {children}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  box: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
  // Reaches far above the screen, so that no gap opens when the list is pulled down.
  background: {
    position: 'absolute',
    top: -displayHeight,
    left: 0,
    right: 0,
    bottom: 0,
    pointerEvents: 'none',
  },
  plate: { ...StyleSheet.absoluteFill, ...roundedNavBorderStyle },
  // Begins behind the rounded corners, where rows would show through.
  monthStrip: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: -ACCOUNT_VIEW_SECTION_HEADER_HEIGHT,
    height: ACCOUNT_VIEW_SECTION_HEADER_HEIGHT + ROUNDED_NAV_BORDER_RADIUS,
    backgroundColor: colorScheme.staticColors.white.color,
  },
});
