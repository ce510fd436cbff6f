import { useIntl } from '~/content/formatting/useIntl';
import { useDescribeReceipt } from '~/ui/scenes/payments/frame/useDescribeReceipt';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { usePaymentVerificationMandatoryFormFields } from '~/ui/scenes/payments/internal/usePaymentVerificationMandatoryFormFields';
import type { PaymentNOExternalFormValues } from './PaymentNOExternalFormValues';

/** The receipt also shows both texts that the customer has written. */
export const useDescribeNorwegianReceipt = () => {
  const describeReceipt = useDescribeReceipt();
  const { formatAccountNumber } = useIntl();
  const { messageNoteText } = usePaymentLabels();
  const { advisText: advisTextField } = usePaymentVerificationMandatoryFormFields();

  return (values: PaymentNOExternalFormValues) => {
    const receipt = describeReceipt({
      ...values,
      title: formatAccountNumber(values.giroNumberNO ?? ''),
    });
    const texts = [
      { term: advisTextField?.label ?? '', text: values.advisText },
      { term: messageNoteText, text: values.transactionNoteSender },
    ];
    return {
      ...receipt,
      details: [
        ...receipt.details,
        ...texts.flatMap(({ term, text }) => (text ? [{ term, detail: [text] }] : [])),
      ],
    };
  };
};
