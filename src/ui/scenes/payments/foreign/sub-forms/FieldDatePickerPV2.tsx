import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import type { DateString } from '~/api/types/dates';
import { toDateTimeString } from '~/base/helpers/dates';
import type { MandatoryFieldConfig } from '~/content/dataContext/MandatoryFieldConfig';
import { useAnnouncement } from '~/ui/components/accessibility/useAnnouncement';
import { useRuledField } from '~/ui/components/form/adapter/useRuledField';
import { DatePicker } from '~/ui/components/form/date-picker/DatePicker';
import { TextInputPrimeError } from '~/ui/components/form/text-input-prime/TextInputPrimeError';
import { styling } from '~/ui/components/layout/styling';

type Props = Pick<ComponentProps<typeof DatePicker>, 'maxDate' | 'disabledDays' | 'minDate'> & {
  id: string;
  mandatoryFieldConfig: MandatoryFieldConfig;
  onChange: () => void;
};

/** A calendar for a field that holds its day as text, as the bank takes it. */
export const FieldDatePickerPV2 = ({
  id,
  mandatoryFieldConfig,
  onChange,
  ...pickerProps
}: Props) => {
  const { value, change, errorMessage } = useRuledField<DateString>(
    id,
    mandatoryFieldConfig.validationRules,
  );
  useAnnouncement(errorMessage);
  return (
    <>
      <DatePicker
        {...pickerProps}
        // A day that came with an answer of the bank can have a time.
        currentDate={value && toDateTimeString(value)}
        followsDate
        onDayPress={({ dateString }) => {
          change(dateString as DateString);
          onChange();
        }}
      />
      <TextInputPrimeError error={errorMessage} textProps={{ style: styles.error }} />
    </>
  );
};

const styles = StyleSheet.create({ error: { ...styling.listItem, paddingTop: 10 } });
