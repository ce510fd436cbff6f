import { queryClient } from '~/api/provider/queryClient';
import { useApi } from '~/api/provider/useApi';
import { eInvoicesQueryCategory } from '~/api/queries/eInvoices/useEInvoices';
import { notificationsCountQueryCategory } from '~/api/queries/notifications/useNotificationsCount';
import { paymentItemsQueryCategory } from '~/api/queries/outbox/usePaymentItems';
import type { PaymentItem } from '~/api/types/paymentItems';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { ModalButtonId } from '~/ui/components/dialog/dialogConstants';
import { keepAllowed } from './keepAllowed';
import { getEInvoice, getPaymentItemKey, isEInvoice } from './paymentItemKinds';
import { getPaymentItemPermissions } from './paymentItemPermissions';

type LabelKey =
  | 'deleteOutboxItemAlertTitle'
  | 'deleteOutboxItemAlertText'
  | 'deleteOutboxItemAlertCancelButtonLabel'
  | 'deleteOutboxItemAlertConfirmButtonLabel'
  | 'missingPermissionsHeaderTitle'
  | 'missingDeletePermissionsText'
  | 'missingPermissionsAcceptButtonLabel'
  | 'missingPartialDeletePermissionsHeaderTitle'
  | 'missingPartialDeletePermissionsText'
  | 'missingPartialPermissionsAcceptButtonLabel';

const lists = [paymentItemsQueryCategory, eInvoicesQueryCategory];

/** Deleted items leave the lists at once; the bank then says which of them are really gone. */
const useDeleteAtBank = () => {
  const api = useApi();
  return async (items: readonly PaymentItem[]) => {
    const keys = new Set(items.map(getPaymentItemKey));
    for (const category of lists) {
      queryClient.setQueriesData<readonly PaymentItem[]>({ queryKey: [category] }, (listed) =>
        listed?.filter((item) => !keys.has(getPaymentItemKey(item))),
      );
    }
    const payments = items.filter((item) => !isEInvoice(item)).map(getPaymentItemKey);
    const outcomes = await Promise.allSettled([
      payments.length > 0 && api.deletePaymentItems({ items: payments }),
      ...items.filter(isEInvoice).map((item) => {
        const { eInvoiceId, agreementCombinedKey } = getEInvoice(item);
        return api.deleteEInvoice({ eInvoiceId, agreementCombinedKey });
      }),
    ]);
    for (const category of [...lists, notificationsCountQueryCategory]) {
      void queryClient.invalidateQueries({ queryKey: [category] });
    }
    const failure = outcomes.find(({ status }) => status === 'rejected');
    if (failure?.status === 'rejected') {
      throw failure.reason;
    }
  };
};

/** Asks the customer first, and tells them what they may not delete. */
export const useDeleteItems = () => {
  const { labels } = useLabelProvider<LabelKey>(SceneType.OUTBOX_PAYMENT);
  const dispatchError = useDispatchError();
  const deleteAtBank = useDeleteAtBank();

  return async (items: readonly PaymentItem[]) => {
    const { payload } = await Dialog.showModal({
      title: labels.deleteOutboxItemAlertTitle,
      message: labels.deleteOutboxItemAlertText,
      buttons: [
        { id: ModalButtonId.CANCEL, title: labels.deleteOutboxItemAlertCancelButtonLabel },
        { id: ModalButtonId.ACCEPT, title: labels.deleteOutboxItemAlertConfirmButtonLabel },
      ],
    });
    if (payload?.buttonId !== ModalButtonId.ACCEPT) {
      return;
    }
    const deletable = await keepAllowed(
      items,
      (item) => getPaymentItemPermissions(item).canDelete,
      {
        none: {
          title: labels.missingPermissionsHeaderTitle,
          message: labels.missingDeletePermissionsText,
          accept: labels.missingPermissionsAcceptButtonLabel,
        },
        some: {
          title: labels.missingPartialDeletePermissionsHeaderTitle,
          message: labels.missingPartialDeletePermissionsText,
          cancel: labels.deleteOutboxItemAlertCancelButtonLabel,
          accept: labels.missingPartialPermissionsAcceptButtonLabel,
        },
      },
    );
    if (deletable.length === 0) {
      return;
    }
    try {
      await deleteAtBank(deletable);
    } catch (error) {
      dispatchError(error, NO_ACTION_ERROR_CONFIG);
    }
  };
};
