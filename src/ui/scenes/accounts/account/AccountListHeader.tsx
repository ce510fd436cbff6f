import { useSelector } from 'react-redux';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { localeSelector } from '~/content/locale/localeReducer';
import { getFallbackErrorLabels } from '~/core/errors/fallbackErrorLabels';
import { AccountViewListScrollHeader } from '~/ui/views/account-activity/AccountViewListScrollHeader';
import { ACCOUNT_VIEW_LIST_SCROLL_EMPTY_LIST_HEIGHT } from '~/ui/views/account-activity/accountViewMeasures';
import type { AccountViewProps } from './AccountViewProps';

type Props = Pick<AccountViewProps, 'activity' | 'layout'>;

/** Stands above the rows, and says so when there are none. */
export const AccountListHeader = ({ activity: { data, search }, layout }: Props) => {
  const { labels } = useLabelProvider<'noFuturePaymentsText' | 'noTransactionsText'>();
  const { genericErrorMessage } = getFallbackErrorLabels(useSelector(localeSelector.locale));
  const { showFuturePayments, hasFuturePaymentItems, isLoadingTransactions, hasTransactions } =
    data;
  if (showFuturePayments) {
    return (
      <AccountViewListScrollHeader
        noTransactionsTextLabel={labels.noFuturePaymentsText}
        showFuturePayments
        hasFuturePaymentItems={hasFuturePaymentItems}
        height={layout.listScrollHeaderTopHeight}
      />
    );
  }
  const isSearching = search.searchInputProps.active;
  const hasItems =
    isLoadingTransactions ||
    hasTransactions ||
    (!isSearching && data.allTransactionReservations.length > 0);
  if (isSearching && hasItems) {
    return null;
  }
  return (
    <AccountViewListScrollHeader
      noTransactionsTextLabel={
        data.areTransactionsMissing ? genericErrorMessage : labels.noTransactionsText
      }
      showFuturePayments={false}
      hasFuturePaymentItems={hasItems}
      height={
        hasItems ? layout.listScrollHeaderTopHeight : ACCOUNT_VIEW_LIST_SCROLL_EMPTY_LIST_HEIGHT
      }
    />
  );
};
