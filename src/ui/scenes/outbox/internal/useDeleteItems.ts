import type { PaymentItem } from '~/api/types/paymentItems';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { screenReader } from '~/platform/screenReader/screenReader';
import { getPaymentItemPermissions } from '../shared/paymentItemPermissions';
import { keepAllowed } from './keepAllowed';
import { useConfirmDeletion } from './useConfirmDeletion';
import { useDeleteAtBank } from './useDeleteAtBank';

type LabelKey =
  | 'deleteOutboxItemAlertCancelButtonLabel'
  | 'missingPermissionsHeaderTitle'
  | 'missingDeletePermissionsText'
  | 'missingPermissionsAcceptButtonLabel'
  | 'missingPartialDeletePermissionsHeaderTitle'
  | 'missingPartialDeletePermissionsText'
  | 'missingPartialPermissionsAcceptButtonLabel'
  | 'eInvoiceStatusDeletedLabel';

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
      screenReader.announce(labels.eInvoiceStatusDeletedLabel);
    } catch (error) {
      dispatchError(error, NO_ACTION_ERROR_CONFIG);
    }
  };
};
