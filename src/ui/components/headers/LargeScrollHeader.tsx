import { type ReactNode, type Ref, useEffect, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { springConfig } from '~/ui/components/animation/springConfig';
import { Icon480 } from '~/ui/components/icons/Icon480';
import type { IconN480Name } from '~/ui/components/icons/IconMapN480';
import { displayHeight } from '~/ui/components/layout/displaySize';
import { useFocusAwareStatusBar } from '~/ui/components/scene/statusBar';
import { useDashboardTabBarProps } from '~/ui/components/tab-bar/tabBarMeasures';
import { TextBrand } from '~/ui/components/text/TextBrand';
import type { ColorPair } from '~/ui/components/theme/colorPairs';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { getLargeHeaderMotion, LARGE_HEADER_HEIGHT } from './largeHeaderMotion';
import { NAVIGATION_HEIGHT } from './navigationSizes';
import { roundedHeaderStyles, roundedNavBorderStyle } from './RoundeNavigationHeader';
import { useLargeHeaderDistances } from './useLargeScrollHeaderHelper';

export type LargeScrollHeaderHandle = {
  /** Shows the header expanded. The list stays where it is. */
  resetScroll: () => void;
};

type Props = {
  ref?: Ref<LargeScrollHeaderHandle>;
  title?: string;
  icon: IconN480Name;
  /** From `useLargeScrollHeaderHelper`. */
  scrollY: SharedValue<number>;
  /** The list. */
  children?: ReactNode;
  /** While entries of the list are being selected. */
  activeHeader?: boolean;
  activeBackgroundColor?: string;
  activeColor?: string;
  colorPairBrandVariation: ColorPair | 'white';
  scrollViewContainerBackgroundColor?: string;
};

const getHeaderColors = (colorPair: ColorPair | 'white') =>
  colorPair === 'white'
    ? {
        backgroundColor: colorScheme.staticColors.white.color,
        fg: colorScheme.foregroundColors.dark,
      }
    : { backgroundColor: colorPair.bg.color, fg: colorPair.fg };

/** A screen's head that becomes the navigation bar while the list below it scrolls up. */
export const LargeScrollHeader = ({
  ref,
  title,
  icon,
  scrollY,
  children,
  activeHeader = false,
  activeBackgroundColor,
  activeColor,
  colorPairBrandVariation,
  scrollViewContainerBackgroundColor = colorScheme.mutedColors.mute1.bg.color,
}: Props) => {
  const { backgroundColor, fg } = getHeaderColors(colorPairBrandVariation);
  useFocusAwareStatusBar(activeHeader ? colorScheme.actionColors.action.fg.theme : fg.theme);
  const { top } = useSafeAreaInsets();
  const { tabBarSafeHeight } = useDashboardTabBarProps();
  const distances = useLargeHeaderDistances();
  const selection = useSharedValue(0);

  useEffect(() => {
    selection.set(withSpring(activeHeader ? 1 : 0, springConfig()));
  }, [selection, activeHeader]);

  useImperativeHandle(ref, () => ({ resetScroll: () => scrollY.set(0) }), [scrollY]);

  const normalStyle = useAnimatedStyle(() => ({ opacity: 1 - selection.get() }));
  const activeStyle = useAnimatedStyle(() => ({ opacity: selection.get() }));
  const plateStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: getLargeHeaderMotion(scrollY.get(), distances).plateShift }],
  }));
  const iconStyle = useAnimatedStyle(() => {
    const { iconShift, iconScale, iconOpacity } = getLargeHeaderMotion(scrollY.get(), distances);
    return { opacity: iconOpacity, transform: [{ translateY: iconShift }, { scale: iconScale }] };
  });
  const titleStyle = useAnimatedStyle(() => {
    const { titleShift, titleScale } = getLargeHeaderMotion(scrollY.get(), distances);
    return { transform: [{ translateY: titleShift }, { scale: titleScale }] };
  });

  const renderTitle = (color?: string) => (
    <TextBrand
      text={title}
      fontSizeName="cat"
      color={color}
      numberOfLines={1}
      adjustsFontSizeToFit
    />
  );
  return (
    <View
      style={[
        styles.screen,
        {
          backgroundColor: scrollViewContainerBackgroundColor,
          paddingTop: NAVIGATION_HEIGHT + top,
          paddingBottom: tabBarSafeHeight,
        },
      ]}
    >
      <View style={styles.header}>
        <Animated.View style={[styles.plates, plateStyle]}>
          <Animated.View
            style={[
              styles.plate,
              { backgroundColor },
              colorPairBrandVariation === 'white' && roundedHeaderStyles.dropShadow,
              normalStyle,
            ]}
          />
          <Animated.View
            style={[styles.plate, { backgroundColor: activeBackgroundColor }, activeStyle]}
          />
        </Animated.View>
        <Animated.View style={[styles.icon, iconStyle]}>
          <Animated.View style={normalStyle}>
            <Icon480 name={icon} size="medium" color={fg.color} />
          </Animated.View>
          <Animated.View style={[StyleSheet.absoluteFill, activeStyle]}>
            <Icon480 name={icon} size="medium" color={activeColor} />
          </Animated.View>
        </Animated.View>
        <Animated.View style={[styles.title, titleStyle]}>
          <Animated.View style={normalStyle}>{renderTitle(fg.color)}</Animated.View>
          <Animated.View aria-hidden style={[StyleSheet.absoluteFill, activeStyle]}>
            {renderTitle(activeColor)}
          </Animated.View>
        </Animated.View>
      </View>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    // Over the list, which is read after it.
    zIndex: 1,
    height: LARGE_HEADER_HEIGHT,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingHorizontal: 40,
    paddingBottom: 20,
    pointerEvents: 'none',
  },
  // Reaches far above the screen, so that no gap opens when the list is pulled down.
  plates: { position: 'absolute', top: -displayHeight, left: 0, right: 0, bottom: 0 },
  plate: { ...StyleSheet.absoluteFill, ...roundedNavBorderStyle },
  icon: { top: -5 },
  title: { marginBottom: 6, maxWidth: '100%' },
});
