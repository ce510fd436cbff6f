import type { ComponentProps } from 'react';
import { BoxInputDatePickerField } from './BoxInputDatePickerField';

type Props = Omit<ComponentProps<typeof BoxInputDatePickerField>, 'onChange'> & {
  onChange?: (date: Date) => void;
};

/** The same field for callers that take the picked date itself. */
export const FieldDatePickerListRowDeprecated = ({ onChange, ...fieldProps }: Props) => (
  <BoxInputDatePickerField {...fieldProps} onChange={(date) => onChange?.(new Date(date))} />
);
