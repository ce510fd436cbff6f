import { PaymentItemSource } from '~/api/types/enums';
import type { PaymentItem } from '~/api/types/paymentItems';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { Dialog } from '~/ui/components/dialog/Dialog';
import type { ActionSheetAction } from '~/ui/components/dialog/DialogOptions';
import { DocumentType } from '~/ui/scenes/documents/shared/DocumentConfig';
import { useApproveItems } from '../internal/useApproveItems';
import { useDeleteItems } from '../internal/useDeleteItems';
import { useEditItem } from '../internal/useEditItem';
import { getEInvoice, isEInvoice } from '../shared/paymentItemKinds';
import { getPaymentItemPermissions } from '../shared/paymentItemPermissions';
import { useShowEInvoice } from '../shared/useShowEInvoice';

const PaymentItemContextMenuAction = { APPROVE: 0, EDIT: 1, DELETE: 2, VIEW: 3 } as const;
const { APPROVE, EDIT, DELETE, VIEW } = PaymentItemContextMenuAction;

type Labels = Record<
  | 'viewDetailsPermissionButtonTitle'
  | 'viewScanPermissionButtonTitle'
  | 'approvePermissionButtonTitle'
  | 'editPermissionButtonTitle'
  | 'deletePermissionButtonTitle'
  | 'outboxPaymentContextMenuTitle',
  string
>;

export const buildPaymentItemContextMenu = (
  item: PaymentItem,
  labels: Labels,
): ActionSheetAction[] => {
  const { canView, canApprove, canEdit, canDelete } = getPaymentItemPermissions(item);
  const isScan = item.itemSource === PaymentItemSource.SCAN_PAY;
  const entries: (ActionSheetAction | false)[] = [
    canView && { id: VIEW, title: labels.viewDetailsPermissionButtonTitle, icon: 'eye' },
    canApprove &&
      // What a photo says is looked over in the payment's form.
      isScan && { id: EDIT, title: labels.viewScanPermissionButtonTitle, icon: 'scanDoc' },
    canApprove &&
      !isScan && { id: APPROVE, title: labels.approvePermissionButtonTitle, icon: 'checkmark' },
    canEdit && { id: EDIT, title: labels.editPermissionButtonTitle, icon: 'edit' },
    canDelete && { id: DELETE, title: labels.deletePermissionButtonTitle, icon: 'trash' },
  ];
  return entries.filter((entry) => entry !== false);
};

const useViewItem = () => {
  const { navigateRequest } = useAppNavigation();
  const showEInvoice = useShowEInvoice();

  return (item: PaymentItem) => {
    if (isEInvoice(item)) {
      const { agreementCombinedKey, eInvoiceId } = getEInvoice(item);
      showEInvoice({ agreementCombinedKey, id: eInvoiceId });
    } else if (item.itemSource === PaymentItemSource.SCAN_PAY) {
      const { voucher } = item.scanAndPayItem;
      navigateRequest(
        MutedSceneProcedures.documentViewerScene({
          sceneTitle: voucher?.recipientName,
          documentConfig: { type: DocumentType.SCANNED, imageUrl: voucher?.imageUrl },
        }),
      );
    } else {
      navigateRequest(MutedSceneProcedures.outboxPaymentItemDetailsScene({ paymentItem: item }));
    }
  };
};

/** Asks what to do with one item, and does it. Where items can be selected, it takes their place. */
export const useContextMenu = (
  select: (items: readonly PaymentItem[]) => void = () => undefined,
) => {
  const { labels } = useLabelProvider<keyof Labels>(SceneType.OUTBOX_PAYMENT);
  const { approvePayments } = useApproveItems();
  const deleteItems = useDeleteItems();
  const editItem = useEditItem();
  const viewItem = useViewItem();

  return async (item: PaymentItem) => {
    const { payload } = await Dialog.showActionSheet({
      title: labels.outboxPaymentContextMenuTitle,
      actions: buildPaymentItemContextMenu(item, labels),
    });
    switch (payload?.actionId) {
      case APPROVE:
        select([item]);
        return approvePayments([item], { select, clear: () => select([]) });
      case EDIT:
        select([]);
        return editItem(item);
      case DELETE:
        select([item]);
        return deleteItems([item]);
      case VIEW:
        return viewItem(item);
      default:
        return undefined;
    }
  };
};
