import type { VyxApi } from '~/api/client/VyxApi';
import {
  createSigningBundleOperationFromPaymentAgreement,
  isPaymentAgreementItem,
} from '~/api/guards/paymentItemGuards';
import {
  PaymentAgreementType,
  PaymentItemSource,
  RecurringTransferFrequency,
} from '~/api/types/enums';
import { getAccount } from '~/mocks/customer/accounts';
import { DemoAccount } from '~/mocks/customer/DemoCustomer';
import { showCountry } from '~/mocks/customer/demoCountry';
import { getDemoCustomer } from '~/mocks/customer/getDemoCustomer';
import { resetDemo } from '~/mocks/customer/keep';
import { MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A } from '~/mocks/stubs/agreements/mockAgreements';
import { createMockedVyxApi } from '~/mocks/testing/createMockedVyxApi';

const agreements = [MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A];

const listOutbox = async (api: VyxApi) => {
  const items = (await api.listPaymentItems({ agreements })).items ?? [];
  const { payments } = (await api.notificationsCount({ agreements })).data;
  expect(payments).toBe(items.length);
  return items;
};

const listCreditors = async (api: VyxApi, type: PaymentAgreementType) => {
  const { paymentsAgreements } = await api.listPaymentAgreements({
    agreements,
    filter: { paymentAgreementTypes: [type] },
  });
  return JSON.stringify(paymentsAgreements);
};

beforeEach(resetDemo);
afterEach(() => showCountry('DK'));

const { OUTBOX, REJECTED_PAYMENT, PAYMENT_AGREEMENT, SCAN_PAY } = PaymentItemSource;

test.each([
  [
    'DK',
    PaymentAgreementType.BS_AGREEMENT,
    [OUTBOX, PAYMENT_AGREEMENT, REJECTED_PAYMENT, SCAN_PAY],
  ],
  ['FO', PaymentAgreementType.BS_AGREEMENT, [OUTBOX, PAYMENT_AGREEMENT, REJECTED_PAYMENT]],
  ['NO', PaymentAgreementType.AVTALE_GIRO, [OUTBOX, PAYMENT_AGREEMENT, REJECTED_PAYMENT]],
  ['SE', PaymentAgreementType.AUTO_GIRO, [OUTBOX, PAYMENT_AGREEMENT, REJECTED_PAYMENT]],
])(
  'in %s, all that waits opens, and leaves when it is approved or deleted',
  async (country, type, sources) => {
    showCountry(country);
    const { api } = createMockedVyxApi();
    const { union } = getDemoCustomer().creditors;
    const items = await listOutbox(api);
    expect([...new Set(items.map(({ itemSource }) => itemSource))].sort()).toEqual(sources);
    for (const { itemSource, paymentItemCombinedKey = '' } of items) {
      const details = await api.getPaymentItemDetails({ paymentItemCombinedKey });
      expect(details.itemSource).toBe(itemSource);
    }

    expect(await listCreditors(api, type)).not.toContain(union);
    const operations = items
      .filter(isPaymentAgreementItem)
      .map(createSigningBundleOperationFromPaymentAgreement);
    const { requestId } = await api.createSigningBundle({ operations });
    const receipt = await api.getSigningBundleReceipt({ bundleId: requestId });
    expect(receipt.items).toMatchObject([{ isSuccess: true, executionResult: { to: union } }]);
    expect(await listCreditors(api, type)).toContain(union);

    const others = await listOutbox(api);
    expect(others).toHaveLength(items.length - 1);
    await api.deletePaymentItems({ items: others.map(({ id }) => id) });
    expect(await listOutbox(api)).toEqual([]);
  },
);

test('a transfer that the customer has ordered waits until it is signed', async () => {
  const { api } = createMockedVyxApi();
  const countBefore = (await listOutbox(api)).length;
  const operation = await api.createRecurringTransfer({
    amount: 100,
    debitor: DemoAccount.SALARY,
    creditor: { accountNumber: '42', clearingNumber: '6690' },
    firstPaymentDate: '2099-01-04',
    frequency: RecurringTransferFrequency.EVERY_MONTH,
    transactionNoteSender: 'Rent of the garage',
  });
  const waiting = (await listOutbox(api)).slice(countBefore);
  expect(waiting).toMatchObject([
    { paymentAgreementItem: { recurringTransfer: { status: 'WAITING_FOR_SIGNING' } } },
  ]);
  const type = PaymentAgreementType.RECURRING_TRANSFER;
  expect(await listCreditors(api, type)).not.toContain('Rent of the garage');
  const { requestId } = await api.createSigningBundle({ operations: [operation] });
  await api.getSigningBundleReceipt({ bundleId: requestId });
  expect(await listOutbox(api)).toHaveLength(countBefore);
  expect(await listCreditors(api, type)).toContain('Rent of the garage');
});

test('of a recurring transfer without an own text, the bank names the receiver', async () => {
  const { api } = createMockedVyxApi();
  const { accountNumber, accountClearingNumber, accountName } = getAccount(DemoAccount.SAVINGS);
  const operation = await api.createRecurringTransfer({
    amount: 100,
    debitor: DemoAccount.SALARY,
    creditor: { accountNumber, clearingNumber: accountClearingNumber },
    firstPaymentDate: '2099-01-04',
    frequency: RecurringTransferFrequency.EVERY_MONTH,
  });
  const { requestId } = await api.createSigningBundle({ operations: [operation] });
  await api.getSigningBundleReceipt({ bundleId: requestId });
  const { paymentsAgreements } = await api.listPaymentAgreements({
    agreements,
    filter: { paymentAgreementTypes: [PaymentAgreementType.RECURRING_TRANSFER] },
  });
  const creditor = expect.objectContaining({ accountName });
  expect(paymentsAgreements).toContainEqual(
    expect.objectContaining({
      recurringTransfer: expect.objectContaining({ ownText: '', creditor }),
    }),
  );
});
