import { LoanFrequency, LoanType, RecurringTransferFrequency } from '~/api/types/enums';
import type {
  CalculatedPaymentPlan,
  CalculatePaymentPlanPayload,
  CoreLoanPaymentPlan,
  LoanAccountDetails,
} from '~/api/types/loans';
import type { RepeatingLoanDetails } from '~/api/types/paymentAgreements';
import { assertExists } from '~/base/assertExists';
import { dateUtc, readInUtc } from '~/base/helpers/dates';
import { money } from '~/mocks/stubs/kit/amounts';
import { getAccount } from './accounts';
import { DemoAccount } from './DemoCustomer';
import { getDemoCustomer } from './getDemoCustomer';
import { createPayments, getNextFirst, getSettlement, type Payment, sum } from './repayment';

const SETTLEMENT = 325_000;
export const LOAN_RATE = 6.45;
const terms = { rate: LOAN_RATE, monthsBetween: 1, fee: 1_500 };

const toMoney = (value: number) => money(value / 100, getDemoCustomer().currency);

const getDebt = (accountCombinedKey: string) => ({
  ...terms,
  debt: Math.round(-100 * getAccount(accountCombinedKey).accountBalance.balance.decimalValue),
});

const getPayments = (accountCombinedKey: string, settlement = SETTLEMENT) =>
  createPayments({
    ...getDebt(accountCombinedKey),
    settlement,
    firstDate: getNextFirst(terms.monthsBetween),
  });

const getLast = (payments: readonly Payment[]) => assertExists(payments.at(-1));

const describe = (payments: readonly Payment[]) => ({
  paymentDate: getLast(payments).date,
  remainingDebt: toMoney(getLast(payments).remainingDebt),
  depreciationAmount: toMoney(sum(payments, ({ repayment }) => repayment)),
  settlementAmount: toMoney(sum(payments, ({ settlement }) => settlement)),
  interestAmount: toMoney(sum(payments, ({ interest }) => interest)),
  feeAmount: toMoney(sum(payments, ({ fee }) => fee)),
});

const groupByYear = (payments: readonly Payment[]) => {
  const years = [...new Set(payments.map(({ date }) => readInUtc(date).year()))];
  return years.map((year) => ({
    year,
    payments: payments.filter(({ date }) => readInUtc(date).year() === year),
  }));
};

const getBankAccountNumber = (accountCombinedKey: string) => {
  const { accountNumber, clearingNumber } = getAccount(accountCombinedKey);
  return { accountNumber, clearingNumber };
};

/** Pays the loan off. */
const PAYER = DemoAccount.BILLS;

export const getLoanAccountDetails = (accountCombinedKey: string): LoanAccountDetails => {
  const payments = getPayments(accountCombinedKey);
  const amountToPay = toMoney(SETTLEMENT);
  return {
    accountCombinedKey,
    bankAccountNumber: getBankAccountNumber(accountCombinedKey),
    paymentBankAccountNumber: getBankAccountNumber(PAYER),
    nextRepayment: { dueDate: payments[0]?.date, amountToPay },
    loanInformation: {
      loanType: LoanType.FIXED_LOAN,
      remainingDebt: toMoney(getDebt(accountCombinedKey).debt),
      amountToPay,
      frequency: LoanFrequency.EVERY_MONTH,
      expirationDate: getLast(payments).date,
    },
  };
};

export const getRepeatingLoanDetails = (): RepeatingLoanDetails => {
  const { accountName, accountCombinedKey, agreementCombinedKey } = getAccount(PAYER);
  const firstOfThisMonth = dateUtc().startOf('month');
  return {
    amount: toMoney(SETTLEMENT),
    ...{ agreementCombinedKey, accountCombinedKey },
    debitor: { accountName, bankAccountNumber: getBankAccountNumber(PAYER) },
    creditAccount: getBankAccountNumber(DemoAccount.LOAN),
    paymentFrequency: RecurringTransferFrequency.EVERY_MONTH,
    createdDate: firstOfThisMonth.subtract(2, 'year').toISOString(),
    nextPaymentDate: firstOfThisMonth.add(1, 'month').toISOString(),
  };
};

export const getLoanPaymentPlan = (accountCombinedKey: string): CoreLoanPaymentPlan => {
  const payments = getPayments(accountCombinedKey);
  return {
    repaymentPlan: groupByYear(payments).flatMap(({ year, payments: ofYear }) => [
      ...ofYear.map((payment) => describe([payment])),
      { ...describe(ofYear), paymentYear: year },
    ]),
    settlementAmount: toMoney(SETTLEMENT),
    expireDate: getLast(payments).date,
    _TotalInterestAmount: toMoney(sum(payments, ({ interest }) => interest)),
  };
};

/** The settlement that clears the loan on the wanted day, or in the month before. */
const getSettlementUntil = (accountCombinedKey: string, expirationDate: string) => {
  const count = dateUtc(expirationDate).diff(getNextFirst(terms.monthsBetween), 'month') + 1;
  return getSettlement(getDebt(accountCombinedKey), Math.max(count, 1));
};

export const calculateLoanPaymentPlan = ({
  accountCombinedKey,
  newSettlementAmount,
  newExpirationDate,
}: CalculatePaymentPlanPayload): CalculatedPaymentPlan => {
  const settlement = newExpirationDate
    ? getSettlementUntil(accountCombinedKey, newExpirationDate)
    : Math.round(Number(newSettlementAmount) * 100);
  const payments = getPayments(accountCombinedKey, settlement);
  return {
    settlementAmount: toMoney(settlement),
    totalInterestAmount: toMoney(sum(payments, ({ interest }) => interest)),
    expireDate: getLast(payments).date,
    installment: groupByYear(payments).flatMap(({ year, payments: ofYear }) => [
      ...ofYear.map((payment) => describe([payment])),
      { ...describe(ofYear), sumYear: year },
    ]),
  };
};
