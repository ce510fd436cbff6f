import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useTarnAccount } from '~/core/accountHolders/useLookupTarnAccount';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { useShowEInvoice } from '~/ui/scenes/outbox/shared/useShowEInvoice';
import type { FuturePaymentListItem } from '~/ui/views/account-activity/AccountListSection';
import {
  buildTransactionItemContextMenuV2,
  type ContextMenuLabels,
  TransactionItemContextMenuAction,
} from '~/ui/views/account-activity/transactionContextMenu';
import { useEditFuturePayment } from '../future-payments/useEditFuturePayment';
import { useDeleteFuturePaymentWithDialogV2 } from './useDeleteFuturePaymentWithDialogV2';

/** Asks what to do with a future payment, and does it. */
export const useTransactionContextMenuV2 = (accountCombinedKey: string) => {
  const labelProvider = useLabelProvider<ContextMenuLabels>(SceneType.ACCOUNT);
  const { country } = useIntl();
  const { account } = useTarnAccount(accountCombinedKey);
  const showEInvoice = useShowEInvoice();
  const deleteFuturePayment = useDeleteFuturePaymentWithDialogV2();
  const editFuturePayment = useEditFuturePayment();

  const onContextMenuPress = async (item: FuturePaymentListItem) => {
    const { hasEInvoiceSupport, futurePaymentCombinedKey } = item;
    const { payload } = await Dialog.showActionSheet({
      id: 'TransactionItemContextMenuId',
      title: labelProvider.generalLabels.contextMenuHeader,
      actions: buildTransactionItemContextMenuV2(item, hasEInvoiceSupport, labelProvider, country),
    });
    switch (payload?.actionId) {
      case TransactionItemContextMenuAction.VIEW:
        if (hasEInvoiceSupport && account) {
          const { agreementCombinedKey } = account;
          showEInvoice({ agreementCombinedKey, id: futurePaymentCombinedKey });
        }
        break;
      case TransactionItemContextMenuAction.DELETE:
        await deleteFuturePayment(item);
        break;
      case TransactionItemContextMenuAction.EDIT:
        await editFuturePayment(item);
        break;
      default:
    }
  };
  return { onContextMenuPress };
};
