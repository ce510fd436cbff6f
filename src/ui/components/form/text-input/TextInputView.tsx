import type { ComponentRef, RefObject } from 'react';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { useScreenReaderStatus } from '~/ui/components/accessibility/ScreenReaderProvider';
import { StdFontFamily } from '~/ui/components/text/fonts';
import type { ColorPair } from '~/ui/components/theme/colorPairs';
import { growingWithText, withoutOutline } from './browserInputStyle';
import { ClearButton } from './ClearButton';
import { getEditingProps } from './getEditingProps';
import { InputPrefix } from './InputPrefix';
import {
  INPUT_ENTITY_DISABLED_OPACITY,
  INPUT_ENTITY_HEIGHT,
  NORMAL_INPUT_PADDING,
  SMALL_INPUT_PADDING,
} from './inputEntitySizes';
import { useInputFocus } from './useInputFocus';
import { useRetyping } from './useRetyping';
import { type TextChangeProps, useTextChange } from './useTextChange';
import { useTextInputEntityColors } from './useTextInputEntityColors';

/** Focuses or clears an input. */
export type InputRef = RefObject<ComponentRef<typeof TextInput> | null>;

export type TextInputViewProps = Omit<TextInputProps, 'style' | keyof TextChangeProps> &
  TextChangeProps & {
    /** Shown while the field has no focus, for instance a formatted account number. */
    inactiveValue?: string;
    showInactiveValue?: boolean;
    inputRef?: InputRef;
    /** Asked when the field gets the focus: whether what is typed next replaces its text. */
    isRetyped?: () => boolean;
    colorPairBrandVariation?: ColorPair;
    showClearButton?: boolean;
    smallInputPadding?: boolean;
    /** Stands in a box of its own before the input, for instance a dialling code. */
    prefix?: string;
    fixedHeight?: number;
  };

/** The box of a text field. */
export const TextInputView = ({
  value,
  inputFilter,
  onChangeText,
  onOverflow,
  maxLength,
  onMaxLengthReached,
  onMaxLengthLeave,
  onFocus,
  onBlur,
  multiline = false,
  inactiveValue,
  showInactiveValue = false,
  inputRef,
  isRetyped,
  editable = true,
  colorPairBrandVariation,
  showClearButton = true,
  smallInputPadding = false,
  prefix,
  fixedHeight,
  textAlign,
  onSubmitEditing,
  onEndEditing,
  ...inputProps
}: TextInputViewProps) => {
  const { isScreenReaderEnabled } = useScreenReaderStatus();
  const colors = useTextInputEntityColors(colorPairBrandVariation);
  const retyping = useRetyping(value, isRetyped);
  const { isFocused, focusProps } = useInputFocus({
    onFocus: (event) => {
      retyping.onFocus(event);
      onFocus?.(event);
    },
    onBlur,
  });
  const changeText = useTextChange({
    value,
    onChangeText,
    inputFilter,
    maxLength,
    onOverflow,
    onMaxLengthReached,
    onMaxLengthLeave,
  });
  // In a browser a field that takes no text can have the focus.
  const isActive = isFocused && editable;
  const isInactiveShown = !isActive && showInactiveValue && Boolean(inactiveValue);
  // The phone would also count what the filter takes away, and Android cuts a formatted text.
  const isLimitedByPhone = !onOverflow && !inputFilter && !isInactiveShown;
  const hasClearButton = isActive && showClearButton;
  const paddingLeft = smallInputPadding ? SMALL_INPUT_PADDING : NORMAL_INPUT_PADDING;
  const height = { height: fixedHeight, minHeight: fixedHeight ?? INPUT_ENTITY_HEIGHT };
  const backgroundColor = editable ? colors.backgroundColor : 'transparent';

  const clear = () => {
    changeText('');
    inputRef?.current?.clear();
    inputRef?.current?.focus();
  };

  return (
    <View style={styles.row}>
      {prefix && <InputPrefix text={prefix} colors={colors} style={height} />}
      <View
        style={[
          styles.box,
          {
            backgroundColor,
            borderColor: isActive ? colors.borderColorActive : colors.borderColor,
          },
        ]}
      >
        <TextInput
          allowFontScaling={false}
          underlineColorAndroid="transparent"
          {...inputProps}
          {...focusProps}
          {...getEditingProps({ onSubmitEditing, onEndEditing })}
          ref={inputRef}
          selection={retyping.selection}
          value={isInactiveShown ? inactiveValue : value}
          onChangeText={changeText}
          maxLength={isLimitedByPhone ? maxLength : undefined}
          editable={editable}
          multiline={multiline}
          placeholderTextColor={colors.placeholderTextColor}
          clearButtonMode={isScreenReaderEnabled && showClearButton ? 'always' : 'never'}
          style={[
            styles.input,
            height,
            multiline && styles.multiline,
            !editable && styles.disabled,
            // Browsers know it as a style only.
            textAlign && { textAlign },
            {
              paddingLeft,
              paddingRight: hasClearButton ? 30 : paddingLeft,
              color: colors.colorSwatchForeground.color,
            },
          ]}
        />
        {hasClearButton && !isScreenReaderEnabled && (
          <ClearButton
            show={Boolean(value)}
            color={colors.colorSwatchForeground.color}
            durationIn={100}
            onPress={clear}
            style={styles.clearButton}
          />
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  box: { flex: 1, borderWidth: 1, borderRadius: 12 },
  input: {
    ...withoutOutline,
    borderRadius: 12,
    fontFamily: StdFontFamily.REGULAR,
    fontSize: 16,
    paddingVertical: 0,
  },
  multiline: { ...growingWithText, paddingVertical: 14, textAlignVertical: 'top' },
  disabled: { opacity: INPUT_ENTITY_DISABLED_OPACITY },
  clearButton: { position: 'absolute', right: 10, top: 14 },
});
