import { PaymentDKFormStackGiro } from '~/ui/scenes/payments/danish-giro/PaymentDKFormStackGiro';
import { PaymentSharedFormStackForeign } from '~/ui/scenes/payments/foreign/PaymentSharedFormStackForeign';
import { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';
import {
  CountryPayments,
  type CountryPaymentsProps,
} from '~/ui/scenes/payments/tabs/CountryPayments';
import { canChooseType } from '~/ui/scenes/payments/tabs/paymentTypeTabs';
import { PaymentDKFormStackDomestic } from './PaymentDKFormStackDomestic';
import { usePaymentTypeTabsDK } from './usePaymentTypeTabsDK';

/** The payments of Danish and Faroese banks. */
export const PaymentDKContainer = ({ payload, bankDays }: CountryPaymentsProps) => (
  <CountryPayments
    payload={payload}
    bankDays={bankDays}
    tabs={usePaymentTypeTabsDK()}
    defaultType={PaymentTransferType.DOMESTIC}
    showTabs={canChooseType(payload) || payload?.voucher !== undefined}
    renderForm={(type, form) => {
      switch (type) {
        case PaymentTransferType.DOMESTIC:
          return <PaymentDKFormStackDomestic {...form} />;
        case PaymentTransferType.PAYMENT_SLIP:
          return <PaymentDKFormStackGiro {...form} />;
        case PaymentTransferType.FOREIGN:
          return <PaymentSharedFormStackForeign {...form} />;
        default:
          return null;
      }
    }}
  />
);
