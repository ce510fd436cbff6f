import { LoadView } from '~/ui/components/loading/LoadView';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { PaymentSharedFormStackForeign } from '~/ui/scenes/payments/foreign/PaymentSharedFormStackForeign';
import { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';
import {
  CountryPayments,
  type CountryPaymentsProps,
} from '~/ui/scenes/payments/tabs/CountryPayments';
import { PaymentNOFormStackEFaktura } from './PaymentNOFormStackEFaktura';
import { PaymentNOFormStackExternal } from './PaymentNOFormStackExternal';
import { PaymentNOFormStackInternal } from './PaymentNOFormStackInternal';
import { useOpeningReceiver } from './useOpeningReceiver';
import { usePaymentTypeTabsNO } from './usePaymentTypeTabsNO';

/** The payments of Norwegian banks. */
export const PaymentNOContainer = ({ payload, bankDays }: CountryPaymentsProps) => {
  const { isLoading, result } = useOpeningReceiver(payload);
  return (
    <CountryPayments
      payload={payload}
      bankDays={bankDays}
      tabs={usePaymentTypeTabsNO()}
      defaultType={PaymentTransferType.INTERNAL_NO}
      renderForm={(type, form) => {
        if (isLoading) {
          return <LoadView loading colorTheme={colorScheme.commonColors.payment.fg.theme} />;
        }
        switch (type) {
          case PaymentTransferType.INTERNAL_NO:
            return <PaymentNOFormStackInternal {...form} />;
          case PaymentTransferType.EXTERNAL_NO:
            return (
              <PaymentNOFormStackExternal {...form} defaultValidateAccountNumberResult={result} />
            );
          case PaymentTransferType.EFAKTURA_NO:
            return <PaymentNOFormStackEFaktura {...form} validateAccountNumberResult={result} />;
          case PaymentTransferType.FOREIGN:
            return <PaymentSharedFormStackForeign {...form} />;
          default:
            return null;
        }
      }}
    />
  );
};
