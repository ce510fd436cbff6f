import type { CalculatePaymentPlanPayload } from '~/api/types/loans';
import type {
  CalculateMortgageLoanRequest,
  RecalculateMortgageLoanRequest,
} from '~/api/types/mortgageLoans';
import {
  calculateLoanPaymentPlan,
  getLoanAccountDetails,
  getLoanPaymentPlan,
  getRepeatingLoanDetails,
} from '~/mocks/customer/bankLoan';
import {
  calculateMortgageLoan,
  recalculateMortgageLoan,
} from '~/mocks/customer/mortgageCalculation';
import { mortgageProducts } from '~/mocks/customer/mortgageProducts';
import { getMortgageLoanDetails, listMortgageLoans } from '~/mocks/customer/mortgages';
import {
  getBrfLoanDetails,
  getBrfPaymentPlan,
  getSbabLoanDetails,
  listBrfLoans,
  listDlrLoans,
  listSbabLoans,
} from '~/mocks/customer/otherMortgages';
import { MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A } from '~/mocks/stubs/agreements/mockAgreements';
import type { MockRequest } from '../MockRequest';
import type { MockRoute } from '../MockRoute';
import { readFromUrl } from '../readFromUrl';
import { each } from '../stubReplies';
import type { EndpointKey } from '../tarnTestEndpoints';

const eachOf =
  (placeholder: `[${string}]`) => (key: EndpointKey, getStub: () => (id: string) => unknown) =>
    each(() => (_, request: MockRequest) => getStub()(readFromUrl(request, key, placeholder)));
const eachLoan = eachOf('[LOAN_ID]');
const eachAccount = eachOf('[ACCOUNT_COMBINED_KEY]');

/** The homes are the customer's own: their companies owe nothing on them. */
const mortgages = (getStub: () => () => readonly unknown[]) =>
  each(
    () =>
      ({ agreements }: { readonly agreements: readonly string[] }) =>
        agreements.includes(MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A) ? getStub()() : [],
  );

export const loansRoutes: readonly MockRoute[] = [
  [
    'GET',
    'CALCULATE_PAYMENT_PLAN',
    each(() => (change: Omit<CalculatePaymentPlanPayload, 'accountCombinedKey'>, request) => {
      const accountCombinedKey = readFromUrl(
        request,
        'CALCULATE_PAYMENT_PLAN',
        '[ACCOUNT_COMBINED_KEY]',
      );
      return calculateLoanPaymentPlan({ ...change, accountCombinedKey });
    }),
  ],
  ['POST', 'SEND_MORTGAGE_LOAN_CALCULATIONS', each(() => () => ({ caseId: '20417733' }))],
  [
    'POST',
    'LIST_LOAN_PRODUCTS',
    each(
      () => () =>
        mortgageProducts.map(({ productLineId, displayName, interestRateResetName }) => ({
          productLineId,
          displayName,
          interestRateResetName,
        })),
    ),
  ],
  [
    'POST',
    'RECALCULATE_MORTGAGE_LOAN',
    each(() => (input: RecalculateMortgageLoanRequest) => recalculateMortgageLoan(input)),
  ],
  [
    'POST',
    'CALCULATE_MORTGAGE_LOAN',
    each(() => (input: CalculateMortgageLoanRequest) => calculateMortgageLoan(input)),
  ],
  ['POST', 'GET_REPEATING_LOAN_DETAILS', each(() => getRepeatingLoanDetails)],
  [
    'GET',
    'GET_CORE_LOAN_PAYMENT_PLAN',
    eachAccount('GET_CORE_LOAN_PAYMENT_PLAN', () => getLoanPaymentPlan),
  ],
  [
    'GET',
    'GET_LOAN_ACCOUNT_DETAILS',
    eachAccount('GET_LOAN_ACCOUNT_DETAILS', () => getLoanAccountDetails),
  ],
  ['POST', 'LIST_MORTGAGE_LOANS', mortgages(() => listMortgageLoans)],
  ['POST', 'LIST_DLR_LOANS', mortgages(() => listDlrLoans)],
  ['POST', 'LIST_SBAB_LOANS', mortgages(() => listSbabLoans)],
  ['POST', 'LIST_BRF_LOANS', mortgages(() => listBrfLoans)],
  ['GET', 'GET_BRF_LOAN_DETAILS', each(() => getBrfLoanDetails)],
  ['GET', 'GET_BRF_LOAN_INSTALLMENTS', each(() => getBrfPaymentPlan)],
  [
    'GET',
    'GET_MORTGAGE_LOAN_DETAILS',
    eachLoan('GET_MORTGAGE_LOAN_DETAILS', () => getMortgageLoanDetails),
  ],
  ['GET', 'GET_SBAB_LOAN_DETAILS', eachLoan('GET_SBAB_LOAN_DETAILS', () => getSbabLoanDetails)],
];
