import { isDefined } from '~/base/helpers/values';
import type { Amount } from './formatCurrency';
import type { I18n } from './i18n';

type Money = { readonly amount?: Amount; readonly currencyCode?: string };

/** With the code of its currency. Banks and lenders leave out what there isn't: it gives no text. */
export const formatMoney = (
  { formatCurrency }: Pick<I18n, 'formatCurrency'>,
  money: Money | undefined,
) =>
  isDefined(money?.amount) && money.currencyCode
    ? formatCurrency(money.amount, money.currencyCode, { showCurrencyDisplay: true })
    : '';
