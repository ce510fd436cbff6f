/*
 * Turns an account's balances and numbers into texts, with one hook for each kind of account and
 * one result type for both. For a Tarn account `intl` chooses which balance comes first and which
 * second; a Tink account yields no second text. Amounts are formatted without their code, which is
 * added afterwards where it is wanted.
 */
import type { TarnAccount } from '~/api/types/accounts';
import type { TinkAccount } from '~/api/types/tink';
import type { Amount } from '~/content/formatting/formatCurrency';
import { useIntl } from '~/content/formatting/useIntl';
import { useSafelyFormatting } from '~/content/formatting/useSafelyFormatting';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { showSecondaryBalance } from './accountBalances';

/** Balances that the bank can't tell are empty. */
export type FormattedAccount = {
  /**
   * Bound to the account's own currency; an amount that yields no text becomes an empty string.
   */
  formatCurrency: (amount?: Amount) => string;
  primaryBalanceDecimal?: number;
  primaryBalanceFormatted: string;
  /** With its currency, which those who listen can't see in a list's heading. */
  primaryBalanceSpoken: string;
  /** With its label, if the bank has one. */
  secondaryBalanceFormatted?: string;
  /**
   * Rests on the decimal values of the two balances, so two that are both missing count as equal.
   */
  showSecondaryBalance: boolean;
  accountNumberFormatted: string;
  accountAndClearingNumberFormatted: string;
};

/**
 * "50,00" with EUR becomes "50,00 EUR" if the code is to be shown. An empty balance stays empty,
 * so a code never stands alone.
 */
const withCode = (balance: string, currencyCode: string | undefined, isCodeShown: boolean) =>
  balance && isCodeShown ? `${balance} ${currencyCode}` : balance;

export const useAccountFormatterTarn = (
  account: TarnAccount,
  primaryBalanceWithCurrencyCode: boolean,
): FormattedAccount => {
  const intl = useIntl();
  const { safelyFormatCurrency } = useSafelyFormatting();
  const { generalLabels } = useLabelProvider();
  // Without an `accountBalance` both are undefined, and the hook goes on to give empty texts.
  const { balanceDisposable, currencyCode } = account.accountBalance ?? {};
  const formatCurrency = (amount?: Amount) => safelyFormatCurrency(amount, currencyCode) ?? '';

  const primaryBalance = intl.getPrimaryBalance(account);
  // Must be the account's own balance object and not a copy, because the label is chosen by
  // identity with `balanceDisposable`.
  const secondaryBalance = intl.getSecondaryBalance(account);
  // Doesn't go through `formatCurrency`, so a missing balance stays undefined instead of becoming
  // an empty string.
  const secondaryText = safelyFormatCurrency(secondaryBalance, currencyCode);
  // Which balance comes second depends on the country and, for loans, on the account.
  const secondaryLabel =
    secondaryBalance === balanceDisposable
      ? generalLabels.balanceDisposableLabel
      : generalLabels.balanceLabel;

  // The label and amount are joined after empty parts are dropped: "To spend" and "50,00" give "To
  // spend 50,00", and without a label just "50,00".
  return {
    formatCurrency,
    primaryBalanceDecimal: primaryBalance?.decimalValue,
    primaryBalanceSpoken: withCode(formatCurrency(primaryBalance), currencyCode, true),
    primaryBalanceFormatted: withCode(
      formatCurrency(primaryBalance),
      currencyCode,
      primaryBalanceWithCurrencyCode,
    ),
    secondaryBalanceFormatted:
      secondaryText && [secondaryLabel, secondaryText].filter(Boolean).join(' '),
    showSecondaryBalance: showSecondaryBalance(account),
    accountNumberFormatted: intl.formatAccountNumber(account.accountNumber),
    accountAndClearingNumberFormatted: intl.formatAccountAndClearingNumber(
      account.accountNumber,
      account.accountClearingNumber,
    ),
  };
};

/** Other banks give one balance, and numbers of a form of their own. */
export const useAccountFormatterTink = (
  account: TinkAccount,
  primaryBalanceWithCurrencyCode: boolean,
): FormattedAccount => {
  const intl = useIntl();
  const { safelyFormatCurrency } = useSafelyFormatting();
  // There is no fallback here, so a Tink account must come with an `accountBalance`.
  const { balance, currencyCode } = account.accountBalance;
  const formatCurrency = (amount?: Amount) => safelyFormatCurrency(amount, currencyCode) ?? '';
  return {
    formatCurrency,
    primaryBalanceDecimal: balance?.decimalValue,
    primaryBalanceSpoken: withCode(formatCurrency(account.balance), currencyCode, true),
    primaryBalanceFormatted: withCode(
      formatCurrency(account.balance),
      currencyCode,
      primaryBalanceWithCurrencyCode,
    ),
    showSecondaryBalance: showSecondaryBalance(account),
    accountNumberFormatted: intl.formatAccountNumber(account.accountNumber),
    accountAndClearingNumberFormatted: account.accountNumber,
  };
};
