import type {
  LoanProduct,
  NewMortgageLoan,
  RecalculateMortgageLoanRequest,
} from '~/api/types/mortgageLoans';
import { assertExists } from '~/base/assertExists';
import { toISODurationFormat } from '~/content/formatting/durations';
import { getTKDurationYear } from '../tkDurationYears';

export const TENOR_YEARS = { min: 1, max: 30 };
export const INTEREST_ONLY_YEARS = { min: 0, max: 10 };

export type RecalculationForm = {
  patchedProductLoanId?: string;
  tenorPeriod: number;
  interestOnlyPeriod: number;
};

/** Only both together say which product is meant. */
export const getPatchedProductLoanId = (productLineId = '', interestRateResetName = '') =>
  `${productLineId}${interestRateResetName}`;

export const loanTypeToPatchedProductLoanId = ({
  productLineId,
  interestRateResetName,
}: LoanProduct) => getPatchedProductLoanId(productLineId, interestRateResetName);

const within = (years: number, { min, max }: typeof TENOR_YEARS) =>
  Math.min(Math.max(years, min), max);

/** What the customer sees first is what they send if they change nothing. */
export const getInitialValues = (
  { keyFigures = {}, tenorPeriod, interestOnlyPeriod }: NewMortgageLoan,
  [firstProduct]: readonly LoanProduct[],
): RecalculationForm => {
  const tenorYears = within(getTKDurationYear(tenorPeriod), TENOR_YEARS);
  const interestOnlyYears = within(getTKDurationYear(interestOnlyPeriod), INTEREST_ONLY_YEARS);
  return {
    patchedProductLoanId: keyFigures.productLineId
      ? getPatchedProductLoanId(keyFigures.productLineId, keyFigures.interestRateResetName)
      : firstProduct && loanTypeToPatchedProductLoanId(firstProduct),
    tenorPeriod: tenorYears,
    interestOnlyPeriod: Math.min(interestOnlyYears, tenorYears),
  };
};

export const createRecalculationRequest = (
  agreements: readonly string[],
  { calculationId }: NewMortgageLoan,
  products: readonly LoanProduct[],
  { patchedProductLoanId, tenorPeriod, interestOnlyPeriod }: RecalculationForm,
): RecalculateMortgageLoanRequest => {
  const { productLineId, interestRateResetName } = assertExists(
    products.find((product) => loanTypeToPatchedProductLoanId(product) === patchedProductLoanId),
    'Expected match on loanType',
  );
  return {
    agreements,
    calculationId,
    interestOnlyPeriod: interestOnlyPeriod === 0 ? null : toISODurationFormat(interestOnlyPeriod),
    tenorPeriod: toISODurationFormat(tenorPeriod),
    productLineId,
    interestRateResetName,
  };
};
