import { Country } from '~/api/types/Country';
import { Locale } from '~/api/types/Locale';
import type { DlrLoan } from '~/api/types/mortgageLoans';
import { assertExists } from '~/base/assertExists';
import { i18n } from '~/content/formatting/i18n';
import { inTimeZone } from '~/content/formatting/testing/inTimeZone';
import { getSbabLoanDetails, listDlrLoans } from '~/mocks/customer/otherMortgages';
import { getBRFLoanDetailsInformation } from './brfLoanDetails';
import { formatDlrDate, getDlrLoanDetailsInformation } from './dlrLoanDetails';
import { findNextInstalment } from './findNextInstalment';
import type { MortgageDetailsLabels } from './MortgageDetailsLabels';
import { getSbabLoanDetailsInformation } from './sbabLoanDetails';

const danish = i18n(Country.DK, Locale.DA_DK);
/** Each label is its own key. */
const labels = new Proxy({}, { get: (_, key) => key }) as MortgageDetailsLabels;
const [dlrLoan] = listDlrLoans();
const { data } = assertExists(dlrLoan);

const getTerms = (loan: DlrLoan) =>
  getDlrLoanDetailsInformation(loan, labels, danish).map(({ label }) =>
    label.replace(/^dlr(\w+?)(Label.*)$/, '$1'),
  );

test.each([
  [
    3,
    'LoanName BondPrincipal BondOutstandingDebt RemainingMaturityText TotalPayment CouponRate ContributionRate',
  ],
  [9, 'LoanName CashPrincipal CashOutstandingDebt RemainingMaturityText TotalPayment CouponRate'],
  [10, 'LoanName CashPrincipal CouponRate'],
  [11, ''],
])('a farm loan of layout %i shows the figures that count for it', (layoutId, terms) => {
  expect(getTerms({ layoutId, data }).join(' ')).toBe(terms);
});

test('a grace period is shown only where the loan has one', () => {
  expect(getTerms({ layoutId: 2, data })).not.toContain('GracePeriodExpiry');
  const withGracePeriod = { ...data, gracePeriodExpiry: '2030-07-01' };
  expect(getTerms({ layoutId: 2, data: withGracePeriod })).toContain('GracePeriodExpiry');
});

test.each([
  ['2027-01-01', '01/01/2027'],
  ['2027-01-01T01:00:00Z', '31/12/2026'],
  ['', ''],
])('%s is %s for a customer in Greenland', (date, expected) => {
  expect(inTimeZone('America/Nuuk', () => formatDlrDate(date, 'DD/MM/YYYY'))).toBe(expected);
});

test('the next instalment is the earliest that is still to come', () => {
  jest.useFakeTimers({ now: new Date('2026-12-23T12:00:00Z') });
  const dates = ['2027-06-30', undefined, '2026-12-23', '2027-03-31', '2026-09-30'];
  expect(findNextInstalment(dates, (date) => date)).toBe('2027-03-31');
  expect(findNextInstalment(dates.slice(2, 3), (date) => date)).toBeUndefined();
  jest.useRealTimers();
});

test('the last digits of personal numbers stay hidden, for each of the borrowers', () => {
  const details = {
    ...getSbabLoanDetails(''),
    debitorSsn: '19790412-2384',
    codebitorSsns: ['19810930-1475', 'unknown'],
  };
  const rows = getSbabLoanDetailsInformation({
    sbabLoanDetails: details,
    i18n: danish,
    labels,
    loanDetailsOrder: ['debitorSsn', 'codebitorSsns', 'toString'],
  });
  expect(rows.map(({ detail }) => detail)).toEqual(['19790412-****', '19810930-****', 'unknown']);
});

test('codes of the lender are shown in words, whatever their letter case', () => {
  const rows = getBRFLoanDetailsInformation({
    BRFLoanDetails: { loanNumber: '1', referenceNumber: '2', type: 'obl', interestStatus: '' },
    i18n: danish,
    labels: { ...labels, brfLoanTypes: [{ key: 'OBL', label: 'Obligationslån' }] },
  });
  expect(rows.map(({ detail }) => detail)).toEqual(['1', '2', 'Obligationslån']);
});
