import { CurrencyCode } from '~/api/types/CurrencyCode';
import type {
  BrfLoan,
  BrfLoanDetails,
  BrfPaymentPlan,
  DlrLoan,
  SbabLoan,
  SbabLoanDetails,
} from '~/api/types/mortgageLoans';
import { dateUtc } from '~/base/helpers/dates';
import { amount, money } from '~/mocks/stubs/kit/amounts';
import { getLocalCurrency } from '~/mocks/stubs/kit/localCurrency';
import { createPayments, getNextFirst, getSettlement } from './repayment';

const kroner = (value: number) => money(value, CurrencyCode.DKK);

/** A farm, financed with bonds: the rate of one loan is adjusted, the other isn't paid off yet. */
export const listDlrLoans = (): readonly DlrLoan[] => {
  const periodStart = dateUtc().startOf('year');
  const common = {
    propertyAddress: 'Egebakken 40',
    propertyPostCode: '8464',
    propertyPostDistrict: 'Galten',
    outstandingDebtDate: dateUtc().startOf('month').format('YYYY-MM-DD'),
    dueDate: getNextFirst(3),
    interestRateValidFrom: periodStart.format('YYYY-MM-DD'),
    interestRateValidTo: periodStart.endOf('year').format('YYYY-MM-DD'),
    nextRefinancingDate: periodStart.add(1, 'year').format('YYYY-MM-DD'),
  };
  return [
    {
      layoutId: 5,
      data: {
        ...common,
        loanNumber: '7041-552',
        loanName: 'RT-kort',
        loanTypeName: 'Landbrugslån, rentetilpasning',
        cashPrincipal: kroner(1_450_000),
        bondPrincipal: kroner(1_462_000),
        cashOutstandingDebt: kroner(1_218_730.5),
        bondOutstandingDebt: kroner(1_226_114),
        remainingMaturityText: '22 år og 3 mdr.',
        totalPayment: kroner(19_845.25),
        cashLoanInterestRate: amount(2.74),
        couponRate: amount(1),
        contributionRate: amount(0.95),
      },
    },
    {
      layoutId: 4,
      data: {
        ...common,
        loanNumber: '7041-560',
        loanName: 'Obligationslån 4 %',
        loanTypeName: 'Landbrugslån, afdragsfrit',
        cashPrincipal: kroner(596_400),
        bondPrincipal: kroner(600_000),
        cashOutstandingDebt: kroner(596_400),
        bondOutstandingDebt: kroner(600_000),
        remainingMaturityText: '27 år og 6 mdr.',
        totalPayment: kroner(7_350),
        cashLoanInterestRate: amount(4.05),
        couponRate: amount(4),
        contributionRate: amount(0.9),
        gracePeriodExpiry: periodStart.add(7, 'year').format('YYYY-MM-DD'),
      },
    },
  ];
};

/** Of the customer and the partner. */
export const personalNumbers = ['19790412-2384', '19810930-1475'] as const;

const sbabLoans = [
  {
    id: 48_120_511,
    loanNumber: '48 120 511',
    debt: 1_840_000,
    originalDebt: 2_000_000,
    rate: 3.14,
    fixedMonths: 3,
    amortization: 3_400,
  },
  {
    id: 48_120_529,
    loanNumber: '48 120 529',
    debt: 950_000,
    originalDebt: 1_000_000,
    rate: 2.98,
    fixedMonths: 36,
    amortization: 1_700,
  },
] as const;
const apartmentShare = 'Lägenhet 1204, Brf Almen';
const kronor = (value: number) => money(value, CurrencyCode.SEK);

export const listSbabLoans = (): readonly SbabLoan[] =>
  sbabLoans.map(({ id, loanNumber, debt, originalDebt, rate }) => ({
    id,
    loanNumber,
    currentInterestRate: amount(rate),
    currentDebt: kronor(debt),
    principalAmount: kronor(originalDebt),
    apartmentShare,
  }));

export const getSbabLoanDetails = (loanId: string): SbabLoanDetails => {
  const loan = sbabLoans.find(({ id }) => String(id) === loanId) ?? sbabLoans[0];
  return {
    accountNumber: loan.loanNumber,
    accountName: 'Klint Bolån',
    fixedInterestRatePeriod: loan.fixedMonths,
    interestRateChangeDate: getNextFirst(3),
    currentInterestRate: amount(loan.rate),
    currentDebt: kronor(loan.debt),
    originalDebt: kronor(loan.originalDebt),
    amortizationAmount: kronor(loan.amortization),
    apartmentShare,
    debitorSsn: personalNumbers[0],
    codebitorSsns: [personalNumbers[1]],
  };
};

const brfLoan = { loanId: '905-117-33', debt: 74_218_000, rate: 3.5, contributionRate: 0.7 };
const brfPayments = () => {
  const terms = { ...brfLoan, monthsBetween: 3 };
  return createPayments({
    ...terms,
    settlement: getSettlement(terms, 76),
    firstDate: getNextFirst(3),
  });
};

export const listBrfLoans = (): readonly BrfLoan[] => [
  {
    loanId: brfLoan.loanId,
    loanAccountType: 'OBL',
    registeredDebt: money(900_000, getLocalCurrency()),
    outstandingDebt: money(brfLoan.debt / 100, getLocalCurrency()),
  },
];

export const getBrfLoanDetails = (): BrfLoanDetails => ({
  loanNumber: brfLoan.loanId,
  referenceNumber: '2214',
  type: 'OBL',
  outstandingDebt: money(brfLoan.debt / 100, getLocalCurrency()),
  created: '2019-03-01',
  expirationDate: brfPayments().at(-1)?.date,
  interestRate: amount(brfLoan.rate),
  interestStatus: 'RENTEFAST',
  refinancingDate: dateUtc().startOf('year').add(3, 'year').format('YYYY-MM-DD'),
  lastUpdated: dateUtc().format('YYYY-MM-DD'),
});

export const getBrfPaymentPlan = (): BrfPaymentPlan => ({
  loanNumber: brfLoan.loanId,
  zudezLoanPaymentPlanItems: brfPayments().map((payment) => ({
    fromDate: dateUtc(payment.date).subtract(3, 'month').format('YYYY-MM-DD'),
    toDate: payment.date,
    interest: amount(payment.interest / 100),
    contribution: amount(payment.contribution / 100),
    nextPayment: amount(payment.settlement / 100),
    outstandingDebt: amount(payment.remainingDebt / 100),
  })),
});
