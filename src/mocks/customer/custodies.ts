import {
  type CustodyAccount,
  CustodyAccountTypeId,
  type CustodySecurity,
} from '~/api/types/custody';
import { SecurityType } from '~/api/types/securities';
import { assertExists } from '~/base/assertExists';
import {
  MOCK_AGREEMENT_COMBINED_KEY_BUSINESS_A,
  MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A,
  MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_B,
} from '~/mocks/stubs/agreements/mockAgreements';
import { amount, money } from '~/mocks/stubs/kit/amounts';
import { getDemoCountry } from './demoCountry';
import { getDemoCustomer } from './getDemoCustomer';
import { keep } from './keep';
import {
  describeChange,
  getHomeMarket,
  getLatestPrices,
  getRateOf,
  getSecurity,
  toPercentage,
} from './securities';

/** What a custody account holds: money, and numbers of securities by their keys. */
export type DemoCustody = {
  readonly custodyAccountCombinedKey: string;
  readonly agreementCombinedKey: string;
  readonly accountName: string;
  readonly accountNumber: string;
  readonly accountTypeId: CustodyAccountTypeId;
  cash: number;
  readonly holdings: Map<string, number>;
};

const accountNames = {
  DK: { depot: 'Frit depot', savings: 'Aktiesparekonto', company: 'Firmadepot' },
  FO: { depot: 'Frítt depot', savings: 'Aktiesparikonto', company: 'Virkisdepot' },
  NO: { depot: 'Verdipapirkonto', savings: 'Aksjesparekonto', company: 'Firmadepot' },
  SE: { depot: 'Aktiedepå', savings: 'Investeringssparkonto', company: 'Företagsdepå' },
} as const;

const { SHARE, BOND, FUND } = SecurityType;

type Holding = readonly [type: SecurityType, number: number, quantity: number];

const toHoldings = (...holdings: readonly Holding[]) =>
  new Map(
    holdings.map(([type, number, quantity]) => [
      `${getHomeMarket()}-${type.toLowerCase()}-${number}`,
      quantity,
    ]),
  );

export const getCustodies = keep((): readonly DemoCustody[] => {
  const names = accountNames[getDemoCountry()];
  return [
    {
      custodyAccountCombinedKey: 'custody-depot',
      agreementCombinedKey: MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A,
      accountName: names.depot,
      accountNumber: '7024183300',
      accountTypeId: CustodyAccountTypeId.DEPOT,
      cash: 24_380.55,
      holdings: toHoldings(
        [SHARE, 1, 120],
        [SHARE, 3, 85],
        [SHARE, 4, 40],
        [SHARE, 6, 210],
        [BOND, 1, 500],
        // Swedish banks trade funds through other accounts.
        ...(getDemoCountry() === 'SE' ? [] : [[FUND, 1, 164.25] as const]),
      ),
    },
    {
      custodyAccountCombinedKey: 'custody-savings',
      agreementCombinedKey: MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A,
      accountName: names.savings,
      accountNumber: '7024183318',
      accountTypeId: CustodyAccountTypeId.ISK,
      cash: 3_150,
      holdings: toHoldings([SHARE, 5, 96], [FUND, 1, 88.5], [FUND, 2, 240]),
    },
    {
      custodyAccountCombinedKey: 'custody-partner',
      agreementCombinedKey: MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_B,
      accountName: names.depot,
      accountNumber: '7024190926',
      accountTypeId: CustodyAccountTypeId.DEPOT,
      cash: 812.4,
      holdings: toHoldings([SHARE, 2, 3], [FUND, 2, 410]),
    },
    {
      custodyAccountCombinedKey: 'custody-company',
      agreementCombinedKey: MOCK_AGREEMENT_COMBINED_KEY_BUSINESS_A,
      accountName: names.company,
      accountNumber: '7031440872',
      accountTypeId: CustodyAccountTypeId.DEPOT,
      cash: 61_200,
      holdings: toHoldings([BOND, 1, 1500]),
    },
  ];
});

export const listCustodies = (agreements: readonly string[]) =>
  getCustodies().filter(({ agreementCombinedKey }) => agreements.includes(agreementCombinedKey));

export const findCustody = (custodyAccountCombinedKey: string) =>
  getCustodies().find((custody) => custody.custodyAccountCombinedKey === custodyAccountCombinedKey);

export const getCustody = (custodyAccountCombinedKey: string) =>
  assertExists(findCustody(custodyAccountCombinedKey), 'Expected a custody account of the demo');

const round = (value: number) => Math.round(value * 100) / 100;

const describeHolding = (
  custodyAccountCombinedKey: string,
  securityCombinedKey: string,
  quantity: number,
): CustodySecurity => {
  const security = getSecurity(securityCombinedKey);
  const { price, before } = getLatestPrices(security);
  const { securityName, isin, securityType, currency } = security;
  const changeToday = describeChange(before, price, currency);
  return {
    ...{ custodyAccountCombinedKey, securityCombinedKey, securityName, isin, securityType },
    ...{ changeToday, delta: { percentage: changeToday.percentage } },
    isFavourite: false,
    marketValue: money(round(quantity * price), currency),
    price: money(price, currency),
    quantity: amount(quantity, Number.isInteger(quantity) ? 0 : 2),
  };
};

export const listHoldings = ({ custodyAccountCombinedKey, holdings }: DemoCustody) =>
  [...holdings].map(([key, quantity]) => describeHolding(custodyAccountCombinedKey, key, quantity));

/** The value of all holdings in the customer's money, at the last prices and at those of the day before. */
const getValues = ({ holdings }: DemoCustody) => {
  let [value, before] = [0, 0];
  for (const [key, quantity] of holdings) {
    const security = getSecurity(key);
    const prices = getLatestPrices(security);
    const rate = getRateOf(security);
    value += round(quantity * prices.price * rate);
    before += round(quantity * prices.before * rate);
  }
  return { value: round(value), before: round(before) };
};

export const getMarketValue = (custody: DemoCustody) => getValues(custody).value;

export const describeCustody = (custody: DemoCustody): CustodyAccount => {
  const { cash, holdings: _, ...account } = custody;
  const { currency } = getDemoCustomer();
  const { value, before } = getValues(custody);
  return {
    ...account,
    isFavourite: false,
    marketValue: money(value, currency),
    balance: money(cash, currency),
    availableBalance: money(cash, currency),
    changeToday: describeChange(before, value, currency),
    delta: { percentage: toPercentage(before, value) },
  };
};

/** Funds are traded in parts of a piece. */
export const roundPieces = (quantity: number) => Math.round(quantity * 10_000) / 10_000;

/** Puts securities in a custody account, or takes them out; money goes the other way. */
export const changeHolding = (
  custody: DemoCustody,
  securityCombinedKey: string,
  quantity: number,
  cost: number,
) => {
  const held = roundPieces((custody.holdings.get(securityCombinedKey) ?? 0) + quantity);
  if (held > 0) {
    custody.holdings.set(securityCombinedKey, held);
  } else {
    custody.holdings.delete(securityCombinedKey);
  }
  custody.cash = round(custody.cash - cost);
};
