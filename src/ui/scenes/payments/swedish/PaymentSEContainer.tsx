import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { PaymentSharedFormStackForeign } from '~/ui/scenes/payments/foreign/PaymentSharedFormStackForeign';
import type { PaymentPayload } from '~/ui/scenes/payments/shared/PaymentPayload';
import { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';
import { PaymentSEFormStackGiro } from '~/ui/scenes/payments/swedish-giro/PaymentSEFormStackGiro';
import { PaymentSEFormStackEFaktura } from '~/ui/scenes/payments/swedish-invoice/PaymentSEFormStackEFaktura';
import {
  CountryPayments,
  type CountryPaymentsProps,
} from '~/ui/scenes/payments/tabs/CountryPayments';
import { PaymentSEFormStackDomestic } from './PaymentSEFormStackDomestic';
import { usePaymentTypeTabsSE } from './usePaymentTypeTabsSE';

const useDefaultPaymentTransferType = (payload: PaymentPayload | undefined) => {
  const hasGiro = useSitecoreFeatureFlag(SitecoreFeatureFlagName.PAYMENTS_GIRO_SE);
  const { PAYMENT_SLIP, DOMESTIC } = PaymentTransferType;
  return payload?.initialPaymentTap ?? (hasGiro ? PAYMENT_SLIP : DOMESTIC);
};

/** The payments of Swedish banks. */
export const PaymentSEContainer = ({ payload, bankDays }: CountryPaymentsProps) => (
  <CountryPayments
    payload={payload}
    bankDays={bankDays}
    tabs={usePaymentTypeTabsSE()}
    defaultType={useDefaultPaymentTransferType(payload)}
    renderForm={(type, form) => {
      switch (type) {
        case PaymentTransferType.PAYMENT_SLIP:
          return <PaymentSEFormStackGiro {...form} />;
        case PaymentTransferType.DOMESTIC:
          return <PaymentSEFormStackDomestic {...form} />;
        case PaymentTransferType.EFAKTURA_SE:
          return <PaymentSEFormStackEFaktura {...form} />;
        case PaymentTransferType.FOREIGN:
          return <PaymentSharedFormStackForeign {...form} />;
        default:
          return null;
      }
    }}
  />
);
