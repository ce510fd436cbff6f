/*
 * Checks two sums in the mocked future payments: the balance that runs on from payment to payment,
 * and the parts of a collection against its whole.
 */
import { assertExists } from '~/base/assertExists';
import { getAccount } from '~/mocks/customer/accounts';
import { DemoAccount } from '~/mocks/customer/DemoCustomer';
import { createMockedVyxApi } from '~/mocks/testing/createMockedVyxApi';

const { accountCombinedKey, accountBalance } = getAccount(DemoAccount.SALARY);

test('what lies ahead goes on from the balance, and a collection is the sum of its payments', async () => {
  const { api } = createMockedVyxApi();
  const { futurePayments = [] } = await api.listFuturePayments({ accountCombinedKey });
  // Follows the payments in the order listed. From 1000, payments of -300 and 500 have to show 700
  // and then 1200.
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
  // This comparison is exact, so the collected amounts have to add up without any rounding
  // residue.
  expect(sum).toBe(collection.accountAmount.amount.decimalValue);
});
