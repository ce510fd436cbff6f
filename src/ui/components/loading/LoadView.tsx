/*
 * Switches between a spinner, the content and an error message, each in a FadeGroup of its own.
 * The three conditions exclude each other, so one group is shown at a time, and `showError` wins
 * over `loading`. The spinner and the error are laid over the whole area, while the content stays
 * in the normal layout.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { FadeGroup } from '~/ui/components/transitions/FadeGroup';
import { Spinner, type SpinnerProps } from './Spinner';

type Props = Pick<SpinnerProps, 'colorTheme' | 'size'> & {
  loading?: boolean;
  spinnerType?: SpinnerProps['type'];
  /**
   * Has to be set for the message to appear; `errorMessage` alone changes nothing.
   */
  showError?: boolean;
  errorMessage?: string;
  children?: ReactNode;
  /** Keeps what the content holds, such as a half-filled form, while it loads again. */
  keepChildStaged?: boolean;
  /**
   * When false, the content takes its own height and does not fill the view; the outer view still
   * has `flex: 1` unless `style` changes it.
   */
  contentContainerFlex?: boolean;
  needsOffscreenAlphaCompositing?: boolean;
  style?: StyleProp<ViewStyle>;
  spinnerContainerStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  errorContainerStyle?: StyleProp<ViewStyle>;
};

/** Shows a spinner, then the content or why there is none. */
export const LoadView = ({
  loading = false,
  showError = false,
  errorMessage,
  children,
  colorTheme,
  spinnerType,
  size,
  keepChildStaged = false,
  contentContainerFlex = true,
  needsOffscreenAlphaCompositing = true,
  style,
  spinnerContainerStyle,
  contentContainerStyle,
  errorContainerStyle,
}: Props) => (
  <View style={[styles.fill, style]}>
    <FadeGroup
      show={loading && !showError}
      needsOffscreenAlphaCompositing={needsOffscreenAlphaCompositing}
      style={[StyleSheet.absoluteFill, styles.center, spinnerContainerStyle]}
    >
      <Spinner colorTheme={colorTheme} type={spinnerType} size={size} />
    </FadeGroup>
    <FadeGroup
      show={!loading && !showError}
      keepChildStaged={keepChildStaged}
      needsOffscreenAlphaCompositing={needsOffscreenAlphaCompositing}
      style={[contentContainerFlex && styles.fill, contentContainerStyle]}
    >
      {children}
    </FadeGroup>
    <FadeGroup
      show={showError}
      style={[StyleSheet.absoluteFill, styles.center, styles.error, errorContainerStyle]}
    >
      <TextPlain text={errorMessage} fontSize={13} />
    </FadeGroup>
  </View>
);

/**
 * The bottom padding lifts the error above the middle, as it is centred in the space that the
 * padding leaves.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  center: { alignItems: 'center', justifyContent: 'center' },
  error: { paddingBottom: '10%' },
});
