import type { PaymentItem } from '~/api/types/paymentItems';
import { isDefined } from '~/base/helpers/values';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { isEInvoice } from '../shared/paymentItemKinds';
import {
  getPaymentItemPermissions,
  type PaymentItemPermissions,
} from '../shared/paymentItemPermissions';
import type { useSelection } from '../shared/useSelection';
import { useKeepApprovable } from './useKeepApprovable';
import { useLatestPayments } from './useLatestPayments';
import { useSwedishEInvoiceCheck } from './useSwedishEInvoiceCheck';

type Selection = Pick<ReturnType<typeof useSelection<PaymentItem>>, 'select' | 'clear'>;

/** Opens the screen that approves payments or pays e-invoices, with those that the customer may. */
export const useApproveItems = () => {
  const { navigateRequest } = useAppNavigation();
  const keepPayable = useSwedishEInvoiceCheck();
  const keepApprovable = useKeepApprovable();
  const getLatest = useLatestPayments();

  /** The customer is also told when some no longer wait. */
  const keepLatest = async (
    items: readonly PaymentItem[],
    permission: keyof PaymentItemPermissions,
  ) => {
    const latest = await getLatest(items);
    if (latest.length === 0) {
      return [];
    }
    const allowed = await keepApprovable(
      latest,
      (item) => item !== undefined && getPaymentItemPermissions(item)[permission],
    );
    return allowed.filter(isDefined);
  };

  /** A given selection follows what is approved, and is empty when the bank has answered. */
  const approvePayments = async (items: readonly PaymentItem[], selection?: Selection) => {
    const payments = await keepLatest(items, 'canApprove');
    if (payments.length > 0) {
      selection?.select(payments);
      navigateRequest(
        MutedSceneProcedures.outboxPaymentApproveScene({ payments, onSettled: selection?.clear }),
      );
    }
  };

  /** The given selection follows what is paid, and keeps what the bank has refused. */
  const payEInvoices = async (items: readonly PaymentItem[], selection: Selection) => {
    const allowed = await keepLatest(items, 'canEdit');
    const eInvoices = await keepPayable(allowed.filter(isEInvoice));
    if (eInvoices.length > 0) {
      selection.select(eInvoices);
      navigateRequest(
        MutedSceneProcedures.eInvoiceBulkApproveScene({ eInvoices, onTaken: selection.select }),
      );
    }
  };

  return { approvePayments, payEInvoices };
};
