import type { ApprovableSigningBundleOperations } from '~/api/types/signing';
import { signingBundleOperationStub } from '~/mocks/stubs/signing/signingBundleOperationStub';

const createEditReply = (): ApprovableSigningBundleOperations => ({
  bundleOperationsToApprove: [signingBundleOperationStub()],
  outboxCombinedKey: '42',
});

export const editFutureGiroPaymentResponseStub = createEditReply;
export const editFutureAvtaleGiroResponseStub = createEditReply;
export const editFutureMoneyTransferResponseStub = createEditReply;

export const deleteFuturePaymentResponseStub = () => signingBundleOperationStub();
