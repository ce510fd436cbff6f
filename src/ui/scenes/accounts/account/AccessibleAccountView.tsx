import { StyleSheet, View } from 'react-native';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { AccountActivityList } from '~/ui/views/account-activity/AccountActivityList';
import { AccountViewListItemSeparator } from '~/ui/views/account-activity/AccountViewListItemSeparator';
import { AccountViewListScrollFooter } from '~/ui/views/account-activity/AccountViewListScrollHeader';
import { useAccountFormatterTarn } from '~/ui/views/accounts/useAccountFormatter';
import { AccountListHeader } from './AccountListHeader';
import type { AccountViewProps } from './AccountViewProps';
import { AccessibilityAccountHeaderContent } from './header/AccessibilityAccountHeaderContent';

/** The account's screen for customers who listen to it: flat, and without what needs gestures. */
export const AccessibleAccountView = ({
  account,
  activity,
  colorPairBrandVariation,
  layout,
  renderItem,
}: AccountViewProps) => {
  const { labels } = useLabelProvider<
    'accessibilityLabelAccountNumber' | 'accessibilityLabelAvailableBalance'
  >();
  const { formatCurrency, accountAndClearingNumberFormatted } = useAccountFormatterTarn(
    account,
    false,
  );
  const { data } = activity;
  return (
    <View style={[styles.screen, { paddingBottom: layout.scenePaddingBottom }]}>
      <AccessibilityAccountHeaderContent
        colorPairBrandVariation={colorPairBrandVariation}
        headerHeightExtended={layout.headerHeightExtended}
        supertitle={account.accountName}
        // Countries differ in which balance comes first, but this one is called the available one.
        title={formatCurrency(account.accountBalance?.balanceDisposable)}
        accountNumberFormatted={accountAndClearingNumberFormatted}
        accessibilityLabelAccountNumber={labels.accessibilityLabelAccountNumber}
        accessibilityLabelAvailableBalance={labels.accessibilityLabelAvailableBalance}
        futurePaymentsActive={activity.isFuturePaymentsEnabled && !data.isFuturePaymentsMissing}
        toggleShowingFuturePayments={activity.toggleFuturePayments}
      />
      <AccountActivityList
        accountListSections={data.accountListSections}
        hasSectionHeaders={!activity.isLoanAccount}
        separator={AccountViewListItemSeparator}
        renderItem={renderItem}
        onEndReached={data.fetchNextPage}
        ListHeaderComponent={<AccountListHeader activity={activity} layout={layout} />}
        ListFooterComponent={<AccountViewListScrollFooter isFetching={data.isFetchingNextPage} />}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colorScheme.staticColors.white.color },
});
