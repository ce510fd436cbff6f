/*
 * Draws the card of an alert: optional icon, title and message in a centred column, and a close
 * button in the lower corner. All of them are wrapped in `Trailing`, which reads the one shared
 * distance and turns it into an opacity and a shift of its own. As their lags and fade ranges
 * differ, the parts move and appear at different rates while the card travels, and come to rest
 * together at distance 0.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { formatDialog } from '~/ui/components/accessibility/spokenLabels';
import { IconN112Button } from '~/ui/components/buttons/IconN112Button';
import { Icon80 } from '~/ui/components/icons/Icon80';
import { Icon112 } from '~/ui/components/icons/Icon112';
import { createDropShadow } from '~/ui/components/layout/createDropShadow';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { AlertDialogOptions } from './DialogOptions';
import { useDetailsLabels } from './useDetailsLabels';

type TrailingProps = {
  distance: SharedValue<number>;
  /** Which part of the alert's way the element stays behind. */
  lag: number;
  /** The last part of the way, on which the element appears. */
  fadeRange: number;
  children: ReactNode;
};

/**
 * Works on the UI thread from the shared value, so the parts follow a drag without a new render.
 */
const Trailing = ({ distance, lag, fadeRange, children }: TrailingProps) => {
  // At a distance of -100, a lag of 0.4 shifts the element down by 40, so it is only 60 above its
  // place while the card is 100 above. Below its place the distance counts as 1 at most, so
  // pulling the alert down moves the element no more than 0.4 against the card.
  const style = useAnimatedStyle(() => ({
    opacity: interpolate(distance.get(), [-fadeRange, 0], [0, 1], Extrapolation.CLAMP),
    transform: [{ translateY: -lag * Math.min(distance.get(), 1) }],
  }));
  return <Animated.View style={style}>{children}</Animated.View>;
};

type Props = {
  options: AlertDialogOptions;
  /** How far the alert is from its place; negative above it. */
  animatedValue: SharedValue<number>;
  /**
   * Sets the size of the strip above the card, not the height of the card, which follows from its
   * content.
   */
  height: number;
  onPress: () => void;
};

export const DialogAlertViewContent = ({ options, animatedValue, height, onPress }: Props) => {
  const { icon, iconN112, iconComponent, iconColor, title, message } = options;
  const { top, left, right } = useSafeAreaInsets();
  const labels = useDetailsLabels();
  const backgroundColor = colorScheme.foregroundColors.light.color;
  // Shared by the three kinds of icon so that they move alike. The title and the message have
  // longer fade ranges and appear sooner: at a distance of -70 the icon has an opacity of 0.3, the
  // title about 0.42 and the message 0.5.
  const iconMotion = { distance: animatedValue, lag: 0.4, fadeRange: 100 };

  // The strip above the card fills the gap that opens when the alert is pulled down. With a height
  // of 800 it runs from -790 to 10, so it overlaps the card by 10 and leaves no seam. The safe
  // area is added as padding inside the card, which lets the background reach under the status bar
  // while the content stays clear of it.
  return (
    <View
      role="alertdialog"
      aria-label={formatDialog(options)}
      style={[
        styles.card,
        { backgroundColor },
        createDropShadow(
          { shadowOffset: { width: 0, height: 5 }, shadowRadius: 3 },
          { borderWidth: 1, borderColor: colorScheme.foregroundColors.dark.shade2 },
        ),
      ]}
    >
      <View style={[styles.above, { height, top: 10 - height, backgroundColor }]} />
      <View style={{ paddingTop: top, paddingLeft: left, paddingRight: right }}>
        <View style={[styles.column, (icon || iconN112) && styles.columnWithIcon]}>
          {icon && (
            <Trailing {...iconMotion}>
              <Icon80 name={icon} size="small" color={iconColor} style={styles.icon} />
            </Trailing>
          )}
          {iconN112 && (
            <Trailing {...iconMotion}>
              <Icon112 name={iconN112} size="small" color={iconColor} style={styles.icon} />
            </Trailing>
          )}
          {iconComponent && (
            <Trailing {...iconMotion}>
              <View style={styles.icon}>{iconComponent}</View>
            </Trailing>
          )}
          {title ? (
            <Trailing distance={animatedValue} lag={0.26} fadeRange={120}>
              <TextPlain text={title} fontSize={14} fontWeight="bold" style={styles.title} />
            </Trailing>
          ) : null}
          {message ? (
            <Trailing distance={animatedValue} lag={0.2} fadeRange={140}>
              <TextPlain text={message} fontSize={14} style={styles.text} />
            </Trailing>
          ) : null}
        </View>
      </View>
      <View style={styles.closer}>
        <Trailing distance={animatedValue} lag={0} fadeRange={100}>
          <IconN112Button
            name="arrowUp"
            accessibilityLabel={labels.accessibilityNavigationCloseButton}
            onPress={onPress}
          />
        </Trailing>
      </View>
    </View>
  );
};

/**
 * The bottom padding of the card keeps room for the close button, which is absolute and takes none
 * itself. Its lag is 0, so it travels with the card and only fades.
 */
const styles = StyleSheet.create({
  card: { paddingBottom: 50 },
  above: { position: 'absolute', left: 0, right: 0 },
  column: { alignItems: 'center', paddingTop: 60, paddingBottom: 20, paddingHorizontal: 40 },
  columnWithIcon: { paddingTop: 20 },
  icon: { marginBottom: 20 },
  title: { textAlign: 'center', marginBottom: 10 },
  text: { textAlign: 'center' },
  closer: { position: 'absolute', right: 24, bottom: 18 },
});
