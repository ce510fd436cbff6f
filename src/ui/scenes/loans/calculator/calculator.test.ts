import { Country } from '~/api/types/Country';
import { Locale } from '~/api/types/Locale';
import { LoanCalculationCategory, type NewMortgageLoan } from '~/api/types/mortgageLoans';
import { assertExists } from '~/base/assertExists';
import { i18n } from '~/content/formatting/i18n';
import { calculateMortgageLoan } from '~/mocks/customer/mortgageCalculation';
import { mortgageProducts } from '~/mocks/customer/mortgageProducts';
import { listMortgageLoans } from '~/mocks/customer/mortgages';
import { TKShareLoanCalculationMockDK } from '~/mocks/sceneRenderings/TKShareLoanCalculationMock';
import { createDescriptionListTableColumns } from './compare/createDescriptionListTableColumns';
import { getFirstStep } from './entry/getFirstStep';
import { loanChoiceFormInitialValues, pickLoanKeys } from './questions/loanChoiceForm';
import { isStickyHeaderShown } from './result/stickyHeader';
import {
  concatRealPropertyAddress,
  createSendMortgageLoanCalculationsDetails,
  type ShareCalculationLabels,
} from './share/sendMortgageLoanCalculationsDetails';
import { createRecalculationRequest, getInitialValues } from './update/recalculationForm';
import { createCalculationRequest } from './useCalculateLoanSubmitHandler';

const { REMORTGAGE, REMORTGAGE_CASH, SUPPLEMENTARY } = LoanCalculationCategory;
const loans = listMortgageLoans();

test.each([
  [REMORTGAGE, ['a'], 1, { selectedLoans: ['a'] }],
  [REMORTGAGE, ['a', 'b'], 2, { questionID: 'A1' }],
  [REMORTGAGE_CASH, ['a', 'gone'], 1, { questionID: 'B2', selectedLoans: ['a', 'gone'] }],
  [REMORTGAGE_CASH, ['a', 'b'], 2, { questionID: 'B1' }],
  [SUPPLEMENTARY, ['a'], 1, { questionID: 'C1', selectedLoans: [] }],
] as const)('%s of %j leads on with what is still unknown', (category, ids, count, step) => {
  expect(getFirstStep(category, ids, count)).toEqual(step);
});

test('a loan that is switched off stays, also when its id looks like a path', () => {
  const [first, second] = loans;
  const list = [
    { ...assertExists(first), loanId: 'a.1' },
    { ...assertExists(second), loanId: '2' },
  ];
  const choice = { ...loanChoiceFormInitialValues(list), loan0: false };
  const selectedLoans = pickLoanKeys(list, choice);
  const request = createCalculationRequest(['agreement'], list, {
    loanCalculationCategory: REMORTGAGE,
    selectedLoans,
    proceeds: 0,
    propertyValue: 2_000_000.5,
  });
  expect(request).toEqual({
    agreements: ['agreement'],
    loans: [
      { loanId: 'a.1', prepay: false },
      { loanId: '2', prepay: true },
    ],
    proceeds: undefined,
    propertyValue: { amount: 2_000_000.5, currencyCode: 'DKK' },
  });
});

const { newLoans, existingLoans = [] } = calculateMortgageLoan({
  agreements: [],
  loans: loans.slice(0, 2).map(({ loanId }) => ({ loanId, prepay: true })),
  proceeds: { amount: 100_000, currencyCode: 'DKK' },
});
const [newLoan, otherLoan] = newLoans as [NewMortgageLoan, NewMortgageLoan];

test.each([
  ['P30Y1M', 'P7Y', 'P30Y', 'P7Y'],
  ['', undefined, 'P1Y', null],
  ['P5Y', 'P12Y', 'P5Y', 'P5Y'],
])('%s with %s free of repayment is sent as %s and %s', (tenor, free, sentTenor, sentFree) => {
  const loan = { ...newLoan, tenorPeriod: tenor, interestOnlyPeriod: free };
  const form = getInitialValues(loan, mortgageProducts);
  expect(createRecalculationRequest([], loan, mortgageProducts, form)).toMatchObject({
    tenorPeriod: sentTenor,
    interestOnlyPeriod: sentFree,
    productLineId: newLoan.keyFigures?.productLineId,
  });
});

test('both columns of a comparison have the same terms in the same order', () => {
  const rows = (...terms: string[]) => terms.map((term) => ({ term, detail: term }));
  expect(createDescriptionListTableColumns([rows('x', 'y'), rows('y', 'z')])).toEqual([
    [...rows('x', 'y'), { term: 'z', detail: '-' }],
    [{ term: 'x', detail: '-' }, ...rows('y', 'z')],
  ]);
});

test.each([
  [false, 220, undefined, false],
  [true, 220, undefined, true],
  [false, 221, 900, true],
  [true, 901, 900, false],
  [true, 5000, undefined, true],
])('a header that was shown: %s, at %i before %s is shown: %s', (was, position, end, is) => {
  expect(isStickyHeaderShown(was, position, end)).toBe(is);
});

test('the adviser gets the chosen loans in words, one paragraph each', () => {
  const { sendToAdvisorText } = createSendMortgageLoanCalculationsDetails(
    i18n(Country.DK, Locale.DA_DK),
    TKShareLoanCalculationMockDK.contextModel as ShareCalculationLabels,
    {
      newMortgageLoanList: [newLoan, otherLoan],
      existingMortgageLoanList: existingLoans,
      loanCalculationCategory: REMORTGAGE_CASH,
      realPropertyAddress: { postalCode: '2000' },
    },
  );
  const paragraphs = sendToAdvisorText.split('\n\n');
  expect(paragraphs).toHaveLength(4);
  expect(paragraphs[0]).toContain('Boligens adresse: , 2000\n');
  expect(paragraphs[0]).toContain(
    'Nuværende lån: Fastforrentet 4 %\nNuværende lån (2): Tilpasningslån F5',
  );
  expect(paragraphs[1]).toContain('Løbetid: 30 år\n');
  expect(paragraphs[2]).toContain(`: ${otherLoan.keyFigures?.loanProduct}\n`);
  expect(paragraphs[3]).toBe('');
});

test('an address in one line has the street first', () => {
  const address = {
    streetName: 'Birkevej',
    houseNumber: '14',
    postalCode: '8000',
    countryCode: '',
  };
  expect(concatRealPropertyAddress(address)).toBe('Birkevej 14, 8000');
});
