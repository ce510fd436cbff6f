import type { DateValue } from '~/base/helpers/dates';
import { isDefined } from '~/base/helpers/values';
import type { Amount, CurrencyFormatOptions } from '~/content/formatting/formatCurrency';
import { useIntl } from '~/content/formatting/useIntl';

/** The formats of the current locale; without something to format they give nothing. */
export const useSafelyFormatting = () => {
  const intl = useIntl();
  return {
    safelyFormatAccountAndClearingNumber: (
      accountNumber?: string,
      clearingNumber?: string,
      shortForm?: boolean,
    ) =>
      accountNumber && clearingNumber
        ? intl.formatAccountAndClearingNumber(accountNumber, clearingNumber, shortForm)
        : undefined,
    safelyFormatAccountNumber: (accountNumber?: string, shortForm?: boolean) =>
      accountNumber ? intl.formatAccountNumber(accountNumber, shortForm) : undefined,
    safelyFormatCurrency: (
      amount?: Amount,
      currencyCode?: string,
      options?: CurrencyFormatOptions,
    ) =>
      isDefined(amount) && isDefined(currencyCode)
        ? intl.formatCurrency(amount, currencyCode, options)
        : undefined,
    safelyFormatLongDate: (date?: DateValue) => (date ? intl.formatLongDate(date) : undefined),
  };
};
