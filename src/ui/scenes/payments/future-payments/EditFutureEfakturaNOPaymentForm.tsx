import type { EditFuturePaymentFormProps } from './EditFuturePaymentFrame';
import { AmountAndAccountFields, BankDayField } from './FuturePaymentFields';
import { FuturePaymentForm } from './FuturePaymentForm';
import type { GiroPaymentFormValues } from './futurePaymentFormValues';

/** The invoice says who is paid, and for what. */
export const EditFutureEfakturaNOPaymentForm = ({
  mandatoryFormFields,
  currencyCode,
  nonBankingDays,
  ...formProps
}: EditFuturePaymentFormProps<GiroPaymentFormValues>) => (
  <FuturePaymentForm {...formProps}>
    <AmountAndAccountFields mandatoryFormFields={mandatoryFormFields} currencyCode={currencyCode} />
    <BankDayField
      id="paymentDate"
      mandatoryFormFields={mandatoryFormFields}
      nonBankingDays={nonBankingDays}
    />
  </FuturePaymentForm>
);
