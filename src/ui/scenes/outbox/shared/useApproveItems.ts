import { isEInvoiceSwedenPaymentItem } from '~/api/guards/paymentItemGuards';
import type { PaymentItem } from '~/api/types/paymentItems';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { keepAllowed } from './keepAllowed';
import { isEInvoice } from './paymentItemKinds';
import { getPaymentItemPermissions } from './paymentItemPermissions';
import { useSwedishEInvoiceCheck } from './useSwedishEInvoiceCheck';

type LabelKey =
  | 'missingPermissionsHeaderTitle'
  | 'missingApprovePermissionsText'
  | 'missingPermissionsAcceptButtonLabel'
  | 'missingPartialApprovePermissionsHeaderTitle'
  | 'missingPartialApprovePermissionsText'
  | 'missingPartialPermissionsCancelButtonLabel'
  | 'missingPartialPermissionsAcceptButtonLabel';

/** Opens the screen that approves payments or pays e-invoices, with those that the customer may. */
export const useApproveItems = () => {
  const { labels } = useLabelProvider<LabelKey>(SceneType.OUTBOX_PAYMENT);
  const { navigateRequest } = useAppNavigation();
  const dispatchError = useDispatchError();
  const keepPayable = useSwedishEInvoiceCheck();

  const keepApprovable = <Item extends PaymentItem>(
    items: readonly Item[],
    isAllowed: (item: Item) => boolean,
  ) =>
    keepAllowed(items, isAllowed, {
      none: {
        title: labels.missingPermissionsHeaderTitle,
        message: labels.missingApprovePermissionsText,
        accept: labels.missingPermissionsAcceptButtonLabel,
      },
      some: {
        title: labels.missingPartialApprovePermissionsHeaderTitle,
        message: labels.missingPartialApprovePermissionsText,
        cancel: labels.missingPartialPermissionsCancelButtonLabel,
        accept: labels.missingPartialPermissionsAcceptButtonLabel,
      },
    });

  const approvePayments = async (items: readonly PaymentItem[]) => {
    const payments = await keepApprovable(
      items,
      (item) => getPaymentItemPermissions(item).canApprove,
    );
    if (payments.length > 0) {
      navigateRequest(MutedSceneProcedures.outboxPaymentApproveScene({ payments }));
    }
  };

  const payEInvoices = async (items: readonly PaymentItem[]) => {
    const allowed = await keepApprovable(
      items.filter(isEInvoice),
      (item) => getPaymentItemPermissions(item).canEdit,
    );
    const swedish = allowed.filter(isEInvoiceSwedenPaymentItem);
    try {
      const eInvoices = swedish.length > 0 ? await keepPayable(swedish) : allowed;
      if (eInvoices.length > 0) {
        navigateRequest(MutedSceneProcedures.eInvoiceBulkApproveScene({ eInvoices }));
      }
    } catch (error) {
      dispatchError(error, NO_ACTION_ERROR_CONFIG);
    }
  };

  return { approvePayments, payEInvoices };
};
