/*
 * Joins formatting to drawing: the formatter works out the account's texts, and the render
 * function maps them to the props of the row's view. The name comes straight from the account, and
 * the remaining props pass through unchanged.
 */
import type { TarnAccount } from '~/api/types/accounts';
import type { TinkAccount } from '~/api/types/tink';
import { AccountFormatter } from './AccountFormatter';
import { AccountListItemView, type AccountListItemViewProps } from './AccountListItemView';

/**
 * These are filled in here and barred from callers, because `viewProps` is spread last and would
 * override them.
 */
type FormattedProps =
  | 'accountName'
  | 'accountNumber'
  | 'primaryBalance'
  | 'spokenBalance'
  | 'secondaryBalance'
  | 'showSecondaryBalance';

type Props = Omit<AccountListItemViewProps, FormattedProps> & {
  account: TarnAccount | TinkAccount;
  /**
   * Touches just the drawn balance.
   */
  primaryBalanceWithCurrencyCode: boolean;
};

/** The row of an account, at this bank or another, in all lists of accounts. */
export const AccountListItem = ({
  account,
  primaryBalanceWithCurrencyCode,
  ...viewProps
}: Props) => (
  <AccountFormatter
    account={account}
    primaryBalanceWithCurrencyCode={primaryBalanceWithCurrencyCode}
  >
    {(formatted) => (
      <AccountListItemView
        accountName={account.accountName}
        accountNumber={formatted.accountAndClearingNumberFormatted}
        primaryBalance={formatted.primaryBalanceFormatted}
        spokenBalance={formatted.primaryBalanceSpoken}
        secondaryBalance={formatted.secondaryBalanceFormatted}
        showSecondaryBalance={formatted.showSecondaryBalance}
        {...viewProps}
      />
    )}
  </AccountFormatter>
);
