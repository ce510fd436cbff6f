import type { SecurityTransactionDetails } from '~/api/types/custody';
import type { AmountWithCurrency } from '~/api/types/money';
import { formatWithCurrencyCode } from '~/content/formatting/formatCurrency';
import { formatMoney } from '~/content/formatting/formatMoney';
import type { I18n } from '~/content/formatting/i18n';
import { getLabelMapping, type LabelMapping } from '~/content/labels/getLabelMapping';

type TextKey =
  | 'orderNumber'
  | 'fees'
  | 'tradeType'
  | 'orderType'
  | 'price'
  | 'totalPrice'
  | 'quantity'
  | 'custody'
  | 'tradeDate'
  | 'settlementDate'
  | 'brokerage';

export type SecurityTransactionDetailsLabels = Readonly<Record<TextKey, string>> & {
  readonly tradeTypes?: readonly LabelMapping[];
};

/** What the bank knows of a transaction, row by row; what it doesn't know has no row. */
export const createSecurityTransactionDetailsInformation = (
  transaction: SecurityTransactionDetails,
  { formatCurrency, formatNumber, formatShortDate }: I18n,
  labels: SecurityTransactionDetailsLabels,
) => {
  /** Fees have as many decimals as the bank says. */
  const formatFee = (money?: AmountWithCurrency) => {
    if (!money?.amount) {
      return undefined;
    }
    const { showCurrencyDisplay, intl } = formatWithCurrencyCode(money.currencyCode);
    return formatCurrency(money.amount, money.currencyCode, {
      showCurrencyDisplay,
      intl: { ...intl, minimumFractionDigits: money.amount.noOfDecimals },
    });
  };
  const { quantity, tradeType, tradeDate, settlementDate } = transaction;
  const rows: readonly (readonly [key: TextKey, detail: string | undefined])[] = [
    ['orderNumber', transaction.orderNumber],
    ['fees', formatFee(transaction.fees)],
    ['tradeType', tradeType && getLabelMapping(labels.tradeTypes, tradeType)],
    ['orderType', transaction.orderType],
    ['price', formatMoney({ formatCurrency }, transaction.price)],
    ['totalPrice', formatMoney({ formatCurrency }, transaction.totalPrice)],
    [
      'quantity',
      quantity &&
        formatNumber({
          value: quantity.decimalValue,
          formatOptions: { minimumFractionDigits: quantity.noOfDecimals },
        }),
    ],
    ['custody', transaction.custodyAccount],
    ['tradeDate', tradeDate && formatShortDate(tradeDate)],
    ['settlementDate', settlementDate && formatShortDate(settlementDate)],
    ['brokerage', formatFee(transaction.brokerage)],
  ];
  return rows.flatMap(([key, detail]) => (detail ? [{ term: labels[key], detail }] : []));
};
