import type { DateValue } from '~/base/helpers/dates';
import type { MandatoryFieldConfig } from '~/content/dataContext/MandatoryFieldConfig';
import { useRuledField } from '../adapter/useRuledField';
import { BoxInputDatePicker, type BoxInputDatePickerProps } from './BoxInputDatePicker';

type Props = Omit<
  BoxInputDatePickerProps,
  'value' | 'onChange' | 'title' | 'error' | 'required'
> & {
  /** The name of the form's field. */
  id: string;
  mandatoryFieldConfig: MandatoryFieldConfig;
  /** Told of a picked date, as a text in ISO 8601 form. */
  onChange?: (date: string) => void;
};

/** A date of the surrounding form. */
export const BoxInputDatePickerField = ({
  id,
  mandatoryFieldConfig: { label, validationRules },
  onChange,
  initialDate,
  ...boxProps
}: Props) => {
  const { value, change, isRequired, errorMessage } = useRuledField<DateValue>(id, validationRules);
  return (
    <BoxInputDatePicker
      {...boxProps}
      title={label}
      value={value}
      initialDate={initialDate ?? value}
      error={errorMessage}
      required={isRequired}
      onChange={(date) => {
        change(date);
        if (date) {
          onChange?.(date.toISOString());
        }
      }}
    />
  );
};
