/*
 * Gives the option box its texts, with one component for each kind of account because each kind
 * has its own formatting hook. Both pass the hook's result through the same picker and wrap the
 * caller's `onPress` so that it receives the account.
 */
import type { TarnAccount } from '~/api/types/accounts';
import type { TinkAccount } from '~/api/types/tink';
import { AccountOptionBox, type AccountOptionBoxProps } from './AccountOptionBox';
import {
  type FormattedAccount,
  useAccountFormatterTarn,
  useAccountFormatterTink,
} from './useAccountFormatter';

type FilledProps =
  | 'accountName'
  | 'accountNumber'
  | 'primaryBalance'
  | 'secondaryBalance'
  | 'showSecondaryBalance'
  | 'onPress';

type Props<Account> = Omit<AccountOptionBoxProps, FilledProps> & {
  account: Account;
  primaryBalanceWithCurrencyCode: boolean;
  /**
   * Replaces the box's own `onPress`, which is called without arguments.
   */
  onPress: (account: Account) => unknown;
};

/**
 * Picks fields by name, so the parts of the result that the box doesn't take, such as
 * `formatCurrency`, stay out of its props.
 */
const getTexts = (formatted: FormattedAccount) => ({
  accountNumber: formatted.accountAndClearingNumberFormatted,
  primaryBalance: formatted.primaryBalanceFormatted,
  secondaryBalance: formatted.secondaryBalanceFormatted,
  showSecondaryBalance: formatted.showSecondaryBalance,
});

export const AccountOptionTarn = ({
  account,
  primaryBalanceWithCurrencyCode,
  onPress,
  ...boxProps
}: Props<TarnAccount>) => (
  <AccountOptionBox
    accountName={account.accountName}
    {...getTexts(useAccountFormatterTarn(account, primaryBalanceWithCurrencyCode))}
    onPress={() => onPress(account)}
    {...boxProps}
  />
);

export const AccountOptionTink = ({
  account,
  primaryBalanceWithCurrencyCode,
  onPress,
  ...boxProps
}: Props<TinkAccount>) => (
  <AccountOptionBox
    accountName={account.accountName}
    {...getTexts(useAccountFormatterTink(account, primaryBalanceWithCurrencyCode))}
    onPress={() => onPress(account)}
    {...boxProps}
  />
);
