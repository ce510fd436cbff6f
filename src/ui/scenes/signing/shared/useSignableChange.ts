import { isBundleReceiptResponse } from '~/api/guards/signableGuards';
import type { Signable } from '~/api/types/signing';
import { throwIfAllOperationsWereRejected } from './signingReceipt';
import { useSignable } from './useSignable';

/** Has the customer sign a change that is not shown with a receipt of its operations. */
export const useSignableChange = () => {
  const sign = useSignable();
  return async (signable: Signable) => {
    const receipt = await sign(signable);
    if (isBundleReceiptResponse(receipt)) {
      throwIfAllOperationsWereRejected(receipt);
    }
  };
};
