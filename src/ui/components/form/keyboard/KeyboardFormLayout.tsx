/*
 * Lays out a scrolling form above a submit bar and keeps both clear of the keyboard.
 * `KeyboardAnimation` supplies the movement and the height: the bar follows the movement, while
 * the scroll content gets the height plus 80 as padding, so that its last field can be scrolled
 * above the bar. Taps that a child handles work while the keyboard is up, and scrolling does not
 * close it.
 */
import { type ReactNode, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SceneSubmitButton } from '~/ui/components/buttons/SceneSubmitButton';
import { LoaderSpinner } from '~/ui/components/loading/LoaderSpinner';
import type { ColorPair } from '~/ui/components/theme/colorPairs';
import { SpinnerAnimations } from '~/ui/components/theme/spinnerColorings';
import { KeyboardAccessoryView } from './KeyboardAccessoryView';
import { KeyboardAnimation, type KeyboardAnimationHandle } from './KeyboardAnimation';

type Props = {
  submitButtonLabel: string;
  /**
   * Its result is returned to the button's `onPress`, so a promise is passed on as well.
   */
  onSubmitPress: () => unknown;
  isSubmitDisabled?: boolean;
  /**
   * Shows the spinner below the fields and nothing more; the button is blocked by
   * `isSubmitDisabled` alone.
   */
  loading?: boolean;
  colorPairBrandVariation?: ColorPair;
  /** Of the bar with the button. */
  barColor?: string;
  children?: ReactNode;
};

/** Fields to type in, and a submit button that rides on the keyboard. */
export const KeyboardFormLayout = ({
  submitButtonLabel,
  onSubmitPress,
  isSubmitDisabled = false,
  loading = false,
  colorPairBrandVariation,
  barColor,
  children,
}: Props) => {
  // Gives the submit button access to `forceLeave`, which lives inside `KeyboardAnimation`.
  const keyboardRef = useRef<KeyboardAnimationHandle>(null);
  return (
    <KeyboardAnimation
      ref={keyboardRef}
      render={(keyboardAnimationProps) => (
        <>
          <ScrollView
            keyboardShouldPersistTaps="handled"
            keyboardDismissMode="none"
            contentContainerStyle={[
              styles.content,
              { paddingBottom: keyboardAnimationProps.keyboardEndHeight + 80 },
            ]}
          >
            {children}
            <View style={styles.spinner}>
              <LoaderSpinner
                loading={loading}
                size="small"
                spinnerType={SpinnerAnimations.SECONDARY_SPINNER}
                colorTheme={colorPairBrandVariation?.fg.theme}
              />
            </View>
          </ScrollView>
          <KeyboardAccessoryView
            keyboardAnimationProps={keyboardAnimationProps}
            colorPairBrandVariation={colorPairBrandVariation}
            backgroundColor={barColor}
          >
            <SceneSubmitButton
              title={submitButtonLabel}
              disabled={isSubmitDisabled}
              onPress={() => {
                // Runs before the submit, so the keyboard is dismissed and the bar is back at
                // rest, without an animation, when the handler leaves the screen.
                keyboardRef.current?.forceLeave();
                return onSubmitPress();
              }}
            />
          </KeyboardAccessoryView>
        </>
      )}
    />
  );
};

const styles = StyleSheet.create({
  content: { paddingTop: 20 },
  spinner: { alignItems: 'center', minHeight: 30 },
});
