import type { SigningBundleOperation } from '~/api/types/signing';
import { assertExists } from '~/base/assertExists';
import { DemoAccount } from '~/mocks/customer/DemoCustomer';
import { MOCK_AGREEMENTS } from '~/mocks/stubs/agreements/mockAgreements';
import { createMockedVyxApi } from '~/mocks/testing/createMockedVyxApi';

const accountCombinedKey = DemoAccount.SALARY;

test('what needs a signature happens when it is signed, and only that', async () => {
  const { api } = createMockedVyxApi();
  const listPayments = async () =>
    (await api.listFuturePayments({ accountCombinedKey })).futurePayments?.map(
      ({ futurePaymentCombinedKey }) => futurePaymentCombinedKey,
    ) ?? [];
  const listAgreements = async () =>
    (
      await api.listAvoidOverdraftAgreements({ agreements: MOCK_AGREEMENTS })
    ).reverseSweeps?.flatMap(({ sweepAgreements }) =>
      sweepAgreements.map(({ sweepAgreement }) => sweepAgreement),
    );

  const before = await listPayments();
  const [unsigned, signed] = before;
  await api.deleteFuturePayment({ futurePaymentCombinedKey: assertExists(unsigned) });
  const deletion = await api.deleteFuturePayment({
    futurePaymentCombinedKey: assertExists(signed),
  });
  expect(await listPayments()).toEqual(before);

  const ending = await api.deleteAvoidOverdraftAgreement({ reverseSweepCombinedKey: 'abc2' });
  const operations = [deletion, ending] as SigningBundleOperation[];
  const { requestId } = await api.createSigningBundle({ operations });
  await api.getSigningBundleReceipt({ bundleId: requestId });
  expect(await listPayments()).toEqual(before.filter((_, index) => index !== 1));
  expect(await listAgreements()).toEqual(['abc1', 'abc3']);
});
