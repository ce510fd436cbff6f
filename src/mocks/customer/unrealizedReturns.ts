import { TradeOrderType } from '~/api/types/custody';
import { assertExists } from '~/base/assertExists';
import { amount } from '~/mocks/stubs/kit/amounts';
import { type DemoCustody, listCustodies } from './custodies';
import { getDemoCustomer } from './getDemoCustomer';
import { getLatestPrices, getRateOf, getSecurity, toPercentage } from './securities';
import { listOrders } from './tradeOrders';

// A report of the bank's investment system, which names its columns as that system does.

const NUMBER = 'Number';
const TEXT = 'Text';

const columns = [
  ['PortfolioNo', 'Deposit number', TEXT],
  ['PortfolioName', 'Deposit name', TEXT],
  ['DiverseFirstBuyDate', 'Purchase date', TEXT],
  ['InstrumentNameAndSecurityId', 'Security', TEXT],
  ['EopHolding', 'Quantity', NUMBER],
  ['EopCostPrice', 'Purchase price incl cost', NUMBER],
  ['EopLocHoldingValueAtCostPrice', 'Purchase value incl cost', NUMBER],
  ['EopMarketPrice', 'Latest closing price', NUMBER],
  ['EopLocHoldingValueAtMarketPrice', 'Market value', NUMBER],
  ['EopBasHoldingValueAtMarketPricePlusEopBasInterestAccrual', 'Market value', NUMBER],
  ['EopBasUnrealizedProfitAtCostPricePriceComponent', 'Security return', NUMBER],
  ['EopBasUnrealizedProfitAtCostPriceCurrencyComponent', 'FX return', NUMBER],
  ['EopBasUnrealizedProfitAtCostPrice', 'Unrealized P/L', NUMBER],
  [
    'EopBasUnrealizedProfitAtCostPriceByTheSumOfEopBasHoldingValueAtMarketPriceAndEopBasInterestAccrual',
    '%G/T',
    NUMBER,
  ],
] as const;

const round = (value: number) => Math.round(value * 100) / 100;

type Holding = {
  readonly name: string;
  readonly firstPurchase: string;
  readonly quantity: number;
  readonly costPrice: number;
  readonly price: number;
};

const listHoldings = ({ custodyAccountCombinedKey, holdings }: DemoCustody): readonly Holding[] =>
  [...holdings].map(([key, quantity]) => {
    const purchases = listOrders(custodyAccountCombinedKey).filter(
      ({ securityCombinedKey, isExecuted, tradeType }) =>
        securityCombinedKey === key && isExecuted && tradeType === TradeOrderType.BUY,
    );
    const pieces = purchases.reduce((sum, purchase) => sum + purchase.quantity, 0);
    const paid = purchases.reduce((sum, { quantity: bought, price }) => sum + bought * price, 0);
    const security = getSecurity(key);
    const rate = getRateOf(security);
    return {
      name: security.securityName,
      firstPurchase: assertExists(purchases.at(-1)).orderDate,
      quantity,
      costPrice: round((paid / pieces) * rate),
      price: getLatestPrices(security).price * rate,
    };
  });

const sumUp = (holdings: readonly Holding[]) => {
  const cost = holdings.reduce((sum, { quantity, costPrice }) => sum + quantity * costPrice, 0);
  const value = holdings.reduce((sum, { quantity, price }) => sum + quantity * price, 0);
  const profit = amount(round(value - cost));
  return {
    eopBasHoldingValueAtMarketPricePlusEopBasInterestAccrual: amount(round(value)),
    eopBasUnrealizedProfitAtCostPricePriceComponent: profit,
    eopBasUnrealizedProfitAtCostPriceCurrencyComponent: amount(0),
    eopBasUnrealizedProfitAtCostPrice: profit,
    eopBasUnrealizedProfitAtCostPriceByTheSumOfEopBasHoldingValueAtMarketPriceAndEopBasInterestAccrual:
      toPercentage(cost, value),
  };
};

const getCost = (holdings: readonly Holding[]) =>
  amount(round(holdings.reduce((sum, { quantity, costPrice }) => sum + quantity * costPrice, 0)));

const createSection = (custody: DemoCustody) => {
  const holdings = listHoldings(custody);
  return {
    title: custody.accountName,
    lines: holdings.map((holding) => ({
      type: 'Report09Line',
      diverseFirstBuyDate: holding.firstPurchase,
      instrumentNameAndSecurityId: holding.name,
      eopHolding: holding.quantity,
      eopCostPrice: amount(holding.costPrice),
      eopLocHoldingValueAtCostPrice: getCost([holding]),
      eopMarketPrice: amount(holding.price),
      eopLocHoldingValueAtMarketPrice: amount(round(holding.quantity * holding.price)),
      ...sumUp([holding]),
      portfolioNo: custody.accountNumber,
      portfolioName: custody.accountName,
    })),
    summary: { eopLocHoldingValueAtCostPrice: getCost(holdings), ...sumUp(holdings) },
  };
};

/** What the customer's securities would bring if they were sold today. */
export const createUnrealizedReturnReport = (agreementCombinedKey: string) => {
  const custodies = listCustodies([agreementCombinedKey]);
  return {
    agreementCombinedKey,
    title: 'Unrealized profit/loss',
    subtitle: new Date().toISOString(),
    text: '',
    footer: `${getDemoCustomer().fullName}, ${getDemoCustomer().currency}`,
    headerCells: columns.map(([id, text, type]) => ({ id, text, colgroup: '', type })),
    sections: custodies.map(createSection),
    reportSummary: { ...sumUp(custodies.flatMap(listHoldings)), text: 'TOTAL BEHOLDNING' },
  };
};
