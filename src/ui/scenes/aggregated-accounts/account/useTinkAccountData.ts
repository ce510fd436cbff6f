import { useInfiniteListTinkTransactions } from '~/api/queries/transactions/useInfiniteListTinkTransactions';
import type { TinkTransaction } from '~/api/types/tink';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import type {
  AccountListSection,
  TinkTransactionListItem,
} from '~/ui/views/account-activity/AccountListSection';
import { AccountTransactionType } from '~/ui/views/account-activity/AccountTransactionType';
import { formatOnce } from '~/ui/views/account-activity/formatOnce';
import { isIncoming } from '~/ui/views/account-activity/isIncoming';
import {
  formatSectionDate,
  groupTransactionByYearMonth,
  sortSectionEntriesByDate,
  sortTransactions,
} from '~/ui/views/account-activity/monthSections';
import { NUMBER_TRANSACTION_PER_PAGE } from '~/ui/views/account-activity/NUMBER_TRANSACTION_PER_PAGE';
import { useActivityFormats } from '~/ui/views/account-activity/useActivityFormats';
import { useNextPage } from '~/ui/views/account-activity/useNextPage';

const useTinkTransactionItemFormatter = () => {
  const { texts } = useActivityFormats();
  return formatOnce((transaction: TinkTransaction): TinkTransactionListItem => {
    const { transactionCombinedKey, transactionAmount, bookingDate } = transaction;
    const text = transaction.formattedDescription ?? '';
    return {
      type: AccountTransactionType.TINK,
      listItemKey: transactionCombinedKey,
      transactionCombinedKey,
      incoming: isIncoming(transactionAmount),
      ...texts(text, bookingDate, transactionAmount, AccountTransactionType.TINK),
    };
  });
};

/** A section for each month with transactions, the newest first. */
const useConvertTinkTransactionsToSectionList = (
  transactions: readonly TinkTransaction[],
): AccountListSection<TinkTransactionListItem>[] => {
  const { i18n } = useActivityFormats();
  const formatItem = useTinkTransactionItemFormatter();
  return Object.entries(groupTransactionByYearMonth(transactions))
    .toSorted(sortSectionEntriesByDate)
    .map(([month, ofMonth]) => ({
      type: AccountTransactionType.TINK,
      sectionTitle: formatSectionDate(month, i18n.getDateParts),
      data: ofMonth.toSorted(sortTransactions).map(formatItem),
      sectionDateSortkey: month,
    }));
};

/** What has happened on an account at another bank. */
export const useTinkAccountData = (accountCombinedKey: string) => {
  const query = useInfiniteListTinkTransactions({
    id: accountCombinedKey,
    limit: NUMBER_TRANSACTION_PER_PAGE,
  });
  // An outage must not pass for an account on which nothing has happened.
  useErrorHandler(query.data ? undefined : query.error, NO_ACTION_ERROR_CONFIG);
  const tinkTransactions = query.data?.pages.flatMap(({ transactions }) => transactions) ?? [];
  return {
    tinkTransactions,
    accountListSections: useConvertTinkTransactionsToSectionList(tinkTransactions),
    fetchNextPage: useNextPage(query),
    isLoadingTransactions: query.isLoading,
    isFetchingNextPage: query.isFetchingNextPage,
  };
};
