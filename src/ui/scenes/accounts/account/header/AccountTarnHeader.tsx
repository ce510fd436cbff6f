import type { SharedValue } from 'react-native-reanimated';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useAccountFormatterTarn } from '~/ui/views/accounts/useAccountFormatter';
import { AccountHeader } from '../../shared/account-header/AccountHeader';
import { AccountHeaderContent } from '../../shared/account-header/AccountHeaderContent';
import type { AccountViewProps } from '../AccountViewProps';
import { AccountFutureTransactionButton } from './AccountFutureTransactionButton';
import { AccountHeaderBulkSelectionContent } from './AccountHeaderBulkSelectionContent';

type Props = AccountViewProps & {
  /** The offset that the header follows. */
  animatedTranslateY: SharedValue<number>;
};

/** The account's name and balance, and the button for what lies ahead. */
export const AccountTarnHeader = ({
  account,
  activity,
  colorPairBrandVariation,
  layout: { headerHeight, headerHeightExtended },
  animatedTranslateY,
}: Props) => {
  const { labels } = useLabelProvider<'bulkTransactionHeader'>();
  const texts = useAccountFormatterTarn(account, false);
  const { data, search, bulkSelector } = activity;
  const { transactionBulkSelectorActive } = bulkSelector;
  const { active, activeSearchAnimatedValue } = search.searchInputProps;
  const headerProps = {
    animatedTranslateY,
    colorPairBrandVariation,
    headerHeight,
    headerHeightExtended,
  };
  return (
    <AccountHeader
      {...headerProps}
      activeSearch={active}
      activeSearchAnimatedValue={activeSearchAnimatedValue}
      transactionBulkSelectorActive={transactionBulkSelectorActive}
    >
      {activity.hasFutureToggle && (
        <AccountFutureTransactionButton
          animatedTranslateY={animatedTranslateY}
          colorPairBrandVariation={colorPairBrandVariation}
          headerHeight={headerHeight}
          isLoanAccount={activity.isLoanAccount}
          showFutureTransactions={data.showFuturePayments}
          showFutureSpinner={data.isLoadingFuturePayments}
          transactionBulkSelectorActive={transactionBulkSelectorActive}
          onPress={activity.toggleFuturePayments}
        />
      )}
      {transactionBulkSelectorActive ? (
        <AccountHeaderBulkSelectionContent
          {...headerProps}
          supertitle={labels.bulkTransactionHeader}
          title={account.accountName}
          amountFormatted={texts.primaryBalanceFormatted}
        />
      ) : (
        <AccountHeaderContent
          {...headerProps}
          supertitle={account.accountName}
          title={texts.primaryBalanceFormatted}
          subtitle={texts.secondaryBalanceFormatted}
          showSubtitle={texts.showSecondaryBalance}
          accountNumberFormatted={texts.accountAndClearingNumberFormatted}
        />
      )}
    </AccountHeader>
  );
};
