import type { NotificationsCountResponse } from '~/api/types/actionCentre';
import { countUnreadMessages } from '~/mocks/customer/messages/conversations';

import { getOutbox } from '~/mocks/customer/outbox';
import { getUnsignedPapers } from '~/mocks/customer/papers/papers';

/** How much waits for those for whom the customer acts. */
export const notificationsCountResponse = ({
  agreements,
}: {
  readonly agreements: readonly string[];
}): NotificationsCountResponse => ({
  data: {
    unreadMessages: countUnreadMessages(agreements),
    payments: getOutbox().filter(({ agreementCombinedKey }) =>
      agreements.includes(agreementCombinedKey),
    ).length,
    unsignedDocuments: getUnsignedPapers().length,
  },
});
