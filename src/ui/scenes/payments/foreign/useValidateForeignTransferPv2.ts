import { containsValidateForeignTransferResponse } from '~/api/guards/apiErrorGuards';
import { useApi } from '~/api/provider/useApi';
import { fetchFutureForeignPaymentValidation } from '~/api/queries/futurePayments/validateFutureForeignPayment';
import { useValidateForeignTransfer } from '~/api/queries/payments/useValidateForeignTransfer';
import type { ValidateForeignTransferResponse } from '~/api/types/foreignTransfers';
import type { ForeignTransferFormValues } from './ForeignTransferFormValues';
import {
  createForeignTransferPayload,
  createFutureForeignPaymentPayload,
} from './foreignTransferRequests';

export type ForeignValidationResult = {
  /** A valid transfer may still have errors in parts that come later. */
  readonly valid: boolean;
  readonly result: ValidateForeignTransferResponse;
};

/** Has the bank check a transfer. That it finds faults is an answer, too, and no failure. */
export const useValidateForeignTransferPv2 = () => {
  const api = useApi();
  const { mutateAsync: validate } = useValidateForeignTransfer();

  return async (
    values: Partial<ForeignTransferFormValues>,
    futurePaymentCombinedKey?: string,
  ): Promise<ForeignValidationResult> => {
    try {
      const result = futurePaymentCombinedKey
        ? await fetchFutureForeignPaymentValidation(
            api,
            createFutureForeignPaymentPayload(values, futurePaymentCombinedKey),
          )
        : await validate({ foreignTransfer: createForeignTransferPayload(values) });
      return { valid: true, result };
    } catch (error) {
      // The form goes on from the transfer as the bank has understood it.
      if (
        containsValidateForeignTransferResponse(error) &&
        error.origin.response.data.foreignTransfer
      ) {
        return { valid: false, result: error.origin.response.data };
      }
      throw error;
    }
  };
};
