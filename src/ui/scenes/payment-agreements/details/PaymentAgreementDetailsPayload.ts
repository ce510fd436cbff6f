import type { PaymentAgreementType } from '~/api/types/enums';
import type { PaymentAgreementKeyPayload } from '~/api/types/paymentAgreements';

export type PaymentAgreementDetailsPayload = PaymentAgreementKeyPayload & {
  readonly paymentAgreementType: PaymentAgreementType;
};
