import { screen } from '@testing-library/react';
import { SecurityOrderType } from '~/api/types/securities';
import {
  findButtons,
  NOT_CHOSEN,
  type Seen,
  type Step,
  testInAnyOrder,
  type WalkedForm,
} from '~/app/testing/wander';
import { assertExists } from '~/base/assertExists';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { getAccount } from '~/mocks/customer/accounts';
import { getCustody, listHoldings } from '~/mocks/customer/custodies';
import { DemoAccount } from '~/mocks/customer/DemoCustomer';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import { dataContextMockSE } from '~/mocks/dataContext/dataContextMockSE';
import { FundTradeMode, type FundTradePayload } from './shared/FundTradeMode';
import { SecurityTradeMode } from './shared/SecurityTradeMode';

const row = (label: string) => new RegExp(`^ {2}${label}`);

const readNumber = (texts: readonly string[], label: string) => {
  const number = new RegExp(`^ *${label}([\\d.,\\s]*\\d)`);
  const text = texts.map((one) => number.exec(one)?.[1]).find(Boolean);
  return text && Number(text.replace(/[.\s]/g, '').replace(',', '.'));
};

/** The number beside that label: prices, and what depends on them, move by themselves. */
const seen =
  (label: string): Seen =>
  (approval) =>
    readNumber(
      approval.map(({ name }) => name),
      label,
    );

/** Where it is chosen, and not where it stands as chosen. */
const findCustody = (key: string) => new RegExp(`(?<!- )${getCustody(key).accountNumber}`);

const chooseCustody = (key: string): Step => ({
  says: `chooses ${key}`,
  press: [findCustody(key)],
  wants: { custodyAccountCombinedKey: key },
});

const orderTypes = {
  Limitordre: SecurityOrderType.LIMIT_ORDER,
  'Marked med limit': SecurityOrderType.MARKET,
  Ordre: SecurityOrderType.ORDER,
  Instant: SecurityOrderType.INSTANT,
};

/** Arrows are named after what they lead to. */
const pressArrow = (label: string): Step => ({
  says: `makes it ${label}`,
  press: [new RegExp(`^ ${label} $`)],
  staysOpen: true,
});

const type = (label: string, ...digits: string[]): Step => ({
  says: `makes it ${digits.join('')} by ${label}`,
  press: [
    row(label),
    /Ryd$/,
    ...digits.map((digit) => new RegExp(`^numKeyboard${digit} `)),
    /^rightButtonId /,
  ],
});

const shareOrder = (securityTradeMode: SecurityTradeMode): WalkedForm => ({
  seed: 1,
  dataContext: dataContextMockDK,
  open: AppNavigationActions.navigateOverlayRequest(
    SceneProcedures.securityTradeScene({ securityCombinedKey: 'DK-share-1', securityTradeMode }),
  ),
  next: securityTradeMode === SecurityTradeMode.BUY ? /^ {2}Køb$/ : /^ {2}Sælg$/,
  endpoints: ['CREATE_TRADE_ORDER'],
  wants: {
    tradeType: securityTradeMode === SecurityTradeMode.BUY ? 'BUY' : 'SELL',
    securityCombinedKey: 'DK-share-1',
    custodyAccountCombinedKey: NOT_CHOSEN,
    orderType: SecurityOrderType.INSTANT,
    quantity: seen('Antal'),
    value: seen('Beløb'),
    limit: seen('Limit'),
    // Without a choice, the order stands as long as it can.
    expiryDate: ((_, sent) => sent) satisfies Seen,
  },
  getSteps: () => [
    ...['custody-depot', 'custody-savings'].map(chooseCustody),
    ...Object.entries(orderTypes).map(([label, orderType]) => ({
      ...pressArrow(label),
      wants: { orderType },
    })),
    ...['Antal', 'Beløb', '\\+1', '−1'].map(pressArrow),
    type('Antal', '2', '5'),
    type('Beløb', '4', '0', '0', '0'),
    type('Limit', '6', '5', '0'),
  ],
});

const getFund = () =>
  assertExists(
    listHoldings(getCustody('custody-savings')).find(({ securityType }) => securityType === 'FUND'),
  );

const fundTrade = (
  fundTradeMode: FundTradeMode,
  payload?: Partial<FundTradePayload>,
): Omit<WalkedForm, 'wants' | 'getSteps'> => ({
  seed: 1,
  dataContext: dataContextMockSE,
  open: () =>
    AppNavigationActions.navigateOverlayRequest(
      SceneProcedures.fundTradeScene({ fundTradeMode, securities: [getFund()], ...payload }),
    ),
  next: fundTradeMode === FundTradeMode.BUY ? /^ {2}Køb$/ : /^ {2}Sælg$/,
  endpoints: ['TRADE_FUNDS'],
});

const securityCombinedKey: Seen = () => getFund().securityCombinedKey;

const payFrom = (key: string): Step => {
  const { accountName } = getAccount(key);
  return {
    says: `pays from ${accountName}`,
    press: [new RegExp(`${accountName}\\d`)],
    wants: { transferFromBankAccount: true, accountCombinedKey: key },
  };
};

/** A custody account can pay with its own money: then it stands above the bank accounts. */
const chooseOrPayFromCustody = (bankAccounts: readonly Step[]): Step => {
  const isPayerAsked = findButtons().some(({ name }) =>
    bankAccounts.some(({ press }) => press.some((account) => account.test(name))),
  );
  return isPayerAsked
    ? {
        ...chooseCustody('custody-savings'),
        says: 'pays with the money of the custody account',
        wants: { transferFromBankAccount: false, accountCombinedKey: undefined },
      }
    : {
        ...chooseCustody('custody-savings'),
        wants: {
          custodyAccountCombinedKey: 'custody-savings',
          transferFromBankAccount: NOT_CHOSEN,
          accountCombinedKey: undefined,
        },
        // It stands there again, among those that can pay.
        staysOpen: true,
      };
};

/** As much as the amount on the screen buys back, and all of it for all. */
const soldQuantity: Seen = () => {
  const { price, quantity, marketValue } = getFund();
  // It can't be pressed while it waits for the approval.
  const { parentElement } = screen.getByText('Salgsbeløb');
  const value = Number(readNumber([parentElement?.textContent ?? ''], 'Salgsbeløb'));
  return value === marketValue?.amount?.decimalValue
    ? quantity?.decimalValue
    : value / Number(price?.amount?.decimalValue);
};

testInAnyOrder({
  'an order to buy shares': shareOrder(SecurityTradeMode.BUY),
  'an order to sell shares': shareOrder(SecurityTradeMode.SELL),
  'a purchase of funds': {
    ...fundTrade(FundTradeMode.BUY),
    wants: {
      tradeType: 'BUY',
      securityCombinedKey,
      custodyAccountCombinedKey: NOT_CHOSEN,
      amount: NOT_CHOSEN,
      totalAmount: NOT_CHOSEN,
    },
    getSteps: () => {
      const bankAccounts = [DemoAccount.SALARY, DemoAccount.BILLS].map(payFrom);
      return [
        chooseOrPayFromCustody(bankAccounts),
        ...bankAccounts,
        { ...type('Købsbeløb', '2', '5', '0'), wants: { amount: 250, totalAmount: 250 } },
        { ...type('Købsbeløb', '9', '0', '0'), wants: { amount: 900, totalAmount: 900 } },
      ];
    },
  },
  'a sale of funds': {
    ...fundTrade(FundTradeMode.SELL, { selectedCustody: 'custody-savings' }),
    wants: {
      tradeType: 'SELL',
      securityCombinedKey,
      custodyAccountCombinedKey: 'custody-savings',
      quantity: soldQuantity,
    },
    getSteps: () => [
      chooseCustody('custody-savings'),
      type('Procent', '2', '5'),
      type('Salgsbeløb', '3', '0', '0'),
    ],
  },
});
