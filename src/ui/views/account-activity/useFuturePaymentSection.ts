import type { FuturePayment } from '~/api/types/futurePayments';
import { createLogger } from '~/base/createLogger';
import type { AccountListSection, FuturePaymentListItem } from './AccountListSection';
import { AccountTransactionType } from './AccountTransactionType';
import {
  createCombinedFuturePaymentItem,
  createFuturePaymentItem,
  getFuturePaymentDate,
} from './futurePaymentItems';
import { useItemFormatter } from './useItemFormatter';

const logger = createLogger('futurePayments');

export const useAccountFuturePaymentItemFormatter = () => useItemFormatter(createFuturePaymentItem);

/** For one payment of a future payment that stands for several. */
export const useAccountFutureCombinedPaymentItemFormatter = () =>
  useItemFormatter(createCombinedFuturePaymentItem);

export const useConvertFuturePaymentsToSection = (
  payments: readonly FuturePayment[],
): AccountListSection<FuturePaymentListItem> => {
  const formatItem = useAccountFuturePaymentItemFormatter();
  const dated = payments.filter(getFuturePaymentDate);
  if (dated.length < payments.length) {
    logger.warn('Future payments without any date are left out:', payments.length - dated.length);
  }
  return { type: AccountTransactionType.FUTURE, data: dated.map(formatItem) };
};
