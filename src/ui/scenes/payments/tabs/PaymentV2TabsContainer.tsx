import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useScreenReaderStatus } from '~/ui/components/accessibility/ScreenReaderProvider';
import { platformSelect } from '~/ui/components/layout/platformSelect';
import { useHiddenLayer } from '~/ui/components/layout/useHiddenLayer';
import { MAIN_KEYBOARD_HEIGHT } from '~/ui/scenes/payments/main-panel/mainPanelSizes';

/** In browsers, a menu would have no buttons in it. */
const role = platformSelect({ ios: 'menu', android: 'menu', web: 'toolbar' } as const);

type Props = {
  stackVisibleAnimatedValue: SharedValue<number>;
  /** Only over the amount can the kind of payment be changed. */
  mainPanelActive: boolean;
  children?: ReactNode;
};

/** Holds the tabs above the keyboard, and lets them go when the panels come up. */
export const PaymentV2TabsContainer = ({
  stackVisibleAnimatedValue,
  mainPanelActive,
  children,
}: Props) => {
  const { isScreenReaderEnabled } = useScreenReaderStatus();
  const { bottom } = useSafeAreaInsets();
  const position = isScreenReaderEnabled
    ? styles.spoken
    : { bottom: MAIN_KEYBOARD_HEIGHT + bottom + 20 };

  const retreat = useAnimatedStyle(() => {
    const progress = stackVisibleAnimatedValue.get();
    return {
      opacity: interpolate(progress, [0, 0.3], [1, 0], 'clamp'),
      transform: [{ scale: interpolate(progress, [0, 1], [1, 0.8], 'clamp') }],
    };
  });
  return (
    <Animated.View
      accessibilityRole={role}
      {...useHiddenLayer(!mainPanelActive, 'box-none')}
      style={[styles.strip, position, retreat]}
    >
      {children}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  strip: { position: 'absolute', left: 0, right: 0 },
  spoken: { top: '20%' },
});
