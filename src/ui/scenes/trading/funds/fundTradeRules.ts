import {
  type TradeFundsPayload,
  TradeFundsType,
  type TradeInformation,
  type TradeInformationPermission,
} from '~/api/types/custody';
import { assertExists } from '~/base/assertExists';
import { withoutBinaryDust } from '../internal/withoutBinaryDust';
import type { TradedFund } from '../shared/FundTradeMode';

/** The custody accounts through which each fund can be traded, by the fund's key. */
export type SecurityTradeInfo = Readonly<Record<string, readonly TradeInformation[]>>;

/** What the customer has chosen so far. */
export type FundTradeValues = {
  readonly custodyAccountCombinedKey?: string;
  /** Whether a bank account pays, or the custody account with its own money. */
  readonly transferFromBankAccount?: boolean;
  readonly accountCombinedKey?: string;
  /** In money, by the funds' keys. */
  readonly amounts: Readonly<Record<string, number>>;
};

/** An account that doesn't hold a fund can't sell it. */
export const filterTradeInformationWithNoFundQuantity = (entries: readonly TradeInformation[]) =>
  entries.filter(({ quantity }) => quantity && quantity.integerValue > 0);

/** The custody accounts through which all funds can be traded, as the first fund's entries. */
export const getCommonCustodies = (
  securityTradeInfo: SecurityTradeInfo,
): readonly TradeInformation[] => {
  const [first = [], ...others] = Object.values(securityTradeInfo);
  return first.filter(
    ({ custodyAccountCombinedKey }, index) =>
      first.findIndex((entry) => entry.custodyAccountCombinedKey === custodyAccountCombinedKey) ===
        index &&
      others.every((entries) =>
        entries.some((entry) => entry.custodyAccountCombinedKey === custodyAccountCombinedKey),
      ),
  );
};

export const canTradeAllSecuritiesFromCustody = (
  custody: string,
  securityTradeInfo: SecurityTradeInfo,
  permission: TradeInformationPermission,
) => {
  const funds = Object.values(securityTradeInfo);
  return (
    funds.length > 0 &&
    funds.every((entries) =>
      entries.some(
        ({ custodyAccountCombinedKey, permissions }) =>
          custodyAccountCombinedKey === custody && permissions?.includes(permission),
      ),
    )
  );
};

/** What a custody account holds of a fund. */
export const getHolding = (
  securityTradeInfo: SecurityTradeInfo,
  { securityCombinedKey }: TradedFund,
  custody?: string,
) =>
  securityTradeInfo[securityCombinedKey]?.find(
    ({ custodyAccountCombinedKey }) => custodyAccountCombinedKey === custody,
  );

export const getHeldValue = (holding?: TradeInformation) =>
  holding?.marketValue?.amount?.decimalValue ?? 0;

/** A sale begins with all that the chosen custody account holds. */
export const getFullAmounts = (
  securities: readonly TradedFund[],
  securityTradeInfo: SecurityTradeInfo,
  custody?: string,
) =>
  Object.fromEntries(
    securities.map((fund) => [
      fund.securityCombinedKey,
      getHeldValue(getHolding(securityTradeInfo, fund, custody)),
    ]),
  );

const sum = (amounts: readonly number[]) =>
  withoutBinaryDust(amounts.reduce((total, amount) => total + amount, 0));

export type FundAmount = { readonly amount: number; readonly currencyCode: string };

/** Money of different currencies has no common total. */
export const sumByCurrency = (amounts: readonly FundAmount[]): readonly FundAmount[] =>
  [...new Set(amounts.map(({ currencyCode }) => currencyCode))].map((currencyCode) => ({
    amount: sum(
      amounts.filter((entry) => entry.currencyCode === currencyCode).map(({ amount }) => amount),
    ),
    currencyCode,
  }));

/** Never more than the share: what is cut off stays in the account. Of all, nothing is cut off. */
export const getShareOfValue = (percentage: number, value: number) =>
  percentage === 100
    ? value
    : Math.floor(withoutBinaryDust((percentage / 100) * value * 100)) / 100;

export const getPercentage = (amount: number, value: number) =>
  value === 0 ? 0 : (amount / value) * 100;

export const createBuyPayload = (
  {
    custodyAccountCombinedKey,
    transferFromBankAccount,
    accountCombinedKey,
    amounts,
  }: FundTradeValues,
  securities: readonly TradedFund[],
): TradeFundsPayload => ({
  tradeType: TradeFundsType.BUY,
  custodyAccountCombinedKey: assertExists(custodyAccountCombinedKey),
  transferFromBankAccount,
  ...(accountCombinedKey && { accountCombinedKey }),
  tradeOrders: securities.map(({ securityCombinedKey }) => ({
    securityCombinedKey,
    amount: amounts[securityCombinedKey] ?? 0,
  })),
  totalAmount: sum(Object.values(amounts)),
});

const getSoldQuantity = (fund: TradedFund, amount: number, holding?: TradeInformation) => {
  const price = assertExists(
    fund.price?.amount?.decimalValue || undefined,
    'No price on security. Price needs to exist in order to sell',
  );
  const value = holding?.marketValue;
  const heldQuantity = holding?.quantity?.decimalValue;
  if (heldQuantity && amount > 0 && amount === value?.amount?.decimalValue) {
    // Whoever sells all keeps no rest, whatever has been rounded on the way.
    return heldQuantity;
  }
  // The amount is money of the holding's currency, and says nothing beside a price in another one.
  return value && value.currencyCode !== fund.price?.currencyCode
    ? ((heldQuantity ?? 0) * amount) / (value.amount?.decimalValue || 1)
    : // The price may have fallen since the bank worked out the holding's value.
      Math.min(amount / price, heldQuantity ?? Number.POSITIVE_INFINITY);
};

export const createSellPayload = (
  { custodyAccountCombinedKey, amounts }: FundTradeValues,
  securities: readonly TradedFund[],
  securityTradeInfo: SecurityTradeInfo,
): TradeFundsPayload => ({
  tradeType: TradeFundsType.SELL,
  custodyAccountCombinedKey: assertExists(custodyAccountCombinedKey),
  tradeOrders: securities.map((fund) => ({
    quantity: getSoldQuantity(
      fund,
      amounts[fund.securityCombinedKey] ?? 0,
      getHolding(securityTradeInfo, fund, custodyAccountCombinedKey),
    ),
    securityCombinedKey: fund.securityCombinedKey,
  })),
});
