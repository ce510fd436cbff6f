import { CurrencyCode } from '~/api/types/CurrencyCode';
import type { AmountWithCurrency } from '~/api/types/money';
import {
  CategoryEvaluation,
  type MortgageInstalment,
  type MortgageLoan,
  type MortgageLoanDetails,
  type RealPropertyAddress,
} from '~/api/types/mortgageLoans';
import { amount, money } from '~/mocks/stubs/kit/amounts';
import { getDemoCustomer } from './getDemoCustomer';
import { createPayments, getNextFirst, getSettlement, type Payment } from './repayment';

/** The lender takes payments four times a year. */
export const MONTHS_BETWEEN = 3;
/** Of what interest and contributions save in tax. */
const TAX_SHARE = 0.26;

export const inKroner = (value: number): AmountWithCurrency => money(value / 100, CurrencyCode.DKK);

type Property = {
  /** Of another house than the customer's home. */
  readonly address?: RealPropertyAddress;
  readonly value: number;
};

const home: Property = { value: 485_000_000 };

const getHomeAddress = (): RealPropertyAddress => {
  const [streetName, postalDistrict] = getDemoCustomer().addressLines;
  return { streetName, postalDistrict };
};

const holidayHome: Property = {
  address: {
    streetName: 'Klitvangen',
    houseNumber: '3',
    postalCode: '9492',
    postalDistrict: 'Blokhus',
    countryCode: 'DK',
  },
  value: 195_000_000,
};

export type DemoMortgage = {
  readonly loanId: string;
  readonly productName: string;
  readonly property: Property;
  readonly principal: number;
  readonly debt: number;
  readonly rate: number;
  readonly contributionRate: number;
  /** What the bond behind the loan is sold for, in percent. */
  readonly bondPrice: number;
  readonly bondProductId: string;
  readonly originalYears: number;
  /** Payments that are left. */
  readonly count: number;
  readonly evaluation: CategoryEvaluation;
};

const mortgages: readonly DemoMortgage[] = [
  {
    loanId: '31204471',
    productName: 'Fastforrentet 4 %',
    property: home,
    principal: 240_000_000,
    debt: 218_340_000,
    rate: 4,
    contributionRate: 0.65,
    bondPrice: 99.4,
    bondProductId: 'DK0009531204',
    originalYears: 30,
    count: 104,
    evaluation: CategoryEvaluation.VERY_INTERESTING,
  },
  {
    loanId: '31204498',
    productName: 'Tilpasningslån F5',
    property: home,
    principal: 60_000_000,
    debt: 51_275_000,
    rate: 2.85,
    contributionRate: 0.85,
    bondPrice: 98.75,
    bondProductId: 'DK0009512348',
    originalYears: 20,
    count: 66,
    evaluation: CategoryEvaluation.CONSIDER,
  },
  {
    loanId: '31377015',
    productName: 'F-Kort',
    property: holidayHome,
    principal: 98_000_000,
    debt: 89_615_000,
    rate: 2.6,
    contributionRate: 1.1,
    bondPrice: 99.95,
    bondProductId: 'DK0009537094',
    originalYears: 30,
    count: 107,
    evaluation: CategoryEvaluation.NOT_INTERESTING,
  },
  {
    loanId: '31377023',
    productName: 'Fastforrentet 5 %',
    property: holidayHome,
    principal: 24_000_000,
    debt: 22_980_000,
    rate: 5,
    contributionRate: 0.9,
    bondPrice: 100,
    bondProductId: 'DK0009533846',
    originalYears: 30,
    count: 112,
    evaluation: CategoryEvaluation.INTERESTING,
  },
];

export const findMortgage = (loanId: string) => mortgages.find((loan) => loan.loanId === loanId);

export const getPayments = ({ debt, rate, contributionRate, count }: DemoMortgage) => {
  const terms = { debt, rate, contributionRate, monthsBetween: MONTHS_BETWEEN };
  return createPayments({
    ...terms,
    settlement: getSettlement(terms, count),
    firstDate: getNextFirst(MONTHS_BETWEEN),
  });
};

export const getTaxDeduction = ({ interest, contribution }: Payment) =>
  Math.round((interest + contribution) * TAX_SHARE);

const toMortgageLoan = (loan: DemoMortgage): MortgageLoan => ({
  loanId: loan.loanId,
  productName: loan.productName,
  interestRate: amount(loan.rate),
  outstandingAmount: inKroner(loan.debt),
  principalAmount: inKroner(loan.principal),
  realPropertyAddress: loan.property.address ?? getHomeAddress(),
  realPropertyValue: inKroner(loan.property.value),
  loanSurveillance: {
    categoryEvaluation: loan.evaluation,
    newLoan: { productDisplayName: 'Fastforrentet 3,5 %' },
  },
});

export const listMortgageLoans = () => mortgages.map(toMortgageLoan);

const toInstalment = (payment: Payment): MortgageInstalment => ({
  endDate: payment.date,
  payment: inKroner(payment.settlement),
  principalRepayment: inKroner(payment.repayment),
  interest: inKroner(payment.interest),
  interestMargin: inKroner(payment.contribution),
  fundingPrincipalAmountOutstanding: inKroner(payment.debtBefore),
  loanPrincipalAmountOutstanding: inKroner(payment.remainingDebt),
  discount: inKroner(0),
  taxDeductibles: inKroner(getTaxDeduction(payment)),
});

export const getMortgageLoanDetails = (loanId: string): MortgageLoanDetails => {
  const loan = findMortgage(loanId);
  if (!loan) {
    throw { statusCode: 404, title: 'Lånet findes ikke.' };
  }
  const remainingMonths = loan.count * MONTHS_BETWEEN;
  return {
    productName: loan.productName,
    loanNumber: loan.loanId,
    outstandingAmount: inKroner(loan.debt),
    principalAmount: inKroner(loan.principal),
    interestRate: amount(loan.rate),
    interestMargin: amount(loan.contributionRate),
    originalPeriod: { years: loan.originalYears, months: 0 },
    remainingPeriod: { years: Math.floor(remainingMonths / 12), months: remainingMonths % 12 },
    instalmentSchedule: getPayments(loan).map(toInstalment),
  };
};
