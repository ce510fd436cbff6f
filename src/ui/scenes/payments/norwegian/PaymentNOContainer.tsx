import { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';
import { usePaymentLabels } from '~/ui/scenes/payments/shared/usePaymentLabels';
import {
  CountryPayments,
  type CountryPaymentsProps,
} from '~/ui/scenes/payments/tabs/CountryPayments';
import { PaymentNOFormStackInternal } from './PaymentNOFormStackInternal';

/** The payments of Norwegian banks. */
export const PaymentNOContainer = ({ payload, bankDays }: CountryPaymentsProps) => {
  const { tabTransferTypeNOInternal: label } = usePaymentLabels();
  const paymentTransferType = PaymentTransferType.INTERNAL_NO;
  return (
    <CountryPayments
      payload={payload}
      bankDays={bankDays}
      tabs={[{ label, paymentTransferType, featureEnabled: true }]}
      defaultType={paymentTransferType}
      renderForm={(type, form) =>
        type === paymentTransferType ? <PaymentNOFormStackInternal {...form} /> : null
      }
    />
  );
};
