import { useSetTransactionLimit } from '~/api/queries/payments/useSetTransactionLimit';
import { useSceneAnswer } from '~/core/navigation/useSceneAnswer';
import { useRejectedSigningOperationErrorHandler } from '~/ui/scenes/signing/shared/useRejectedSigningOperationErrorHandler';
import { useSignableChange } from '~/ui/scenes/signing/shared/useSignableChange';

/** A field that is empty is absent. */
export type LimitForm = { paymentLimit?: string };

/** Has the customer sign the new limit, and closes the screen. After a failure it stays. */
export const useTransferLimitSaving = () => {
  const { mutateAsync: setTransactionLimit, isPending: isSaving } = useSetTransactionLimit();
  const signChange = useSignableChange();
  const handleError = useRejectedSigningOperationErrorHandler(() => false);
  const close = useSceneAnswer();

  const save = async ({ paymentLimit = '' }: LimitForm) => {
    try {
      await signChange(await setTransactionLimit({ limit: Number.parseInt(paymentLimit, 10) }));
      close();
    } catch (error) {
      handleError(error);
    }
  };
  return { isSaving, save };
};
