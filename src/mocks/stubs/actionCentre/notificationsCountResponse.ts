import type { NotificationsCountResponse } from '~/api/types/actionCentre';
import { getEInvoices } from '~/mocks/customer/eInvoices';
import { countUnreadMessages } from '~/mocks/customer/messages/conversations';
import { getOutbox } from '~/mocks/customer/outbox';
import { getUnsignedPapers } from '~/mocks/customer/papers/papers';
import { getPaymentFiles } from '~/mocks/customer/paymentFiles';
import { getPendingAgreements } from '~/mocks/customer/pendingAgreements';

/** How much waits for those for whom the customer acts. */
export const notificationsCountResponse = ({
  agreements,
}: {
  readonly agreements: readonly string[];
}): NotificationsCountResponse => {
  const count = (entries: readonly { readonly agreementCombinedKey: string }[]) =>
    entries.filter(({ agreementCombinedKey }) => agreements.includes(agreementCombinedKey)).length;
  return {
    data: {
      unreadMessages: countUnreadMessages(agreements),
      payments: count([...getOutbox(), ...getPendingAgreements()]),
      paymentsFiles: getPaymentFiles().filter(({ agreement }) => agreements.includes(agreement))
        .length,
      eInvoices: count(getEInvoices()),
      unsignedDocuments: getUnsignedPapers().length,
    },
  };
};
