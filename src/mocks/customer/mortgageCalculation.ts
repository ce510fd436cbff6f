import type {
  CalculateMortgageLoanRequest,
  CalculateMortgageLoanResponse,
  ExistingMortgageLoan,
  NewMortgageLoan,
  RecalculateMortgageLoanRequest,
} from '~/api/types/mortgageLoans';
import { assertExists } from '~/base/assertExists';
import { dateUtc } from '~/base/helpers/dates';
import { isDefined } from '~/base/helpers/values';
import { getDurationYearsMonthsAndDays } from '~/content/formatting/durations';
import { amount } from '~/mocks/stubs/kit/amounts';
import { describeTerms, mortgageProducts } from './mortgageProducts';
import {
  type DemoMortgage,
  findMortgage,
  getPayments,
  getTaxDeduction,
  inKroner,
  MONTHS_BETWEEN,
} from './mortgages';
import { createPayments, getNextFirst, getSettlement, type Payment, sum } from './repayment';

const PAYMENTS_A_YEAR = 12 / MONTHS_BETWEEN;
const REGISTRATION_FEE = 185_000;
const REGISTRATION_DUTY = 0.0125;
const COMMISSION = 0.0015;

/** What a calculation is about; its proposals are calculated anew from it. */
type Basis = { readonly redeemed: readonly DemoMortgage[]; readonly proceeds: number };
const bases = new Map<string, Basis>();

const getFirst = (payments: readonly Payment[]) => assertExists(payments[0]);

/** What it costs to pay a loan back before its time. */
const getRedemptionFees = ({ debt }: DemoMortgage) =>
  [
    ['Gebyr for indfrielse', 75_000],
    ['Afregningsprovision', Math.round(debt * COMMISSION)],
  ] as const;

const sumFees = (fees: readonly (readonly [string, number])[]) => sum(fees, ([, fee]) => fee);

/** Of a month, on average. */
const describePayment = (payments: readonly Payment[]) => {
  const [payment, repayment, deduction] = [
    sum(payments, ({ settlement }) => settlement),
    sum(payments, (each) => each.repayment),
    sum(payments, getTaxDeduction),
  ].map((value) => Math.round(value / MONTHS_BETWEEN)) as [number, number, number];
  return { payment, repayment, afterTax: payment - deduction };
};

type Terms = { debt: number; rate: number; contributionRate: number };

const schedule = (terms: Terms, tenorYears: number, interestOnlyYears: number) => {
  const debt = { ...terms, monthsBetween: MONTHS_BETWEEN };
  const count = Math.max(1, (tenorYears - interestOnlyYears) * PAYMENTS_A_YEAR);
  const interestOnlyCount = tenorYears * PAYMENTS_A_YEAR - count;
  const payments = createPayments({
    ...debt,
    settlement: getSettlement(debt, count),
    firstDate: dateUtc(getNextFirst(MONTHS_BETWEEN))
      .add(interestOnlyCount * MONTHS_BETWEEN, 'month')
      .format('YYYY-MM-DD'),
  });
  const first = getFirst(payments);
  const interestOnly: Payment = {
    ...first,
    repayment: 0,
    settlement: first.interest + first.contribution,
    remainingDebt: terms.debt,
  };
  return [...Array<Payment>(interestOnlyCount).fill(interestOnly), ...payments];
};

const getEffectiveRate = (rate: number) =>
  amount(Number((((1 + rate / 100 / PAYMENTS_A_YEAR) ** PAYMENTS_A_YEAR - 1) * 100).toFixed(2)));

const compare = <Name extends string>(name: Name, before: number, after: number) =>
  before === after
    ? {}
    : {
        [`${name}${after > before ? 'Increased' : 'Decreased'}`]: inKroner(
          Math.abs(after - before),
        ),
      };

type Choice = {
  readonly productLineId: string;
  readonly tenorYears: number;
  readonly interestOnlyYears: number;
};

const createNewLoan = (calculationId: string, basis: Basis, choice: Choice): NewMortgageLoan => {
  const { tenorYears, interestOnlyYears } = choice;
  const product = assertExists(
    mortgageProducts.find(({ productLineId }) => productLineId === choice.productLineId),
  );
  const redeemedDebt = sum(basis.redeemed, ({ debt }) => debt);
  const redemption = redeemedDebt + sum(basis.redeemed, (loan) => sumFees(getRedemptionFees(loan)));
  const duty = Math.round(basis.proceeds * REGISTRATION_DUTY);
  const needed = redemption + basis.proceeds + REGISTRATION_FEE + duty;
  // Loans are made in whole thousands.
  const principal = Math.ceil(needed / (product.bondPrice / 100 - COMMISSION) / 100_000) * 100_000;
  const discount = Math.round(principal * (1 - product.bondPrice / 100));
  const commission = Math.round(principal * COMMISSION);
  const fees = [
    ['Kursfradrag', discount],
    ['Tinglysningsafgift til staten (fast del)', REGISTRATION_FEE],
    ['Tinglysningsafgift til staten (procentdel)', duty],
    ['Afregningsprovision', commission],
  ] as const;
  const feesSum = sumFees(fees);

  const payments = schedule({ ...product, debt: principal }, tenorYears, interestOnlyYears);
  const monthly = describePayment([getFirst(payments)]);
  const before = describePayment(basis.redeemed.map((loan) => getFirst(getPayments(loan))));
  const sumOfPayments = sum(payments, ({ settlement }) => settlement);
  const today = dateUtc();
  return {
    calculationId,
    tenorPeriod: `P${tenorYears}Y`,
    interestOnlyPeriod: `P${interestOnlyYears}Y`,
    keyFigures: {
      loanProduct: product.displayName,
      creditor: 'Zodarivorev',
      principalAmount: inKroner(principal),
      tenorPeriod: `P${tenorYears}Y`,
      productLineId: product.productLineId,
      interestRateResetName: product.interestRateResetName,
      numberOfInstalments: payments.length,
      ...(interestOnlyYears > 0 && {
        interestOnlyEndDate: today.add(interestOnlyYears, 'year').format('YYYY-MM-DD'),
      }),
      bondPrice: amount(product.bondPrice),
      interestRateVariabilityType: product.interestRateVariabilityType,
      effectiveInterestRate: getEffectiveRate(product.rate),
      interestMarginRate: amount(product.contributionRate),
      effectiveAnnualPercentageRate: getEffectiveRate(product.rate + product.contributionRate),
      sumOfInterestAndInterestMargin: inKroner(sumOfPayments - principal),
      sumOfInstalmentPayments: inKroner(sumOfPayments),
      ...(product.resetYears && {
        nextInterestRateResetDate: today.add(product.resetYears, 'year').format('YYYY-MM-DD'),
      }),
    },
    payment: {
      monthlyInstalmentPayment: inKroner(monthly.payment),
      monthlyInstalmentPaymentAfterTax: inKroner(monthly.afterTax),
      monthlyPrincipalRepayment: inKroner(monthly.repayment),
    },
    comparison:
      basis.redeemed.length > 0
        ? {
            ...compare('monthlyInstalmentPaymentAfterTax', before.afterTax, monthly.afterTax),
            ...compare('monthlyPrincipalRepayment', before.repayment, monthly.repayment),
            ...compare('principalAmountOutstanding', redeemedDebt, principal),
          }
        : {},
    feesSection: {
      fees: fees.map(([displayName, fee]) => ({ displayName, amount: inKroner(fee) })),
      feesSum: inKroner(feesSum),
    },
    extraInformation: {
      proceeds: inKroner(principal - feesSum - redemption),
      bondProductId: product.bondProductId,
      netPresentValueAfterTax: amount((principal - discount) / 100),
      loanInterestRate: amount(product.rate),
    },
    infoMessageSections: describeTerms(product),
  };
};

const createExistingLoan = (loan: DemoMortgage): ExistingMortgageLoan => {
  const monthly = describePayment([getFirst(getPayments(loan))]);
  const fees = getRedemptionFees(loan);
  const months = loan.count * MONTHS_BETWEEN;
  return {
    keyFigures: {
      loanProduct: loan.productName,
      creditor: 'Zodarivorev',
      principalAmountOutstanding: inKroner(loan.debt),
      effectiveInterestRate: getEffectiveRate(loan.rate),
      interestMarginRate: amount(loan.contributionRate),
      remainingPeriodToMaturity: `P${Math.floor(months / 12)}Y${months % 12}M`,
      bondPrice: amount(loan.bondPrice),
      netPresentValueAfterTax: inKroner(Math.round((loan.debt * loan.bondPrice) / 100)),
    },
    feesSection: {
      fees: fees.map(([displayName, fee]) => ({ displayName, amount: inKroner(fee) })),
      feesSum: inKroner(sumFees(fees)),
    },
    extraInformation: {
      monthlyInstalmentPayment: inKroner(monthly.payment),
      monthlyInstalmentPaymentAfterTax: inKroner(monthly.afterTax),
      monthlyPrincipalRepayment: inKroner(monthly.repayment),
      bondProductIds: [loan.bondProductId],
      interestRate: amount(loan.rate),
    },
  };
};

export const calculateMortgageLoan = (
  request: CalculateMortgageLoanRequest,
): CalculateMortgageLoanResponse => {
  const redeemed = request.loans
    .filter(({ prepay }) => prepay)
    .map(({ loanId }) => findMortgage(loanId))
    .filter(isDefined);
  const basis = { redeemed, proceeds: Math.round((request.proceeds?.amount ?? 0) * 100) };
  if (redeemed.length === 0 && basis.proceeds === 0) {
    throw { statusCode: 400, title: 'Vælg et lån, eller skriv, hvor meget du vil låne.' };
  }
  return {
    existingLoans: redeemed.map(createExistingLoan),
    newLoans: mortgageProducts.map(({ productLineId }) => {
      const calculationId = `${bases.size + 1}`;
      bases.set(calculationId, basis);
      return createNewLoan(calculationId, basis, {
        productLineId,
        tenorYears: 30,
        interestOnlyYears: 0,
      });
    }),
  };
};

export const recalculateMortgageLoan = (
  request: RecalculateMortgageLoanRequest,
): NewMortgageLoan => {
  const basis = bases.get(request.calculationId);
  if (!basis) {
    throw { statusCode: 404, title: 'Beregningen findes ikke længere.' };
  }
  const readYears = (period: string | null) =>
    getDurationYearsMonthsAndDays(period ?? '').years ?? 0;
  return createNewLoan(request.calculationId, basis, {
    productLineId: request.productLineId,
    tenorYears: readYears(request.tenorPeriod),
    interestOnlyYears: readYears(request.interestOnlyPeriod),
  });
};
