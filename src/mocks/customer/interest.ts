import { type AccountDetails, type AccountInterest, InterestRateType } from '~/api/types/accounts';
import type { AccountWithKnownBalances } from '~/mocks/stubs/accounts/accountStub';
import { amount } from '~/mocks/stubs/kit/amounts';
import { LOAN_RATE } from './bankLoan';
import { DemoAccount } from './DemoCustomer';

/** Marks the last step: everything above the one before. */
const NO_LIMIT = 9_999_999_999_999;
const OVERDRAFT_RATE = 8.75;

type Steps = readonly (readonly [upTo: number, rate: number])[];

const noInterest: Steps = [[NO_LIMIT, 0]];
const savingsSteps: Steps = [
  [50_000, 1.25],
  [250_000, 1.75],
  [NO_LIMIT, 2],
];

const depositSteps: Readonly<Record<string, Steps>> = {
  [DemoAccount.SAVINGS]: savingsSteps,
  [DemoAccount.HOLIDAY]: savingsSteps,
  [DemoAccount.CHILD]: [[NO_LIMIT, 2.5]],
  [DemoAccount.PARTNER_SAVINGS]: savingsSteps,
  [DemoAccount.SECOND_COMPANY_SAVINGS]: [[NO_LIMIT, 1]],
};

/** The bank pays for the sum of both balances. */
const sumInterestAccounts = { paidTo: DemoAccount.SAVINGS, countedIn: DemoAccount.HOLIDAY };

const createInterest = (interestRateType: InterestRateType, steps: Steps): AccountInterest => ({
  interestRateType,
  interestStepList: steps.map(([upTo, rate]) => ({
    amountLevel: amount(upTo),
    interestRate: amount(rate),
  })),
});

/** Roughly: nobody checks it to the day. */
const accrue = (balance: number, rate: number, months: number) =>
  amount(Number(((balance * rate * months) / 1200).toFixed(2)));

/** What the bank pays for a balance, and takes for an overdraft. */
export const describeInterest = ({
  accountCombinedKey,
  accountBalance,
  creditLimitAmount,
}: AccountWithKnownBalances): Pick<
  AccountDetails,
  'interestList' | 'outstandingInterestList' | 'usedForSumInterestCalculation'
> => {
  const { decimalValue: balance } = accountBalance.balance;
  const isLoan = accountCombinedKey === DemoAccount.LOAN;
  const debitRate = isLoan ? LOAN_RATE : OVERDRAFT_RATE;
  const steps = depositSteps[accountCombinedKey] ?? noInterest;
  const rate = balance < 0 ? debitRate : (steps.find(([upTo]) => balance <= upTo)?.[1] ?? 0);
  const depositInterest =
    accountCombinedKey === sumInterestAccounts.paidTo
      ? InterestRateType.DEPOSIT_AMOUNT_INTEREST
      : InterestRateType.CREDIT_INTRST;
  return {
    usedForSumInterestCalculation: accountCombinedKey === sumInterestAccounts.countedIn,
    interestList: [
      ...(isLoan ? [] : [createInterest(depositInterest, steps)]),
      ...(isLoan || creditLimitAmount
        ? [createInterest(InterestRateType.DEBIT_INTRST, [[NO_LIMIT, debitRate]])]
        : []),
    ],
    outstandingInterestList: [
      {
        interestRateType: balance < 0 ? InterestRateType.DEBIT_INTRST : depositInterest,
        // A loan's is settled each month, the others' each quarter.
        interestRate: accrue(balance, rate, isLoan ? 1 : 2),
      },
    ],
  };
};
