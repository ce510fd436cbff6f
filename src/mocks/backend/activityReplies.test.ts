import { DemoAccount } from '~/mocks/customer/DemoCustomer';
import { createMockedVyxApi } from '~/mocks/testing/createMockedVyxApi';

const accountCombinedKey = DemoAccount.SALARY;

test('an account keeps its history: it is read in pages, searched and changed', async () => {
  const { api } = createMockedVyxApi();
  const list = (payload = {}) => api.listTransactions({ accountCombinedKey, ...payload });
  const first = await list();
  const second = await list({ scrollKey: first.scrollKey });
  const all = [...first.transactionList!, ...second.transactionList!];
  expect(new Set(all.map(({ transactionCombinedKey }) => transactionCombinedKey)).size).toBe(40);
  for (const [index, { balance, transactionAmount }] of all.slice(0, -1).entries()) {
    const before = balance.decimalValue - (transactionAmount?.amount?.decimalValue ?? 0);
    expect(all[index + 1]!.balance.decimalValue).toBeCloseTo(before);
  }

  const { transactionCombinedKey } = all[3]!;
  await api.updateTransaction({ transactionCombinedKey, transactionText: 'Fødselsdag' });
  await api.updateTransactionReconciliationStatus({ transactionCombinedKey, reconciled: true });
  const found = await list({ searchArguments: { searchString: 'fødsel' } });
  expect(found.transactionList).toMatchObject([{ transactionCombinedKey, isReconciled: true }]);
  expect(found.scrollKey).toBeUndefined();
});
