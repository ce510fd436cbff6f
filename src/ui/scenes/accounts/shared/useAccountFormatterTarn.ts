import type { TarnAccount } from '~/api/types/accounts';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';

export const showSecondaryBalance = ({
  accountBalance: { balance, balanceDisposable },
}: Pick<TarnAccount, 'accountBalance'>) => balance.decimalValue !== balanceDisposable.decimalValue;

/** The texts with which an account is shown in lists. */
export const useAccountFormatterTarn = (
  account: TarnAccount,
  primaryBalanceWithCurrencyCode: boolean,
) => {
  const intl = useIntl();
  const { generalLabels } = useLabelProvider();
  const { balance, currencyCode } = account.accountBalance;
  const primaryBalance = intl.getPrimaryBalance(account);
  const secondaryBalance = intl.getSecondaryBalance(account);
  const primaryText = intl.formatCurrency(primaryBalance, currencyCode);
  // The label goes with the balance: for loans the order of the two differs.
  const secondaryLabel =
    secondaryBalance === balance
      ? generalLabels.balanceLabel
      : generalLabels.balanceDisposableLabel;
  return {
    primaryBalanceFormatted: primaryBalanceWithCurrencyCode
      ? `${primaryText} ${currencyCode}`
      : primaryText,
    secondaryBalanceFormatted: `${secondaryLabel} ${intl.formatCurrency(secondaryBalance, currencyCode)}`,
    showSecondaryBalance: showSecondaryBalance(account),
    accountAndClearingNumberFormatted: intl.formatAccountAndClearingNumber(
      account.accountNumber,
      account.accountClearingNumber,
    ),
  };
};
