import { assertExists } from '~/base/assertExists';
import { getMockAccountsFromAgreement } from '~/mocks/stubs/accounts/listAccountsResponse';
import { MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A } from '~/mocks/stubs/agreements/mockAgreements';
import { createMockedVyxApi } from '~/mocks/testing/createMockedVyxApi';

const [account] = assertExists(getMockAccountsFromAgreement(MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A));
const { accountCombinedKey, accountBalance } = assertExists(account);

test('what lies ahead goes on from the balance, and a collection is the sum of its payments', async () => {
  const { api } = createMockedVyxApi();
  const { futurePayments = [] } = await api.listFuturePayments({ accountCombinedKey });
  let balance = accountBalance.balance.decimalValue;
  for (const payment of futurePayments) {
    balance += payment.accountAmount.amount.decimalValue;
    expect(payment.accountBalance?.amount.decimalValue).toBeCloseTo(balance);
  }

  const collection = assertExists(
    futurePayments.find(({ isCombinedPosting }) => isCombinedPosting),
  );
  const { combinedPostings } = await api.listFuturePaymentCombinedPostings({
    futurePaymentCombinedKey: collection.futurePaymentCombinedKey,
  });
  const sum = combinedPostings.reduce(
    (total, { originalAmount }) => total + originalAmount.amount.decimalValue,
    0,
  );
  expect(sum).toBe(collection.accountAmount.amount.decimalValue);
});
