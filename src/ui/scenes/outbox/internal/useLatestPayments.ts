import { useSelector } from 'react-redux';
import { queryClient } from '~/api/provider/queryClient';
import { useApi } from '~/api/provider/useApi';
import { getEInvoicesQueryOptions } from '~/api/queries/eInvoices/useEInvoices';
import { getPaymentItemsQueryOptions } from '~/api/queries/outbox/usePaymentItems';
import { readAnew } from '~/api/queries/readAnew';
import { EInvoiceStatus } from '~/api/types/eInvoices';
import type { PaymentItem } from '~/api/types/paymentItems';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { useGlobalActivity } from '~/core/globalActivity/useGlobalActivity';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { getEInvoice, getPaymentItemKey, isEInvoice } from '../shared/paymentItemKinds';

const ACTIVITY_ID = 'LATEST_PAYMENTS_ACTIVITY_ID';

const isOpen = (item: PaymentItem) =>
  !isEInvoice(item) || getEInvoice(item).status === EInvoiceStatus.UNPAID;

/**
 * Gives each listed payment as it is now, and nothing for one that no longer waits. The bank hears only
 * which ones are approved: the customer would sign another amount than the one that they see, or pay an
 * invoice twice.
 */
export const useLatestPayments = () => {
  const api = useApi();
  const agreements = useSelector(companySelectorSelector.selectedSelfServiceAgreements);
  const { startGlobalActivity, stopGlobalActivity } = useGlobalActivity();
  const dispatchError = useDispatchError();

  const readLists = async (items: readonly PaymentItem[]) => {
    const payments = queryClient.fetchQuery({
      ...getPaymentItemsQueryOptions(api, { agreements }),
      ...readAnew,
    });
    const eInvoices = items.some(isEInvoice)
      ? queryClient.fetchQuery({ ...getEInvoicesQueryOptions(api, { agreements }), ...readAnew })
      : [];
    return (await Promise.all([payments, eInvoices])).flat();
  };

  // A "finally" block would keep the compiler off: each row of the list would be drawn at each selection.
  return (items: readonly PaymentItem[]): Promise<readonly (PaymentItem | undefined)[]> => {
    void startGlobalActivity(ACTIVITY_ID, {
      backgroundColor: colorScheme.mutedColors.mute1.bg.color,
    });
    return readLists(items)
      .then((latest) =>
        items.map((item) => {
          const key = getPaymentItemKey(item);
          // Some banks tell of the same e-invoice in both lists.
          const found = latest.filter((each) => getPaymentItemKey(each) === key);
          return found.every(isOpen) ? found.at(-1) : undefined;
        }),
      )
      .catch((error) => {
        dispatchError(error, NO_ACTION_ERROR_CONFIG);
        return [];
      })
      .finally(() => void stopGlobalActivity(ACTIVITY_ID));
  };
};
