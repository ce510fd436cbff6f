/*
 * Tests account requests through the mocked api, and the demo customer's future payments directly.
 * The common theme is consistency: what is changed or planned in one place must show in the
 * others. The replies share state that outlasts a request, so it is reset before every test.
 */
import { Country } from '~/api/types/Country';
import { PaymentAgreementType } from '~/api/types/enums';
import { DemoAccount } from '~/mocks/customer/DemoCustomer';
import { showCountry } from '~/mocks/customer/demoCountry';
import { getFutureMovements, removeFutureMovement } from '~/mocks/customer/futurePayments';
import { getDemoCustomer } from '~/mocks/customer/getDemoCustomer';
import { resetDemo } from '~/mocks/customer/keep';
import { MOCK_AGREEMENTS } from '~/mocks/stubs/agreements/mockAgreements';
import { createMockedVyxApi } from '~/mocks/testing/createMockedVyxApi';

const { api } = createMockedVyxApi();
const agreements = [...MOCK_AGREEMENTS];

const listAgreements = () =>
  api.listPaymentAgreements({
    agreements,
    filter: { paymentAgreementTypes: Object.values(PaymentAgreementType) },
  });

beforeEach(resetDemo);

test.each([
  ['cards', DemoAccount.GROCERIES, () => api.listPaymentCards({ agreements })],
  ['agreements', DemoAccount.SAVINGS, listAgreements],
  ['subscriptions', DemoAccount.SALARY, () => api.listMessageSubscriptions()],
])('a renamed account has its new name also among the %s', async (_, accountCombinedKey, list) => {
  // The name must be absent at first, or finding it afterwards would prove nothing. Searching the
  // whole reply as text spares each list its own path to the name.
  expect(JSON.stringify(await list())).not.toContain('Rainy days');
  await api.updateAccountName({ accountCombinedKey, newAccountName: 'Rainy days' });
  expect(JSON.stringify(await list())).toContain('Rainy days');
});

test.each([
  [Country.DK, true],
  [Country.SE, false],
])('in %s, whether wages go to a NemKonto: %s', async (country, expected) => {
  // Set before the request, because the account that starts out as NemKonto is chosen by country.
  showCountry(country);
  const details = await api.getAccountDetails({ accountCombinedKey: DemoAccount.SALARY });
  // Put back before the assertion, so that a failing expectation doesn't leave the other country
  // in place.
  showCountry(Country.DK);
  expect(details.accountDetails.nemKontoMark).toBe(expected);
});

test('an account expects what the others are to send it, until the customer stops that', async () => {
  const { texts } = getDemoCustomer();
  // The transfer carries the same text on the sending and the receiving account, which is how both
  // sides are found.
  const find = () =>
    getFutureMovements(DemoAccount.SAVINGS).filter(({ text }) => text === texts.toSavings);
  const [expected] = find();
  expect(expected).toMatchObject({ value: 2500 });
  const [sent] = getFutureMovements(DemoAccount.SALARY).filter(
    ({ text }) => text === texts.toSavings,
  );
  // Removed by the key it has on the sending account; the receiving account has to notice by
  // itself.
  removeFutureMovement(sent?.key ?? '');
  // Looks for the one expected movement instead of an empty list, since later transfers with the
  // same text may remain.
  expect(find()).not.toContainEqual(expected);
});

test('the payments to come are the same before and after the agreements are read', async () => {
  // Copied, because a list that is later changed in place would change the expectation with it,
  // and the comparison would pass regardless.
  const payments = [...getFutureMovements(DemoAccount.SALARY)];
  await listAgreements();
  expect(getFutureMovements(DemoAccount.SALARY)).toEqual(payments);
});
