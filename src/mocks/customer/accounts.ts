import { AccountRestriction, type BankAccountNumber, type TarnAccount } from '~/api/types/accounts';
import { ProductType } from '~/api/types/enums';
import { assertExists } from '~/base/assertExists';
import { dateUtc } from '~/base/helpers/dates';
import type { AccountWithKnownBalances } from '~/mocks/stubs/accounts/accountStub';
import {
  MOCK_AGREEMENT_COMBINED_KEY_BUSINESS_A,
  MOCK_AGREEMENT_COMBINED_KEY_BUSINESS_B,
  MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A,
  MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_B,
} from '~/mocks/stubs/agreements/mockAgreements';
import { amount } from '~/mocks/stubs/kit/amounts';
import { CLEARING_NUMBER } from '~/mocks/stubs/kit/sampleValues';
import { getNumberAt, getNumberOf } from './accountNumbers';
import { DemoAccount } from './DemoCustomer';
import { getDemoCountry } from './demoCountry';
import { getDemoCustomer } from './getDemoCustomer';
import { getHolderName } from './holders';
import { keep } from './keep';
import { OPENED_ACCOUNT } from './monthlyPlan';
import { getMovementsIn } from './months';
import { addAmounts, sumOf } from './movements';
import { getReservations } from './reservations';

type Mutable<T> = { -readonly [Key in keyof T]: T[Key] };

type AccountFacts = readonly [
  key: DemoAccount,
  agreementCombinedKey: string,
  /** As the current month began. */
  balance: number,
  creditLimit: number,
];

const [own, partner, company, secondCompany] = [
  MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A,
  MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_B,
  MOCK_AGREEMENT_COMBINED_KEY_BUSINESS_A,
  MOCK_AGREEMENT_COMBINED_KEY_BUSINESS_B,
];

const accountFacts: readonly AccountFacts[] = [
  [DemoAccount.SALARY, own, 37_650.35, 10_000],
  [DemoAccount.BILLS, own, 1240.4, 0],
  [DemoAccount.GROCERIES, own, 312.85, 0],
  [DemoAccount.SAVINGS, own, 148_500, 0],
  [DemoAccount.HOLIDAY, own, 21_750, 0],
  [DemoAccount.CHILD, own, 36_200, 0],
  [DemoAccount.CREDIT, own, -12_480.5, 50_000],
  [DemoAccount.LOAN, own, -186_420.55, 0],
  [DemoAccount.PARTNER_SALARY, partner, 33_206.2, 5000],
  [DemoAccount.PARTNER_SAVINGS, partner, 62_300, 0],
  [DemoAccount.COMPANY, company, 84_215.6, 100_000],
  [DemoAccount.COMPANY_TAX, company, 31_940, 0],
  [DemoAccount.SECOND_COMPANY, secondCompany, 126_730.15, 250_000],
  [DemoAccount.SECOND_COMPANY_SAVINGS, secondCompany, 300_000, 0],
];

/** What the account holds today, when it began the month with the given balance. */
const getBalanceToday = (accountCombinedKey: string, atStartOfMonth: number) => {
  const today = dateUtc();
  const booked = getMovementsIn(today.startOf('month'), accountCombinedKey).filter(
    ({ date }) => date <= today.format('YYYY-MM-DD'),
  );
  return addAmounts(atStartOfMonth, sumOf(booked));
};

const createBalances = (accountCombinedKey: string, balance: number, creditLimit: number) => {
  const reserved = sumOf(getReservations(accountCombinedKey));
  return {
    balance: amount(balance),
    balanceDisposable: amount(addAmounts(balance, creditLimit, reserved)),
    currencyCode: getDemoCustomer().currency,
  };
};

const createAccount = (
  [accountCombinedKey, agreementCombinedKey, atStartOfMonth, creditLimit]: AccountFacts,
  index: number,
): Mutable<AccountWithKnownBalances> => {
  const { accountNames } = getDemoCustomer();
  const isLoan = accountCombinedKey === DemoAccount.LOAN;
  const balance = getBalanceToday(accountCombinedKey, atStartOfMonth);
  const accountBalance = createBalances(accountCombinedKey, balance, creditLimit);
  return {
    accountCombinedKey,
    agreementCombinedKey,
    accountName: accountNames[accountCombinedKey],
    accountNumber: getNumberOf(accountCombinedKey),
    accountClearingNumber: CLEARING_NUMBER,
    clearingNumber: CLEARING_NUMBER,
    bicCode: `TARN${getDemoCountry()}22`,
    productType: isLoan ? ProductType.LOAN : ProductType.DPAR,
    productName: accountNames[accountCombinedKey],
    accountRestriction: AccountRestriction.NONE,
    accountBalance,
    nativeBalance: { ...accountBalance, conversionRate: amount(100) },
    creditLimitAmount: creditLimit,
    ownerList: [
      {
        name: getHolderName(agreementCombinedKey),
        isPrimaryOwner: true,
        equalToUserLoggedOn: agreementCombinedKey === own,
        ownershipPercentage: 1,
      },
    ],
    lastPosting: dateUtc().format('YYYY-MM-DD'),
    favoriteMark: accountCombinedKey === DemoAccount.SALARY,
    sortingKey: index + 1,
    accountPermissions: {
      creditAllowed: !isLoan,
      debitAllowed: !isLoan,
      overdraftAllowed: creditLimit > 0,
      requestAllowed: true,
    },
    isSaxoAccount: false,
  };
};

/** All accounts that the customer sees, their own first. */
export const getAccounts = keep(() => accountFacts.map(createAccount));

export const findAccount = (accountCombinedKey: string) =>
  getAccounts().find((account) => account.accountCombinedKey === accountCombinedKey);

export const getAccount = (accountCombinedKey: string) =>
  assertExists(findAccount(accountCombinedKey), 'Expected an account of the demo');

/** The customer's own account of that number, if it is one. */
export const findAccountOfNumber = ({ accountNumber, clearingNumber }: BankAccountNumber) =>
  getAccounts().find(
    (account) =>
      account.accountNumber === accountNumber && account.accountClearingNumber === clearingNumber,
  );

export const getAccountsOf = (agreementCombinedKey: string) =>
  getAccounts().filter((account) => account.agreementCombinedKey === agreementCombinedKey);

/** A new account is like the customer's savings account, but has no money yet. */
export const openAccount = ({
  accountName,
  agreementCombinedKey,
}: Pick<TarnAccount, 'accountName' | 'agreementCombinedKey'>) => {
  const accounts = getAccounts();
  const accountCombinedKey = `${OPENED_ACCOUNT}${accounts.length + 1}`;
  const savings = getAccount(DemoAccount.SAVINGS);
  const accountBalance = createBalances(accountCombinedKey, 0, 0);
  accounts.push({
    ...savings,
    accountCombinedKey,
    agreementCombinedKey,
    accountName,
    productName: accountName,
    accountNumber: getNumberAt(accounts.length),
    accountBalance,
    nativeBalance: { ...savings.nativeBalance, ...accountBalance },
    sortingKey: accounts.length + 1,
  });
};

/** Puts money in an account, or takes it out; bookings do it by themselves. */
export const changeBalance = (accountCombinedKey: string, value: number) => {
  const account = getAccount(accountCombinedKey);
  const balance = addAmounts(account.accountBalance.balance.decimalValue, value);
  const creditLimit = Number(account.creditLimitAmount);
  account.accountBalance = createBalances(accountCombinedKey, balance, creditLimit);
  account.nativeBalance = { ...account.nativeBalance, ...account.accountBalance };
};
