import type { NotificationsCountResponse } from '~/api/types/actionCentre';
import { getEInvoices } from '~/mocks/customer/eInvoices';
import { countUnreadMessages } from '~/mocks/customer/messages/conversations';
import { getOutbox } from '~/mocks/customer/outbox';
import { getUnsignedPapers } from '~/mocks/customer/papers/papers';
import { areFilesInOutbox, getPaymentFiles } from '~/mocks/customer/paymentFiles';
import { getPendingAgreements } from '~/mocks/customer/pendingAgreements';

/** How much waits for those for whom the customer acts. */
export const notificationsCountResponse = ({
  agreements,
}: {
  readonly agreements: readonly string[];
}): NotificationsCountResponse => {
  const count = (entries: readonly { readonly agreementCombinedKey: string }[]) =>
    entries.filter(({ agreementCombinedKey }) => agreements.includes(agreementCombinedKey)).length;
  const files = getPaymentFiles().filter(({ agreement }) => agreements.includes(agreement)).length;
  const filesInOutbox = areFilesInOutbox() ? files : 0;
  return {
    data: {
      unreadMessages: countUnreadMessages(agreements),
      payments: count([...getOutbox(), ...getPendingAgreements()]) + filesInOutbox,
      paymentsFiles: files - filesInOutbox,
      eInvoices: count(getEInvoices()),
      unsignedDocuments: getUnsignedPapers().length,
    },
  };
};
