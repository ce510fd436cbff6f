import { useDeleteFuturePayment } from '~/api/queries/futurePayments/useDeleteFuturePayment';
import type { FuturePaymentKeyPayload } from '~/api/types/futurePayments';
import { createLogger } from '~/base/createLogger';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { useIsSceneOpen } from '~/core/navigation/useIsSceneOpen';
import { askToConfirm } from '~/ui/components/dialog/askToConfirm';
import { useRejectedSigningOperationErrorHandler } from '~/ui/scenes/signing/shared/useRejectedSigningOperationErrorHandler';
import { useSignable } from '~/ui/scenes/signing/shared/useSignable';

const logger = createLogger('useDeleteFuturePaymentHook');

type Label =
  | `deleteFuturePaymentAlert${'Title' | 'Text' | 'CancelButtonLabel' | 'ConfirmButtonLabel'}`
  | `deleteFuturePaymentReceipt${'Title' | 'Message' | 'ButtonTitle'}`;

/** Asks, deletes, has the deletion signed and confirms it. Never rejects: failures are shown. */
export const useDeleteFuturePaymentWithDialogV2 = () => {
  const { labels } = useLabelProvider<Label>(SceneType.ACCOUNT);
  const { mutateAsync: deleteFuturePayment } = useDeleteFuturePayment();
  const sign = useSignable();
  const { navigateOverlayRequest } = useAppNavigation();
  const isOpen = useIsSceneOpen();
  // The account stays, whatever comes of it.
  const handleError = useRejectedSigningOperationErrorHandler(() => false);

  const confirm = () =>
    askToConfirm({
      title: labels.deleteFuturePaymentAlertTitle,
      message: labels.deleteFuturePaymentAlertText,
      cancel: labels.deleteFuturePaymentAlertCancelButtonLabel,
      accept: labels.deleteFuturePaymentAlertConfirmButtonLabel,
    });

  return async ({ futurePaymentCombinedKey }: FuturePaymentKeyPayload) => {
    if (!(await confirm())) {
      return;
    }
    try {
      await sign(await deleteFuturePayment({ futurePaymentCombinedKey }));
      if (isOpen()) {
        navigateOverlayRequest(
          SceneProcedures.SimpleActionReceipt({
            icon: 'checkmark',
            title: labels.deleteFuturePaymentReceiptTitle,
            message: labels.deleteFuturePaymentReceiptMessage,
            buttonLabel: labels.deleteFuturePaymentReceiptButtonTitle,
          }),
        );
      }
    } catch (failure) {
      logger.warn('A future payment was not deleted');
      handleError(failure);
    }
  };
};
