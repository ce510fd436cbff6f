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
import { keepAllowed } from './keepAllowed';
import { getEInvoice, getPaymentItemKey, isEInvoice } from './paymentItemKinds';
import { getPaymentItemPermissions } from './paymentItemPermissions';
import { useConfirmDeletion } from './useConfirmDeletion';

type LabelKey =
  | 'deleteOutboxItemAlertCancelButtonLabel'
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
  const confirmDeletion = useConfirmDeletion();
  const deleteAtBank = useDeleteAtBank();

  return async (items: readonly PaymentItem[]) => {
    if (!(await confirmDeletion())) {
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
