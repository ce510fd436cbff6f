import { isEInvoiceSwedenPaymentItem } from '~/api/guards/paymentItemGuards';
import type { PaymentItem } from '~/api/types/paymentItems';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { isEInvoice } from './paymentItemKinds';
import { getPaymentItemPermissions } from './paymentItemPermissions';
import { useKeepApprovable } from './useKeepApprovable';
import { useSwedishEInvoiceCheck } from './useSwedishEInvoiceCheck';

/** Opens the screen that approves payments or pays e-invoices, with those that the customer may. */
export const useApproveItems = () => {
  const { navigateRequest } = useAppNavigation();
  const dispatchError = useDispatchError();
  const keepPayable = useSwedishEInvoiceCheck();

  const keepApprovable = useKeepApprovable();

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
