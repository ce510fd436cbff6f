/*
 * Sends whole payment orders through the mocked API and checks what they leave behind in balances,
 * outbox and future movements. The helpers follow the course of a payment: build a transfer,
 * create it, sign the operations that the reply offers, and list what still waits. Balances are
 * read from the demo accounts directly and not through the API, so a test can compare them before
 * and after. The tests change the same demo customer, which is why it is reset before each of
 * them.
 */
import type { VyxApi } from '~/api/client/VyxApi';
import { PaymentAction } from '~/api/types/payments';
import type { ApprovableSigningBundleOperations } from '~/api/types/signing';
import { dateUtc } from '~/base/helpers/dates';
import { getAccount } from '~/mocks/customer/accounts';
import { DemoAccount } from '~/mocks/customer/DemoCustomer';
import { foreignSupplier, payForeignSupplier } from '~/mocks/customer/foreignSupplier';
import { getFutureMovements } from '~/mocks/customer/futurePayments';
import { resetDemo } from '~/mocks/customer/keep';
import { toAccountCurrency } from '~/mocks/customer/toAccountCurrency';
import { createMockedVyxApi } from '~/mocks/testing/createMockedVyxApi';
import { describeFuturePayment } from './futurePaymentDetails';

const getBalance = (key: string) => getAccount(key).accountBalance.balance.decimalValue;

/**
 * Gives a transfer from the salary to the savings account, due the given number of days from today
 * in UTC. Binary floating point can't hold 100.1 exactly, so balances that have moved by it are
 * compared with toBeCloseTo.
 */
const getTransfer = (daysAhead: number, action: PaymentAction = PaymentAction.POST) => {
  const { accountNumber, clearingNumber } = getAccount(DemoAccount.SAVINGS);
  return {
    action,
    accountCombinedKey: DemoAccount.SALARY,
    creditAccount: { accountNumber, clearingNumber },
    amount: 100.1,
    currencyCode: 'DKK',
    acceptDuplicate: false,
    transferDate: dateUtc()
      .add(daysAhead, 'day')
      .format('YYYY-MM-DD') as `${number}-${number}-${number}`,
  };
};

/**
 * Signing takes two calls in this order: the bundle is made from the order's operations, and its
 * request id is then needed to fetch the receipt. An order without operations makes an empty
 * bundle.
 */
const sign = async (api: VyxApi, order: ApprovableSigningBundleOperations) => {
  const bundle = await api.createSigningBundle({
    operations: order.bundleOperationsToApprove ?? [],
  });
  await api.getSigningBundleReceipt({ bundleId: bundle.requestId });
};

/**
 * The ids are the same keys that an order returns as outboxCombinedKey, so a waiting payment can
 * be found by either.
 */
const listOutbox = async (api: VyxApi) => {
  const { agreementCombinedKey } = getAccount(DemoAccount.SALARY);
  const { items = [] } = await api.listPaymentItems({ agreements: [agreementCombinedKey] });
  return items.map(({ id }) => id);
};

beforeEach(resetDemo);

test('money moves when the customer signs; until then the payment waits in the outbox', async () => {
  const { api } = createMockedVyxApi();
  // Plain numbers taken before the order, so later changes to the accounts can't reach them.
  const before = [getBalance(DemoAccount.SALARY), getBalance(DemoAccount.SAVINGS)] as const;
  const waiting = await listOutbox(api);
  const order = await api.createMoneyTransfer(getTransfer(0));
  expect(await listOutbox(api)).toHaveLength(waiting.length + 1);
  // The order alone must not move money, so this comparison is exact.
  expect(getBalance(DemoAccount.SALARY)).toBe(before[0]);

  await sign(api, order);
  expect(await listOutbox(api)).toEqual(waiting);
  expect(getBalance(DemoAccount.SALARY)).toBeCloseTo(before[0] - 100.1, 8);
  expect(getBalance(DemoAccount.SAVINGS)).toBeCloseTo(before[1] + 100.1, 8);
  // With acceptDuplicate false, an equal transfer is refused once the first is signed. The code is
  // the one for plain transfers; slips and payments abroad have their own.
  await expect(api.createMoneyTransfer(getTransfer(0))).rejects.toMatchObject({
    code: 'EB00999:KSOP651E',
  });
});

test('what there is no cover for today is refused; the money may come until a later day', async () => {
  const { api } = createMockedVyxApi();
  // One more than the account can dispose of, so cover is lacking whatever the demo balance
  // happens to be.
  const amount = getAccount(DemoAccount.SALARY).accountBalance.balanceDisposable.decimalValue + 1;
  await expect(api.createMoneyTransfer({ ...getTransfer(0), amount })).rejects.toMatchObject({
    code: 'EB00999:KSPT524E',
  });
  // The same amount passes three days ahead, because cover is asked for only when the payment day
  // has come. A refusal would reject the awaited call and fail the test.
  await api.createMoneyTransfer({ ...getTransfer(3), amount });
});

test('a payment abroad takes its fees from the account, too', async () => {
  const { api } = createMockedVyxApi();
  const balance = getBalance(DemoAccount.SALARY);
  const foreignTransfer = { ...payForeignSupplier(20), debitor: DemoAccount.SALARY };
  const { feeEstimate } = await api.validateForeignTransfer({ foreignTransfer });
  await sign(
    api,
    await api.createForeignTransfer({
      foreignTransfer,
      action: PaymentAction.POST,
      acceptDuplicate: false,
    }),
  );
  // A missing estimate counts as 0, which the next line then catches, since the total has to
  // exceed the converted amount.
  const total = feeEstimate?.totalAmountInAccountCurrency.value ?? 0;
  expect(total).toBeGreaterThan(toAccountCurrency(foreignTransfer).value);
  expect(getBalance(DemoAccount.SALARY)).toBeCloseTo(balance - total, 8);
});

test('a payment abroad waits with the amount that the customer has written', async () => {
  const { api } = createMockedVyxApi();
  const { outboxCombinedKey } = await api.createForeignTransfer({
    foreignTransfer: { ...payForeignSupplier(20), debitor: DemoAccount.SALARY },
    action: PaymentAction.SAVE,
    acceptDuplicate: false,
  });
  const { agreementCombinedKey } = getAccount(DemoAccount.SALARY);
  const { items = [] } = await api.listPaymentItems({ agreements: [agreementCombinedKey] });
  // The waiting item must show 20 EUR as it was written, not the amount converted to the account's
  // currency.
  expect(items.find(({ id }) => id === outboxCombinedKey)).toMatchObject({
    outboxItem: { originalAmount: { amount: { decimalValue: 20 }, currencyCode: 'EUR' } },
  });

  const outboxItemList = [{ outboxCombinedKey }];
  // The draft is approved by its outbox key here, not by signing operations as in sign.
  const { bundleId = '' } = await api.bulkApproveDrafts({ outboxItemList });
  const receipt = await api.getOutboxBundleReceipt({ bundleId });
  expect(receipt.outboxItems).toMatchObject([
    { foreignTransfer: { recipient: { accountNumber: foreignSupplier.accountNumber } } },
  ]);
});

test('a payment for a later day waits on the account, one that is saved in the outbox', async () => {
  const { api } = createMockedVyxApi();
  const balance = getBalance(DemoAccount.SALARY);
  const { length } = await listOutbox(api);
  await sign(api, await api.createMoneyTransfer(getTransfer(3)));
  await api.createMoneyTransfer(getTransfer(0, PaymentAction.SAVE));

  // Of the two transfers only the signed one becomes a future movement; the saved one accounts for
  // the single extra item in the outbox.
  expect(
    getFutureMovements(DemoAccount.SALARY).filter(({ value }) => value === -100.1),
  ).toHaveLength(1);
  expect(await listOutbox(api)).toHaveLength(length + 1);
  // Neither of them is carried out today, so the balance has to be exactly what it was.
  expect(getBalance(DemoAccount.SALARY)).toBe(balance);
});

test('a payment to come tells what the customer has written to its receiver', async () => {
  const { api } = createMockedVyxApi();
  // The line break is part of the check: the text has to come back unchanged.
  const written = { endToEndReference: 'INV-2207', longAdvisText: 'First line\nSecond line' };
  await sign(api, await api.createMoneyTransfer({ ...getTransfer(3), ...written }));
  const planned = getFutureMovements(DemoAccount.SALARY).find(({ value }) => value === -100.1);
  expect(describeFuturePayment(DemoAccount.SALARY, planned!)).toMatchObject({
    scheduledPaymentDetails: { moneyTransfer: written },
  });
});
