import { FuturePaymentPermissions } from '~/api/types/futurePayments';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { SceneType } from '~/ui/navigation5/SceneType';
import type { FuturePaymentListItem } from './AccountListSection';
import { useDeleteFuturePaymentWithDialogV2 } from './useDeleteFuturePaymentWithDialogV2';

const DELETE = 0;

/** Asks what to do with a future payment, and does it. */
export const useTransactionContextMenuV2 = (_accountCombinedKey: string) => {
  const { labels, generalLabels } = useLabelProvider<'transactionContextMenuDeleteTitle'>(
    SceneType.ACCOUNT,
  );
  const deleteFuturePayment = useDeleteFuturePaymentWithDialogV2();
  const onContextMenuPress = async (item: FuturePaymentListItem) => {
    const { payload } = await Dialog.showActionSheet({
      id: 'TransactionItemContextMenuId',
      title: generalLabels.contextMenuHeader,
      actions: item.permissions.includes(FuturePaymentPermissions.REJECT)
        ? [{ id: DELETE, title: labels.transactionContextMenuDeleteTitle, icon: 'trash' }]
        : [],
    });
    if (payload?.actionId === DELETE) {
      await deleteFuturePayment(item);
    }
  };
  return { onContextMenuPress };
};
