import type { AmountWithCurrency } from '~/api/types/money';
import type { I18n } from '~/content/formatting/i18n';

/** With its currency. Lenders leave out amounts that a loan doesn't have: these give no text. */
export const formatMoney = (
  { formatCurrency }: Pick<I18n, 'formatCurrency'>,
  money: Partial<AmountWithCurrency> | null | undefined,
) =>
  money?.amount && money.currencyCode
    ? formatCurrency(money.amount, money.currencyCode, { showCurrencyDisplay: true })
    : '';
