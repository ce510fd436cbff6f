import { useLabelProvider } from '~/content/labels/useLabelProvider';
import {
  FieldTextInputValidator,
  type FieldTextInputValidatorProps,
} from './FieldTextInputValidator';

export type FieldTextInputProps = Omit<
  FieldTextInputValidatorProps,
  'accessibilityErrorInInputFieldLabel' | 'accessibilityInputFieldInformationLabel'
>;

/** The text field of forms, whose messages a screen reader reads with the name of their field. */
export const FieldTextInput = (props: FieldTextInputProps) => {
  const { generalLabels } = useLabelProvider();
  return (
    <FieldTextInputValidator
      {...props}
      accessibilityErrorInInputFieldLabel={generalLabels.accessibilityErrorInInputFieldLabel}
      accessibilityInputFieldInformationLabel={
        generalLabels.accessibilityInputFieldInformationLabel
      }
    />
  );
};
