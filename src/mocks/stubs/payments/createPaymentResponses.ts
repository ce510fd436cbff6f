/*
 * Answers new payments with operations to approve. The transfer reply is made on each call, while
 * the giro reply is made once, when the module loads.
 */
import type { ApprovableSigningBundleOperations } from '~/api/types/signing';
import { stub } from '~/mocks/stubs/kit/stub';
import { signingBundleOperationStub } from '~/mocks/stubs/signing/signingBundleOperationStub';

export const createMoneyTransferResponse = stub<ApprovableSigningBundleOperations>(
  (fake, overrides) => ({
    bundleOperationsToApprove: [signingBundleOperationStub()],
    outboxCombinedKey: fake.uuid(),
    ...overrides,
  }),
);

export const createGiroPaymentDKResponse: ApprovableSigningBundleOperations = {
  bundleOperationsToApprove: [signingBundleOperationStub()],
  outboxCombinedKey: '42',
};

/**
 * The very same object as the Danish reply, so a change to one would show in both.
 */
export const createGiroPaymentNOResponse = createGiroPaymentDKResponse;
