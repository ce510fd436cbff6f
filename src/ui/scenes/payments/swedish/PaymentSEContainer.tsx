import { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';
import { usePaymentLabels } from '~/ui/scenes/payments/shared/usePaymentLabels';
import {
  CountryPayments,
  type CountryPaymentsProps,
} from '~/ui/scenes/payments/tabs/CountryPayments';
import { PaymentSEFormStackDomestic } from './PaymentSEFormStackDomestic';

/** The payments of Swedish banks. */
export const PaymentSEContainer = ({ payload, bankDays }: CountryPaymentsProps) => {
  const { tabTransferTypeDomestic: label } = usePaymentLabels();
  const paymentTransferType = PaymentTransferType.DOMESTIC;
  return (
    <CountryPayments
      payload={payload}
      bankDays={bankDays}
      tabs={[{ label, paymentTransferType, featureEnabled: true }]}
      defaultType={paymentTransferType}
      renderForm={(type, form) =>
        type === paymentTransferType ? <PaymentSEFormStackDomestic {...form} /> : null
      }
    />
  );
};
