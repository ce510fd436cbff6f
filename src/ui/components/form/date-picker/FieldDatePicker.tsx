import { type DateValue, toDateTimeString } from '~/base/helpers/dates';
import type { MandatoryFieldConfig } from '~/content/dataContext/MandatoryFieldConfig';
import { useRuledField } from '../adapter/useRuledField';
import { DatePicker } from './DatePicker';

type Props = {
  /** The name of the form's field. */
  id: string;
  mandatoryFieldConfig: MandatoryFieldConfig;
  minDate?: DateValue;
  maxDate?: DateValue;
  disabledDays?: readonly string[];
  onChange?: (date: Date) => void;
};

/** A calendar for a date of the surrounding form. */
export const FieldDatePicker = ({ id, mandatoryFieldConfig, onChange, ...pickerProps }: Props) => {
  const { value, change } = useRuledField<DateValue>(id, mandatoryFieldConfig.validationRules);
  return (
    <DatePicker
      {...pickerProps}
      currentDate={value ? toDateTimeString(value) : undefined}
      followsDate
      onDayPress={({ timestamp }) => {
        const date = new Date(timestamp);
        change(date);
        onChange?.(date);
      }}
    />
  );
};
