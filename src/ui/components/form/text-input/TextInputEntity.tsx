import { useId } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import {
  type InformationErrorProps,
  InputEntityFooter,
  InputEntityInformationError,
} from './InputEntityFooter';
import { InputLabelEntity } from './InputLabelEntity';
import { INPUT_ENTITY_MARGIN } from './inputEntitySizes';
import { TextInputEntityCounter } from './TextInputEntityCounter';
import { TextInputView, type TextInputViewProps } from './TextInputView';
import { useTextInputEntityColors } from './useTextInputEntityColors';

export type TextInputEntityProps = TextInputViewProps &
  InformationErrorProps & {
    label?: string;
    required?: boolean;
    /** What the counter counts against; it doesn't stop anybody from typing on. */
    counterMaxLength?: number;
    showCounter?: boolean;
    /** The box and its footer alone, without label and margins. */
    simpleInput?: boolean;
    style?: StyleProp<ViewStyle>;
  };

/** A text field in a box. Its owner keeps the text. */
export const TextInputEntity = ({
  label,
  required = false,
  counterMaxLength,
  showCounter = false,
  simpleInput = false,
  error,
  hideErrorMessage = false,
  informationText,
  hideInformationText = false,
  accessibilityErrorInInputFieldLabel,
  accessibilityInputFieldInformationLabel,
  style,
  ...inputProps
}: TextInputEntityProps) => {
  const { colorSwatchForeground, errorColor, color } = useTextInputEntityColors(
    inputProps.colorPairBrandVariation,
  );
  const messageId = useId();
  // Browsers alone know these.
  const spokenState = { 'aria-invalid': Boolean(error), 'aria-describedby': messageId };
  return (
    <View style={[!simpleInput && styles.margin, style]}>
      {!simpleInput && (
        <InputLabelEntity
          label={label}
          required={required}
          colorSwatchForeground={colorSwatchForeground}
        />
      )}
      <TextInputView accessibilityLabel={label} {...spokenState} {...inputProps} />
      <InputEntityFooter>
        <InputEntityInformationError
          id={messageId}
          fieldLabel={label}
          error={error}
          hideErrorMessage={hideErrorMessage}
          informationText={informationText}
          hideInformationText={hideInformationText}
          errorColor={errorColor}
          color={color}
          accessibilityErrorInInputFieldLabel={accessibilityErrorInInputFieldLabel}
          accessibilityInputFieldInformationLabel={accessibilityInputFieldInformationLabel}
        />
        <TextInputEntityCounter
          show={showCounter}
          value={inputProps.value}
          maxLength={counterMaxLength}
          color={color}
          errorColor={errorColor}
        />
      </InputEntityFooter>
    </View>
  );
};

const styles = StyleSheet.create({
  margin: { paddingHorizontal: INPUT_ENTITY_MARGIN },
});
