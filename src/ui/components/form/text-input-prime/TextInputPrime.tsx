import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { StdFontFamily } from '~/ui/components/text/fonts';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { growingWithText, withoutOutline } from '../text-input/browserInputStyle';
import { ClearButton } from '../text-input/ClearButton';
import { getEditingProps } from '../text-input/getEditingProps';
import type { InputRef } from '../text-input/TextInputView';
import { useInputFocus } from '../text-input/useInputFocus';
import { type TextChangeProps, useTextChange } from '../text-input/useTextChange';
import { TextInputPrimeBorder } from './TextInputPrimeBorder';
import { TextInputPrimeCounter } from './TextInputPrimeCounter';
import { TextInputPrimeError } from './TextInputPrimeError';
import { type FieldSwatch, TextInputPrimeLabel } from './TextInputPrimeLabel';
import {
  FONT_SIZE_LARGE,
  FONT_SIZE_SMALL,
  focusedWidth,
  fontScaleRatio,
  INPUT_HEIGHT,
  inputPaddingHorizontal,
  inputWidth,
  unfocusedWidth,
} from './textInputPrimeSizes';
import { useSpringProgress } from './useSpringProgress';

export type TextInputPrimeProps = Omit<TextInputProps, 'style' | keyof TextChangeProps> &
  Omit<TextChangeProps, 'inputFilter' | 'onOverflow'> & {
    label?: string;
    required?: boolean;
    error?: string;
    hideErrorMessage?: boolean;
    /** Independent of `maxLength`, which stops the typing. */
    counterMaxLength?: number;
    showCounter?: boolean;
    /** Shown while the field has no focus. */
    inactiveValue?: string;
    showInactiveValue?: boolean;
    inputRef?: InputRef;
    showClearButton?: boolean;
    /** Colours for a coloured background. */
    colorSwatchForeground?: FieldSwatch;
    /** In place of the usual padding; the field doesn't grow or shrink with it. */
    unsafePaddingHorisontal?: number;
  };

/** A text field on a line, whose label rests in it while it is empty and else floats above the text. */
export const TextInputPrime = ({
  label,
  value = '',
  onChangeText,
  maxLength,
  onMaxLengthReached,
  onMaxLengthLeave,
  error,
  hideErrorMessage = false,
  counterMaxLength,
  showCounter = false,
  onFocus,
  onBlur,
  multiline = false,
  required = false,
  inactiveValue,
  showInactiveValue = false,
  inputRef,
  editable = true,
  showClearButton = false,
  colorSwatchForeground,
  unsafePaddingHorisontal = inputPaddingHorizontal,
  placeholder,
  onSubmitEditing,
  onEndEditing,
  ...inputProps
}: TextInputPrimeProps) => {
  const { isFocused, focusProps } = useInputFocus({ onFocus, onBlur });
  const isActive = isFocused && editable;
  const isLabelFloating = isActive || value !== '';
  const changeText = useTextChange({
    value,
    onChangeText,
    maxLength,
    onMaxLengthReached,
    onMaxLengthLeave,
  });
  const { color } = colorSwatchForeground ?? colorScheme.foregroundColors.dark;

  const growth = useSpringProgress(isActive, value !== '');
  const scale = useAnimatedStyle(() => ({
    transform: [{ scale: multiline ? 1 : interpolate(growth.get(), [0, 1], [fontScaleRatio, 1]) }],
  }));
  const restingWidth = multiline ? focusedWidth : unfocusedWidth;

  const clear = () => {
    inputRef?.current?.clear();
    changeText('');
    inputRef?.current?.focus();
  };

  return (
    <View
      style={[
        styles.field,
        { paddingHorizontal: unsafePaddingHorisontal },
        !editable && styles.disabled,
      ]}
    >
      <View>
        <View style={styles.label}>
          <TextInputPrimeLabel
            text={label}
            active={isLabelFloating}
            width={inputWidth}
            required={required}
            colorSwatchForeground={colorSwatchForeground}
          />
        </View>
        <View style={styles.clip}>
          <Animated.View
            style={[styles.scaled, { width: isActive ? focusedWidth : restingWidth }, scale]}
          >
            <TextInput
              allowFontScaling={false}
              accessibilityLabel={label}
              underlineColorAndroid="transparent"
              {...inputProps}
              {...focusProps}
              {...getEditingProps({ onSubmitEditing, onEndEditing })}
              ref={inputRef}
              value={!isActive && showInactiveValue && inactiveValue ? inactiveValue : value}
              onChangeText={changeText}
              placeholder={isLabelFloating ? placeholder : undefined}
              maxLength={maxLength}
              editable={editable}
              multiline={multiline}
              style={[
                styles.input,
                multiline ? styles.multiline : styles.singleLine,
                { color, paddingRight: isActive && showClearButton ? 25 : 0 },
              ]}
            />
          </Animated.View>
        </View>
        {showClearButton && (
          <ClearButton
            show={value !== ''}
            color={color}
            onPress={clear}
            style={styles.clearButton}
          />
        )}
        <TextInputPrimeBorder active={isActive} colorSwatchForeground={colorSwatchForeground} />
      </View>
      <View>
        {!hideErrorMessage && (
          <TextInputPrimeError error={error} colorSwatchForeground={colorSwatchForeground} />
        )}
        <View style={styles.counter}>
          <TextInputPrimeCounter
            maxLength={counterMaxLength}
            value={value}
            show={showCounter}
            colorSwatchForeground={colorSwatchForeground}
          />
        </View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  field: { paddingTop: 12 },
  disabled: { opacity: 0.5 },
  label: { position: 'absolute', top: 20, bottom: 0, left: 0 },
  clip: { width: inputWidth, overflow: 'hidden' },
  scaled: { transformOrigin: 'left center' },
  input: { fontFamily: StdFontFamily.REGULAR, margin: 0, paddingLeft: 0, ...withoutOutline },
  singleLine: { height: INPUT_HEIGHT, fontSize: FONT_SIZE_LARGE },
  multiline: {
    ...growingWithText,
    minHeight: INPUT_HEIGHT,
    paddingTop: 20,
    paddingBottom: 16,
    fontSize: FONT_SIZE_SMALL,
    textAlignVertical: 'top',
  },
  clearButton: { position: 'absolute', right: -6, top: INPUT_HEIGHT / 2 - 10 },
  counter: { position: 'absolute', top: 0, right: 0 },
});
