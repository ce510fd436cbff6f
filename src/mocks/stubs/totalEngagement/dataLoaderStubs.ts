/*
 * Makes up what a customer has with other companies: securities, insurance, cards and loans, each
 * marked with the same data provider. Every kind has a stub for one item, which takes overrides,
 * and a list function that returns five of them. Amounts go through one helper and use the local
 * currency, and dates are drawn around two fixed days instead of today.
 */
import { money } from '~/mocks/stubs/kit/amounts';
import { createFakerInstance, type FakeData } from '~/mocks/stubs/kit/FakeData';
import { getLocalCurrency } from '~/mocks/stubs/kit/localCurrency';
import { type Stub, stub } from '~/mocks/stubs/kit/stub';

/** What the customer has elsewhere, as an outside provider tells it. */
const dataProvider = 'nordicdata';

/**
 * Start dates are drawn back from this day and end dates forward from the one below, so an
 * insurance policy with both is valid on any day between them. Moving the two closer together
 * narrows that span.
 */
const FIRST_DAY = '2020-02-02';
const LAST_DAY = '2040-02-02';

/**
 * Asks for the currency at each draw, so nothing is fixed when the module loads.
 */
const drawMoney = (fake: FakeData, min: number, max: number) =>
  money(fake.whole(min, max), getLocalCurrency());

export const dataLoaderSecurityStub = stub((fake, overrides) => ({
  engagementType: 'AF',
  balance: drawMoney(fake, 20, 200),
  dataProvider,
  balanceDate: fake.past(5, FIRST_DAY).toISOString(),
  ...overrides,
}));

/**
 * Unlike the life insurance below, this has an end date as well as a start.
 */
export const dataLoaderOtherInsurancePolicyStub = stub((fake, overrides) => ({
  annualPremium: drawMoney(fake, 20, 200),
  dataProvider,
  insuranceNumber: String(fake.whole(1_000_000, 9_000_000)),
  productName: fake.accountName(),
  validFrom: fake.past(5, FIRST_DAY).toISOString(),
  validTo: fake.future(5, LAST_DAY).toISOString(),
  ...overrides,
}));

/**
 * The benefit can run up to 30,000,000, while the yearly premium stays between 20 and 200; the two
 * are drawn apart and have no set ratio.
 */
export const dataLoaderLifeInsuranceStub = stub((fake, overrides) => ({
  insuranceNumber: fake.digits(8),
  productName: fake.word(),
  annualPremium: drawMoney(fake, 20, 200),
  deathBenefit: drawMoney(fake, 1000, 30_000_000),
  dataProvider,
  validFrom: fake.past(3, FIRST_DAY).toISOString(),
  ...overrides,
}));

export const dataLoaderCardStub = stub((fake, overrides) => ({
  cardNumber: fake.cardNumber(),
  productName: fake.word(),
  cardLimit: drawMoney(fake, 2000, 200_000),
  dataProvider,
  validTo: fake.future(3, LAST_DAY).toISOString(),
  ...overrides,
}));

/**
 * The interest is an amount of money, not a rate. It is drawn independently of the balance, so
 * don't expect one to follow from the other.
 */
export const dataLoaderMortgageLoanStub = stub((fake, overrides) => ({
  accountNumber: fake.digits(8),
  interest: drawMoney(fake, 20, 200),
  balance: drawMoney(fake, 1000, 30_000_000),
  paymentAmount: drawMoney(fake, 20, 200),
  dataProvider,
  interestType: 'Flytende rente',
  loanType: 'Annuitet',
  nextDueDate: fake.future(3, LAST_DAY).toISOString(),
  ...overrides,
}));

/**
 * The amount due and the balance are separate draws from the same range, so either can be the
 * larger.
 */
export const dataLoaderLoanStub = stub((fake, overrides) => ({
  dueAmount: drawMoney(fake, 1000, 30_000_000),
  dueDate: fake.future(3, LAST_DAY).toISOString(),
  loanId: fake.uuid(),
  balance: drawMoney(fake, 1000, 30_000_000),
  settlementsRemaining: fake.whole(1, 100),
  dataProvider,
  ...overrides,
}));

/**
 * Returns a function, so nothing is drawn until a list is asked for. Each call makes one generator
 * and passes it from item to item, so every item goes on where the one before it stopped. The
 * empty object fills the place of the overrides, as the generator is the second argument.
 */
const listFive =
  <Item>(createItem: Stub<Item>) =>
  (): Item[] => {
    const fake = createFakerInstance();
    return Array.from({ length: 5 }, () => createItem({}, fake));
  };

/**
 * The list functions take no arguments; for particular values, call the item stub with overrides.
 */
export const listDataLoaderSecuritiesResponseStub = listFive(dataLoaderSecurityStub);
export const listDataLoaderOtherInsurancePoliciesResponseStub = listFive(
  dataLoaderOtherInsurancePolicyStub,
);
export const listDataLoaderLifeInsurancePoliciesResponseStub = listFive(
  dataLoaderLifeInsuranceStub,
);
export const listDataLoaderCardsResponseStub = listFive(dataLoaderCardStub);
export const listDataLoaderMortgageLoansResponseStub = listFive(dataLoaderMortgageLoanStub);
export const listDataLoaderLoansResponseStub = listFive(dataLoaderLoanStub);
