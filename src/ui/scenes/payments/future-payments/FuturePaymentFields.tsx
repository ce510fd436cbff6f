import { useState } from 'react';
import { getBankDay } from '~/api/queries/payments/bankClock';
import { toDateTimeString } from '~/base/helpers/dates';
import { getMandatoryField } from '~/content/dataContext/getMandatoryField';
import type { MandatoryFormFields } from '~/content/dataContext/MandatoryFieldConfig';
import { BoxInputDatePickerField } from '~/ui/components/form/box-inputs/BoxInputDatePickerField';
import { BoxInputSelectAccountField } from '~/ui/components/form/fields/BoxInputSelectAccountField';
import type { BoxTextFieldEntry } from '~/ui/components/form/fields/BoxTextInputFields';
import { BoxTextInputFields } from '~/ui/components/form/fields/BoxTextInputFields';
import { FieldAmountInputListRow } from '~/ui/components/form/fields/FieldAmountInputListRow';

export type FuturePaymentFieldsProps = {
  mandatoryFormFields: MandatoryFormFields;
  currencyCode: string;
  nonBankingDays: readonly Date[];
};

type AmountProps = Omit<FuturePaymentFieldsProps, 'nonBankingDays'>;

export const AmountField = ({ mandatoryFormFields, currencyCode }: AmountProps) => (
  <FieldAmountInputListRow
    id="amount"
    mandatoryFieldConfig={getMandatoryField(mandatoryFormFields, 'amount')}
    currencyCode={currencyCode}
    maximumFractionDigits={2}
    minValue={0.001}
  />
);

export const AmountAndAccountFields = (props: AmountProps) => (
  <>
    <AmountField {...props} />
    <BoxInputSelectAccountField
      fieldId="fromAccount"
      mandatoryFormField={getMandatoryField(props.mandatoryFormFields, 'fromAccount')}
      state="debit"
    />
  </>
);

type DateProps = Omit<FuturePaymentFieldsProps, 'currencyCode'> & {
  id: 'transferDate' | 'paymentDate';
};

export const BankDayField = ({ id, mandatoryFormFields, nonBankingDays }: DateProps) => {
  const [today] = useState(() => getBankDay());
  return (
    <BoxInputDatePickerField
      id={id}
      mandatoryFieldConfig={getMandatoryField(mandatoryFormFields, id)}
      minDate={today}
      disabledDays={nonBankingDays.map(toDateTimeString)}
    />
  );
};

/** A text that is typed on a screen of its own, which it names. */
export const SingleTextField = (field: BoxTextFieldEntry) => (
  <BoxTextInputFields fields={[field]} sceneTitle={field.mandatoryFieldConfig.label} />
);
