/*
 * Answers a publish request with response code 0 and one new outbox item in status CREATED;
 * overrides replace whole top-level fields.
 */
import { OutboxPaymentStatus } from '~/api/types/signing';
import { stub } from '~/mocks/stubs/kit/stub';

export const publishDraftsResponse = stub((fake, overrides) => ({
  responseHeader: { requestId: fake.uuid(), responseCode: 0 },
  outboxItemList: [{ outboxCombinedKey: fake.uuid(), paymentStatus: OutboxPaymentStatus.CREATED }],
  ...overrides,
}));
