import { useRef } from 'react';
import { useCreateAvtalegiroPaymentAgreement } from '~/api/queries/paymentAgreements/useCreateAvtalegiroPaymentAgreement';
import type { CreateAvtaleGiroAgreementRequest } from '~/api/types/paymentAgreements';
import type { SigningBundleOperation } from '~/api/types/signing';
import { getOperations } from '~/ui/scenes/signing/shared/normalizeSignable';

/**
 * Lets the receiver of a payment collect its next bills. Ask for it before the payment: the bank may
 * refuse it, and until it is signed it moves no money. Another try at the payment goes with the same one.
 */
export const useCollectingAgreement = () => {
  const { mutateAsync: createAgreement } = useCreateAvtalegiroPaymentAgreement();
  const last = useRef<{ key: string; operations: readonly SigningBundleOperation[] }>(undefined);

  return async (request: CreateAvtaleGiroAgreementRequest) => {
    const key = JSON.stringify(request);
    if (last.current?.key !== key) {
      last.current = { key, operations: getOperations(await createAgreement(request)) };
    }
    return last.current.operations;
  };
};
