import type { NotificationsCountResponse } from '~/api/types/actionCentre';
import { createFakerInstance } from '~/mocks/stubs/kit/FakeData';

const fake = createFakerInstance();

export const notificationsCountResponse = (): NotificationsCountResponse => ({
  data: {
    payments: fake.whole(0, 50),
    paymentsFiles: fake.whole(0, 30),
    eInvoices: fake.whole(0, 20),
    unreadMessages: fake.whole(0, 50),
    unsignedDocuments: fake.whole(0, 10),
  },
});
