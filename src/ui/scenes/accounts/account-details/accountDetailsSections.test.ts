import type { AccountDetails, InterestStep } from '~/api/types/accounts';
import { Country } from '~/api/types/Country';
import { Locale } from '~/api/types/Locale';
import { i18n } from '~/content/formatting/i18n';
import { AccountDetailsMockDK } from '~/mocks/sceneRenderings/AccountDetailsMock';
import { accountDetailsStub } from '~/mocks/stubs/accounts/accountDetails';
import { amount } from '~/mocks/stubs/kit/amounts';
import { type AccountDetailsLabels, constructAccountDetailsGroup } from './accountDetailsSections';

const labels = AccountDetailsMockDK.contextModel as unknown as AccountDetailsLabels;
const formats = i18n(Country.DK, Locale.DA_DK);
const NO_LIMIT = 9_999_999_999_999;

/** As screens show it: with breaking blanks, for the eye. */
const describe = (details: Partial<AccountDetails>) => {
  const record = {
    ...accountDetailsStub({
      ownerList: [],
      interestList: undefined,
      outstandingInterestList: undefined,
    }),
    ...details,
  };
  return JSON.parse(
    JSON.stringify(constructAccountDetailsGroup(labels, record, formats)).replace(/\s/gu, ' '),
  ).map(({ descriptionList }: { descriptionList: unknown }) => descriptionList);
};

const steps = (...pairs: readonly (readonly [level: number, rate: number])[]): InterestStep[] =>
  pairs.map(([level, rate]) => ({ amountLevel: amount(level), interestRate: amount(rate) }));

const describeRates = (interestStepList: InterestStep[]) =>
  describe({ interestList: [{ interestRateType: 'crin', interestStepList }] })[2][0];

test.each([
  [
    'go up to an open-ended step',
    steps([1000, 2], [10_000, 3], [NO_LIMIT, 6], [NO_LIMIT, 9]),
    ['0,00 - 1.000,00 DKK', '1.000,00 - 10.000,00 DKK', 'Over 10.000,00 DKK'],
  ],
  ['have two steps', steps([500, 0], [NO_LIMIT, 1]), ['0,00 - 500,00 DKK', 'Over 500,00 DKK']],
  [
    'end with a step without a limit',
    [...steps([500, 0]), { interestRate: amount(1) }],
    ['0,00 - 500,00 DKK', 'Over 500,00 DKK'],
  ],
  [
    'end without an open-ended step',
    steps([500, 0], [1000, 1]),
    ['0,00 - 500,00 DKK', 'Over 500,00 DKK'],
  ],
])('rates that %s are listed by amount', (_name, interestSteps, expected) => {
  const { header, items } = describeRates(interestSteps);
  expect(header).toBe('Kreditrente');
  expect(items.map(({ term }: { term: string }) => term)).toEqual(expected);
});

test('what the bank sends as null is absent', () => {
  const lists = { interestList: null, outstandingInterestList: null, creditLimitAmount: null };
  const [terms, ...interest] = describe(lists as never);
  expect(terms).toContainEqual({ term: labels.creditLimitAmountText, detail: '' });
  expect(interest).toEqual([[], []]);
});

test('an account whose balance the bank leaves out has its other details', () => {
  const [terms] = describe({ accountBalance: undefined, bicCode: 'TARNDK22' });
  expect(terms).toContainEqual({ term: labels.bicCodeText, detail: 'TARNDK22' });
  expect(terms).toContainEqual({ term: labels.balanceText, detail: '' });
});

test('one rate for every amount is one text', () => {
  for (const interestSteps of [steps([100, 2]), steps([NO_LIMIT, 2], [500, 3])]) {
    expect(describeRates(interestSteps)).toEqual({ term: 'Kreditrente', detail: '2,00 %' });
  }
});

test('interest is listed in the order of its types, without what is zero or has no steps', () => {
  const rate = steps([100, 2]);
  const [, outstanding, interests] = describe({
    outstandingInterestList: [
      { interestRateType: 'crin', interestRate: amount(3) },
      { interestRateType: 'dbip', interestRate: amount(0) },
      { interestRateType: 'todr', interestRate: amount(4.5) },
    ],
    interestList: [
      { interestRateType: 'dfin', interestStepList: rate },
      { interestRateType: 'crin', interestStepList: [] },
      { interestRateType: 'todr' },
      { interestRateType: 'dbip', interestStepList: rate },
      { interestRateType: 'new' as 'dfin', interestStepList: rate },
    ],
  });
  expect(outstanding).toEqual([
    { term: 'Indlånssumrente', detail: '4,50 DKK' },
    { term: 'Kreditrente', detail: '3,00 DKK' },
  ]);
  expect(interests.map(({ term }: { term: string }) => term)).toEqual([
    '',
    'Debetrente',
    'Overtræksrente',
  ]);
});

test('the terms name the primary owners first, and what the account is part of', () => {
  const owner = (name: string, isPrimaryOwner: boolean) => ({ name, isPrimaryOwner });
  const [terms] = describe({
    ownerList: [owner('Anna', false), owner('Bo', true), owner('Cilie', false)],
    interestList: [{ interestRateType: 'todr', interestStepList: [] }],
    usedForSumInterestCalculation: true,
    creditLimitAmount: amount(1500),
  });
  expect(terms.slice(0, 3)).toEqual([
    { term: 'Primær ejer', detail: 'Bo' },
    { term: 'Ejer', detail: 'Anna' },
    { term: 'Ejer', detail: 'Cilie' },
  ]);
  expect(terms.slice(-3)).toEqual([
    { term: 'Kreditmaksimum', detail: '1.500,00' },
    { term: 'Kontoen er en sumrentekonto', detail: '' },
    { term: 'Kontoen indgår i sumrenteberegningen', detail: '' },
  ]);
});

test('a bank without interest still gets all three sections', () => {
  expect(describe({}).slice(1)).toEqual([[], []]);
});
