/*
 * Ends a payment agreement through the endpoint that belongs to its type. The hook takes the whole
 * agreement, since the type picks the call and the combined key is all that is sent.
 */
import { useMutation } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import { PaymentAgreementType } from '~/api/types/enums';
import type { PaymentAgreement } from '~/api/types/paymentAgreements';
import type { Signable } from '~/api/types/signing';

const deleteAgreement = (api: VyxApi, agreement: PaymentAgreement): Promise<Signable> => {
  const { type, paymentAgreementCombinedKey } = agreement;
  switch (type) {
    case PaymentAgreementType.BS_AGREEMENT:
      return api.deleteBsAgreement({ paymentAgreementCombinedKey });
    case PaymentAgreementType.AVTALE_GIRO:
      return api.deleteAvtaleGiroAgreement({ paymentAgreementCombinedKey });
    case PaymentAgreementType.AUTO_GIRO:
      return api.deleteAutoGiroAgreement({ paymentAgreementCombinedKey });
    case PaymentAgreementType.RECURRING_TRANSFER:
      return api.deleteRecurringAgreement({ paymentAgreementCombinedKey });
    // A type without a case sends nothing and fails with its name in the message.
    default:
      throw new Error(`Unknown payment agreement: ${type}`);
  }
};

/** Asks for the end of an agreement; what comes back must still be signed. */
export const useDeletePaymentAgreement = () => {
  const api = useApi();
  return useMutation({
    // Being async, this turns the throw for an unknown type into a rejected promise, like a failed
    // request.
    mutationFn: async (agreement: PaymentAgreement) => deleteAgreement(api, agreement),
  });
};
