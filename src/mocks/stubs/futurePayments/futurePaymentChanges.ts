import type { ApprovableSigningBundleOperations } from '~/api/types/signing';
import { signingBundleOperationStub } from '~/mocks/stubs/signing/signingBundleOperationStub';

export const editFutureMoneyTransferResponseStub = (): ApprovableSigningBundleOperations => ({
  bundleOperationsToApprove: [signingBundleOperationStub()],
  outboxCombinedKey: '42',
});

export const deleteFuturePaymentResponseStub = () => signingBundleOperationStub();
