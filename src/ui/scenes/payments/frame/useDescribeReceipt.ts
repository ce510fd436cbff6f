import type { DateValue } from '~/base/helpers/dates';
import { isDefined } from '~/base/helpers/values';
import {
  formatWithCurrencySymbol,
  formatWithTypedDecimals,
} from '~/content/formatting/formatCurrency';
import { useIntl } from '~/content/formatting/useIntl';
import { useLookupTarnAccountSync } from '~/core/accountHolders/useLookupTarnAccount';
import type { ReceiptCardContent } from '~/ui/components/receipt/Receipt';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';

type Payment = {
  /** Who receives the money. */
  title: string;
  amount: number;
  currencyCode: string;
  accountFrom?: string;
  /** The name of the account says enough. */
  isNumberHidden?: boolean;
  transferDate?: DateValue;
};

/**
 * The receipt that the app writes itself. It asks nobody: a payment that is signed must not look as if
 * it had failed because an account can't be found.
 */
export const useDescribeReceipt = () => {
  const labels = usePaymentLabels();
  const { formatCurrency, formatLongDate, formatAccountAndClearingNumber } = useIntl();
  const findAccount = useLookupTarnAccountSync();

  return ({
    title,
    amount,
    currencyCode,
    accountFrom,
    isNumberHidden = false,
    transferDate,
  }: Payment): ReceiptCardContent => {
    const account = accountFrom ? findAccount(accountFrom) : undefined;
    const accountNumber =
      account &&
      formatAccountAndClearingNumber(account.accountNumber, account.accountClearingNumber);
    return {
      title,
      subtitle: formatCurrency(
        amount,
        currencyCode,
        formatWithTypedDecimals(amount, formatWithCurrencySymbol(currencyCode)),
      ),
      details: [
        {
          term: labels.receiptFromAccountText,
          detail: [account?.accountName, isNumberHidden ? undefined : accountNumber].filter(
            isDefined,
          ),
          hideDescriptionWhenEmpty: true,
        },
        {
          term: labels.receiptDateText,
          detail: [transferDate ? formatLongDate(transferDate) : ''],
        },
      ],
    };
  };
};
