import { Country } from '~/api/types/Country';
import { type SecurityOrderDetails, SecurityTradeType } from '~/api/types/custody';
import type { AmountWithCurrency } from '~/api/types/money';
import { SecurityType } from '~/api/types/securities';
import { formatCompleteAccount } from '~/content/formatting/formatCompleteAccount';
import { formatWithCurrencyCode } from '~/content/formatting/formatCurrency';
import type { I18n } from '~/content/formatting/i18n';
import { getLabelMapping, type LabelMapping } from '~/content/labels/getLabelMapping';
import { formatPriceWithCode } from '../internal/formatPriceWithCode';

type TextKey =
  | 'experationDate'
  | 'orderNumber'
  | 'account'
  | 'custodyAccount'
  | 'tradeOrderType'
  | 'tradeType'
  | 'quantity'
  | 'tradeAmount'
  | 'status'
  | 'limitPrice'
  | 'isin'
  | 'currency'
  | 'latestPrice'
  | 'securityType';
type MappingKey = 'tradeOrderTypes' | 'tradeTypes' | 'statuses' | 'securityTypes';

export type SecurityOrderDetailsLabels = Readonly<Record<TextKey, string>> & {
  readonly [Key in MappingKey]?: readonly LabelMapping[];
};

/** Swedish funds are bought for an amount and sold by the piece: the other figure says nothing. */
const getHiddenKey = ({ securityType, tradeType }: SecurityOrderDetails, country: Country) => {
  if (securityType !== SecurityType.FUND || country !== Country.SE) {
    return undefined;
  }
  const hiddenKeys: Partial<Record<string, TextKey>> = {
    [SecurityTradeType.BUY]: 'quantity',
    [SecurityTradeType.SELL]: 'tradeAmount',
  };
  return hiddenKeys[tradeType];
};

/** What the bank knows of an order, row by row; what it doesn't know has no row. */
export const createSecurityOrderDetailsInformation = (
  order: SecurityOrderDetails,
  intl: I18n,
  labels: SecurityOrderDetailsLabels,
) => {
  const mapCode = (key: MappingKey, code?: string) =>
    code ? getLabelMapping(labels[key], code) : undefined;
  const formatMoney = (money?: AmountWithCurrency, format = formatWithCurrencyCode) =>
    money && intl.formatCurrency(money.amount, money.currencyCode, format(money.currencyCode));
  const { account, quantity } = order;
  const rows: readonly (readonly [key: TextKey, detail: string | undefined])[] = [
    ['experationDate', order.expirationDate && intl.formatShortDate(order.expirationDate)],
    ['orderNumber', order.orderNumber],
    ['account', formatCompleteAccount(intl, account)],
    ['custodyAccount', order.custodyAccount],
    ['tradeOrderType', mapCode('tradeOrderTypes', order.tradeOrderType)],
    ['tradeType', mapCode('tradeTypes', order.tradeType)],
    [
      'quantity',
      quantity?.decimalValue
        ? intl.formatNumber({
            value: quantity.decimalValue,
            formatOptions: { minimumFractionDigits: quantity.noOfDecimals },
          })
        : undefined,
    ],
    ['tradeAmount', formatMoney(order.tradeAmount)],
    ['status', mapCode('statuses', order.status)],
    ['limitPrice', formatMoney(order.limitPrice, formatPriceWithCode)],
    ['isin', order.isin],
    ['currency', order.currency],
    ['latestPrice', formatMoney(order.latestPrice, formatPriceWithCode)],
    ['securityType', mapCode('securityTypes', order.securityType)],
  ];
  const hiddenKey = getHiddenKey(order, intl.country);
  return rows.flatMap(([key, detail]) =>
    detail && key !== hiddenKey ? [{ term: labels[key], detail }] : [],
  );
};
