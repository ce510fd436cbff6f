import { CurrencyCode } from '~/api/types/CurrencyCode';
import { getExchangeRate } from '~/mocks/stubs/currencies/convertCurrencyResponseStub';
import { CLEARING_NUMBER } from '~/mocks/stubs/kit/sampleValues';
import { getNumberOf } from './accountNumbers';
import { DemoAccount, type DemoContact } from './DemoCustomer';
import { hasEInvoices } from './eInvoices';
import { getDemoCustomer } from './getDemoCustomer';
import { addAmounts, type Movement } from './movements';

/** Days after the end of a month mean its last working day. */
export const LAST_WORKING_DAY = 31;

export type MonthlyMovement = readonly [day: number, movement: Movement];

/** One of the customer's own accounts, as the other side of a transfer. */
const ownAccount = (key: DemoAccount): DemoContact => {
  const { accountNames, addressLines } = getDemoCustomer();
  return {
    name: accountNames[key],
    addressLines,
    clearingNumber: CLEARING_NUMBER,
    accountNumber: getNumberOf(key),
  };
};

const between = (text: string, value: number, key: DemoAccount): Movement => ({
  text,
  value,
  way: { kind: 'standingOrder', other: ownAccount(key) },
});

const bill = (creditor: string, value: number): Movement => ({
  text: creditor,
  value,
  way: { kind: 'bill', creditor },
});

const income = (text: string, value: number, from: DemoContact): Movement => ({
  text,
  value,
  way: { kind: 'income', from },
});

/** A magazine on ceramics, paid by card. */
const subscribeAbroad = (): Movement => {
  const name = 'Tonwerk Magazin';
  const abroad = { country: 'Deutschland', amount: 14.5, currency: CurrencyCode.EUR, markUp: 1.5 };
  const rate = getExchangeRate(abroad.currency, getDemoCustomer().currency);
  const value = -addAmounts(abroad.amount * rate * (1 + abroad.markUp / 100));
  const shop = { name, city: 'Kiel', categoryCode: '5968', lowest: 0, highest: 0 };
  return { text: name, value, way: { kind: 'card', shop, abroad } };
};

/** Of a company, which earns more the larger it is. */
const createCompanyPlan = (setAside: DemoAccount, size: number): readonly MonthlyMovement[] => {
  const { texts, contacts, creditors } = getDemoCustomer();
  const [firstClient, secondClient] = contacts.clients;
  const [employee] = contacts.friends;
  return [
    [3, bill(creditors.electricity, -1850 * size)],
    [4, bill(creditors.insurance, -1240 * size)],
    [8, income(texts.invoice, 18_750 * size, firstClient)],
    [10, between(texts.tax, -6200 * size, setAside)],
    [17, income(texts.invoice, 12_400 * size, secondClient)],
    [25, { text: texts.wages, value: -17_500 * size, way: { kind: 'transfer', to: employee } }],
  ];
};

const plans: Readonly<Record<DemoAccount, () => readonly MonthlyMovement[]>> = {
  [DemoAccount.SALARY]: () => {
    const { texts, contacts, creditors } = getDemoCustomer();
    return [
      [1, between(texts.toBills, -16_750, DemoAccount.BILLS)],
      [1, between(texts.toGroceries, -4800, DemoAccount.GROCERIES)],
      [2, between(texts.toSavings, -2500, DemoAccount.SAVINGS)],
      [5, bill(creditors.gym, -299)],
      [7, between(texts.pocketMoney, -200, DemoAccount.CHILD)],
      [
        15,
        {
          ...bill(creditors.union, -480),
          way: { kind: 'slip', creditor: creditors.union },
          externalReferences: hasEInvoices() ? { eFaktura: '4071826343' } : undefined,
        },
      ],
      [21, between(texts.pocketMoney, -200, DemoAccount.CHILD)],
      [LAST_WORKING_DAY, income(texts.salary, 31_450, contacts.employer)],
    ];
  },
  [DemoAccount.BILLS]: () => {
    const { texts, contacts, creditors, accountNames } = getDemoCustomer();
    const parts = [
      bill(creditors.electricity, -1181),
      bill(creditors.insurance, -1320),
      bill(creditors.phone, -449),
    ];
    return [
      [1, between(texts.toBills, 16_750, DemoAccount.SALARY)],
      [
        1,
        {
          text: texts.rent,
          value: -7650,
          way: { kind: 'standingOrder', other: contacts.landlord },
        },
      ],
      [1, between(accountNames[DemoAccount.LOAN], -3250, DemoAccount.LOAN)],
      [3, { text: texts.collectedBills, value: -2950, way: { kind: 'collection', parts } }],
      [4, between(texts.toSavings, -2000, DemoAccount.HOLIDAY)],
      [4, between(texts.toCredit, -900, DemoAccount.CREDIT)],
    ];
  },
  [DemoAccount.GROCERIES]: () => [
    [1, between(getDemoCustomer().texts.toGroceries, 4800, DemoAccount.SALARY)],
  ],
  [DemoAccount.SAVINGS]: () => [
    [2, between(getDemoCustomer().texts.toSavings, 2500, DemoAccount.SALARY)],
  ],
  [DemoAccount.HOLIDAY]: () => [
    [4, between(getDemoCustomer().texts.toSavings, 2000, DemoAccount.BILLS)],
  ],
  [DemoAccount.CHILD]: () => {
    const pocketMoney = between(getDemoCustomer().texts.pocketMoney, 200, DemoAccount.SALARY);
    return [
      [7, pocketMoney],
      [21, pocketMoney],
    ];
  },
  [DemoAccount.LOAN]: () => {
    const { accountNames, texts } = getDemoCustomer();
    return [
      [1, between(accountNames[DemoAccount.LOAN], 3250, DemoAccount.BILLS)],
      [1, { text: texts.interest, value: -1017, way: { kind: 'interest' } }],
    ];
  },
  [DemoAccount.CREDIT]: () => [
    [4, between(getDemoCustomer().texts.toCredit, 900, DemoAccount.BILLS)],
    [9, subscribeAbroad()],
  ],
  [DemoAccount.PARTNER_SALARY]: () => {
    const { texts, contacts, creditors } = getDemoCustomer();
    return [
      [2, between(texts.toSavings, -3000, DemoAccount.PARTNER_SAVINGS)],
      [4, bill(creditors.phone, -249)],
      [LAST_WORKING_DAY, income(texts.salary, 27_900, contacts.partnerEmployer)],
    ];
  },
  [DemoAccount.PARTNER_SAVINGS]: () => [
    [2, between(getDemoCustomer().texts.toSavings, 3000, DemoAccount.PARTNER_SALARY)],
  ],
  [DemoAccount.COMPANY]: () => createCompanyPlan(DemoAccount.COMPANY_TAX, 1),
  [DemoAccount.COMPANY_TAX]: () => [
    [10, between(getDemoCustomer().texts.tax, 6200, DemoAccount.COMPANY)],
  ],
  [DemoAccount.SECOND_COMPANY]: () => createCompanyPlan(DemoAccount.SECOND_COMPANY_SAVINGS, 3),
  [DemoAccount.SECOND_COMPANY_SAVINGS]: () => [
    [10, between(getDemoCustomer().texts.tax, 18_600, DemoAccount.SECOND_COMPANY)],
  ],
};

/** An account at another bank, which is filled for small expenses. */
const createOutsidePlan = (): readonly MonthlyMovement[] => {
  const { texts } = getDemoCustomer();
  return [[1, between(texts.toGroceries, 3000, DemoAccount.SALARY)]];
};

/** With this begin the keys of accounts that are opened in the demo. */
export const OPENED_ACCOUNT = 'opened-';

/** What comes in and goes out every month. */
export const getMonthlyPlan = (accountCombinedKey: string): readonly MonthlyMovement[] =>
  accountCombinedKey.startsWith(OPENED_ACCOUNT)
    ? []
    : (plans[accountCombinedKey as DemoAccount] ?? createOutsidePlan)();
