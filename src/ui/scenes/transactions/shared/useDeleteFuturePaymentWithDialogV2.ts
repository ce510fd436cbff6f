import { queryClient } from '~/api/provider/queryClient';
import { useDeleteFuturePayment } from '~/api/queries/futurePayments/useDeleteFuturePayment';
import { listFuturePaymentsQueryCategory } from '~/api/queries/futurePayments/useListFuturePayments';
import type { FuturePayment, FuturePaymentKeyPayload } from '~/api/types/futurePayments';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { askToConfirm } from '~/ui/components/dialog/askToConfirm';
import { useBusyOverlay } from '~/ui/scenes/signing/shared/useBusyOverlay';
import { useSaving } from '~/ui/scenes/signing/shared/useSaving';

type Label =
  | `deleteFuturePaymentAlert${'Title' | 'Text' | 'CancelButtonLabel' | 'ConfirmButtonLabel'}`
  | `deleteFuturePaymentReceipt${'Title' | 'Message' | 'ButtonTitle'}`;

/** The bank may take a while to list what is left: the payment must not be there to be deleted again. */
const forget = ({ futurePaymentCombinedKey }: FuturePaymentKeyPayload) => {
  const queryKey = [listFuturePaymentsQueryCategory];
  queryClient.setQueriesData<readonly FuturePayment[]>({ queryKey }, (listed) =>
    listed?.filter((payment) => payment.futurePaymentCombinedKey !== futurePaymentCombinedKey),
  );
  void queryClient.invalidateQueries({ queryKey });
};

/** Asks, deletes, has the deletion signed and confirms it. Never rejects: failures are shown. */
export const useDeleteFuturePaymentWithDialogV2 = () => {
  const { labels } = useLabelProvider<Label>(SceneType.ACCOUNT);
  const { mutateAsync: deleteFuturePayment, isPending } = useDeleteFuturePayment();
  useBusyOverlay('DeleteFuturePayment', isPending);
  const { navigateOverlayRequest } = useAppNavigation();

  const { save: deleteAndSign } = useSaving<FuturePaymentKeyPayload>({
    kind: 'setting',
    send: deleteFuturePayment,
    onSaved: ({ form }) => {
      forget(form);
      navigateOverlayRequest(
        SceneProcedures.SimpleActionReceipt({
          icon: 'checkmark',
          title: labels.deleteFuturePaymentReceiptTitle,
          message: labels.deleteFuturePaymentReceiptMessage,
          buttonLabel: labels.deleteFuturePaymentReceiptButtonTitle,
        }),
      );
    },
  });

  return async ({ futurePaymentCombinedKey }: FuturePaymentKeyPayload) => {
    const isConfirmed = await askToConfirm({
      title: labels.deleteFuturePaymentAlertTitle,
      message: labels.deleteFuturePaymentAlertText,
      cancel: labels.deleteFuturePaymentAlertCancelButtonLabel,
      accept: labels.deleteFuturePaymentAlertConfirmButtonLabel,
    });
    if (isConfirmed) {
      await deleteAndSign({ futurePaymentCombinedKey });
    }
  };
};
