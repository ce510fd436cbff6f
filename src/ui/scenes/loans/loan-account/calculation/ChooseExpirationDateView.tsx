/*
 * Lets the customer pick a new expiration date for a loan and sends it off for calculation. The
 * form starts from the loan's present date; on submit the picked date becomes a date-time string
 * and goes to `calculateLoanPlan` as the only change. `OptionForm` supplies the button and the
 * layout around the picker.
 */
import { useState } from 'react';
import type { LoanAccountDetails } from '~/api/types/loans';
import { type DateValue, dateUtc, toDateTimeString } from '~/base/helpers/dates';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { BoxInputDatePickerField } from '~/ui/components/form/box-inputs/BoxInputDatePickerField';
import { OptionForm } from './OptionForm';
import { useCalculateLoanPlan } from './useCalculateLoanPlan';
import { useMandatoryFormFields } from './useMandatoryFormFields';

/**
 * The key must stay equal to the field's `id`, under which the form keeps the picked date.
 */
type ExpirationForm = { expirationDate: DateValue };

export const ChooseExpirationDateView = ({
  accountLoanDetails,
}: {
  accountLoanDetails: LoanAccountDetails;
}) => {
  const { labels } = useLabelProvider<
    'expirationDateInfoTextTitle' | 'expirationDateInfoTextBody'
  >();
  const fields = useMandatoryFormFields();
  const { calculateLoanPlan } = useCalculateLoanPlan(accountLoanDetails);
  const { expirationDate } = accountLoanDetails.loanInformation;
  // Worked out once, on the first render, so the limit stays put while the view is open: opened on
  // 15 January, it is 15 April.
  const [minDate] = useState(() => dateUtc().add(3, 'month').toISOString());
  return (
    <OptionForm<ExpirationForm>
      accountLoanDetails={accountLoanDetails}
      title={labels.expirationDateInfoTextTitle}
      body={labels.expirationDateInfoTextBody}
      initialValues={{ expirationDate: dateUtc(expirationDate).toDate() }}
      onSubmit={(form) =>
        calculateLoanPlan({ newExpirationDate: toDateTimeString(form.expirationDate) })
      }
    >
      <BoxInputDatePickerField
        id="expirationDate"
        mandatoryFieldConfig={fields.expirationDate}
        sceneTitle={fields.expirationDate.label}
        boxDetached={false}
        initialDate={expirationDate}
        minDate={minDate}
      />
    </OptionForm>
  );
};
