import { OutboxPaymentStatus, type SigningBundleOperation } from '~/api/types/signing';
import { stub } from '~/mocks/stubs/kit/stub';
import { signingBundleOperationStub } from './signingBundleOperationStub';

export const bulkApproveDraftsResponse = (): SigningBundleOperation => signingBundleOperationStub();

export const publishDraftsResponse = stub((fake, overrides) => ({
  responseHeader: { requestId: fake.uuid(), responseCode: 0 },
  outboxItemList: [{ outboxCombinedKey: fake.uuid(), paymentStatus: OutboxPaymentStatus.CREATED }],
  ...overrides,
}));
