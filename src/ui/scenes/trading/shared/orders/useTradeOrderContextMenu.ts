import { type TradeOrder, TradeOrderPermission } from '~/api/types/custody';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { useDeleteOrder } from './useDeleteOrder';

const TradeOrderContextMenuAction = { VIEW: 0, DELETE: 1, EDIT: 3 } as const;

type Label =
  | 'contextMenuTitle'
  | 'contextMenuActionView'
  | 'contextMenuActionEdit'
  | 'contextMenuActionDelete';

type OpenOrder = (tradeOrder: TradeOrder) => void;

/** Offers what the bank lets the customer do with an order. */
export const useTradeOrderContextMenu = (viewOrder: OpenOrder, editOrder: OpenOrder) => {
  const { labels } = useLabelProvider<Label>(SceneType.CUSTODY);
  const deleteOrder = useDeleteOrder();
  const { VIEW, DELETE, EDIT } = TradeOrderContextMenuAction;

  return async (tradeOrder: TradeOrder) => {
    const { tradeOrderCombinedKey } = tradeOrder;
    const permissions = tradeOrder.permissions ?? [];
    const { payload } = await Dialog.showActionSheet({
      title: labels.contextMenuTitle,
      actions: [
        { id: VIEW, title: labels.contextMenuActionView, icon: 'eye' },
        ...(permissions.includes(TradeOrderPermission.EDIT)
          ? [{ id: EDIT, title: labels.contextMenuActionEdit, icon: 'pen' } as const]
          : []),
        ...(permissions.includes(TradeOrderPermission.DELETE)
          ? [{ id: DELETE, title: labels.contextMenuActionDelete, icon: 'trash' } as const]
          : []),
      ],
    });
    switch (payload?.actionId) {
      case VIEW:
        return viewOrder(tradeOrder);
      case EDIT:
        return editOrder(tradeOrder);
      case DELETE:
        return deleteOrder(tradeOrderCombinedKey);
    }
  };
};
