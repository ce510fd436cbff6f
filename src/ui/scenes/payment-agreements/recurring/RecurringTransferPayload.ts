import type { DateTimeString } from '~/api/types/dates';
import type { PaymentAgreementKeyPayload } from '~/api/types/paymentAgreements';

/** Without a key, a new transfer is ordered. */
export type RecurringTransferPayload = Partial<PaymentAgreementKeyPayload> & {
  readonly nextPaymentDate?: DateTimeString;
};
