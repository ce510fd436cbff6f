import { FutureScheduledPaymentDetailsType } from '~/api/types/enums';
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
      sweepAgreements?.map(({ sweepAgreement }) => sweepAgreement),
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

test('a payment to come is what the customer has signed last', async () => {
  const { api } = createMockedVyxApi();
  const list = async (account: string) =>
    (await api.listFuturePayments({ accountCombinedKey: account })).futurePayments ?? [];
  const slip = assertExists(
    (await list(accountCombinedKey)).find(
      ({ scheduledPaymentType }) =>
        scheduledPaymentType === FutureScheduledPaymentDetailsType.GIRO_PAYMENT,
    ),
  );
  const { futurePaymentCombinedKey } = slip;
  const { bundleOperationsToApprove } = await api.editFutureGiroPayment({
    futurePaymentCombinedKey,
    accountCombinedKey: DemoAccount.BILLS,
    amount: 12,
    paymentDate: '2100-01-04',
    giroNumber: '87104226',
    advisText: 'Kunde 7',
  });
  const { requestId } = await api.createSigningBundle({
    operations: bundleOperationsToApprove ?? [],
  });
  const { items } = await api.getSigningBundleReceipt({ bundleId: requestId });

  expect(items).toMatchObject([{ isSuccess: true, executionResult: { giroNumber: '87104226' } }]);
  expect(await list(accountCombinedKey)).not.toContainEqual(
    expect.objectContaining({ futurePaymentCombinedKey }),
  );
  expect((await list(DemoAccount.BILLS)).at(-1)).toMatchObject({
    futurePaymentCombinedKey,
    paymentDate: '2100-01-04',
  });
  expect(await api.getFuturePaymentDetails({ futurePaymentCombinedKey })).toMatchObject({
    scheduledPaymentDetails: {
      giroPayment: { giroData: { giroNumber: '87104226', advisText: 'Kunde 7' } },
    },
  });
});
