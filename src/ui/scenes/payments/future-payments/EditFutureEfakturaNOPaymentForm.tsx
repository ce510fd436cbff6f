import {
  AmountAndAccountFields,
  BankDayField,
  type FuturePaymentFieldsProps,
} from './FuturePaymentFields';
import { FuturePaymentForm, type FuturePaymentFormProps } from './FuturePaymentForm';
import type { GiroPaymentFormValues } from './futurePaymentFormValues';

export type GiroPaymentFormProps = FuturePaymentFormProps<GiroPaymentFormValues> &
  FuturePaymentFieldsProps;

/** The invoice says who is paid, and for what. */
export const EditFutureEfakturaNOPaymentForm = ({
  mandatoryFormFields,
  currencyCode,
  nonBankingDays,
  ...formProps
}: GiroPaymentFormProps) => (
  <FuturePaymentForm {...formProps}>
    <AmountAndAccountFields mandatoryFormFields={mandatoryFormFields} currencyCode={currencyCode} />
    <BankDayField
      id="paymentDate"
      mandatoryFormFields={mandatoryFormFields}
      nonBankingDays={nonBankingDays}
    />
  </FuturePaymentForm>
);
