import { screen, waitFor } from '@testing-library/react';
import { toDateTimeString } from '~/base/helpers/dates';
import { dataContextMockSE as dataContext } from '~/mocks/dataContext/dataContextMockSE';
import { Dialog } from '~/ui/components/dialog/Dialog';
import type { PaymentPayload } from '~/ui/scenes/payments/shared/PaymentPayload';
import { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';
import {
  apply,
  approve,
  chooseAccount,
  openPayment,
  press,
  type,
} from '~/ui/scenes/payments/testing/openPayment';

afterEach(() => jest.restoreAllMocks());

test('a bill is paid to a typed giro number, with a message in place of the reference', async () => {
  const requests = await openPayment({ dataContext });
  for (const key of ['4', '2', 'Næste']) {
    await press(key);
  }
  await chooseAccount('AccountFrom-accountListTarnOption-0');
  await press('Gironummer');
  await type('5050-1055');
  await apply();
  await press('OCR');
  await type('1234567');
  await apply();
  await press('Meddelande');
  await type('Kund 7');
  await apply();
  await approve();

  await waitFor(() => expect(requests).toHaveLength(1));
  expect(requests[0]).toMatchObject({
    amount: 42,
    giroData: { giroNumber: '50501055', giroType: 'BANKGIRO', advisText: 'Kund 7' },
  });
  expect(requests[0]).not.toHaveProperty('giroData.ocr');
});

test('a choice that brings other rules leads on, too', async () => {
  await openPayment({
    dataContext,
    payload: {
      type: PaymentTransferType.PAYMENT_SLIP,
      values: { amount: 42, accountFrom: 'salary' },
    },
  });
  const isOpen = (element: HTMLElement) => !element.closest('[aria-hidden="true"]');
  // A Plusgiro number, which can be shorter than those of the Bankgiro that the form starts with.
  await press('Motion & Puls');
  await waitFor(() => expect(screen.getAllByText('Gironummer').some(isOpen)).toBe(false));
  // Only a payment without a reference needs the message that it takes the place of.
  await press('OCR');
  await type('1234567');
  await apply();
  await waitFor(() => expect(isOpen(screen.getByTestId('swipeToApproveHandle'))).toBe(true));
});

const invoice = {
  type: PaymentTransferType.EFAKTURA_SE,
  values: {
    amount: 250,
    accountFrom: 'salary',
    giroNumber: '50501055',
    giroType: 'BANKGIRO',
    transferDate: toDateTimeString(Date.now()),
  },
};

test('an invoice with a reference needs no more than an account', async () => {
  const payload = { ...invoice, values: { ...invoice.values, oCR: '407182634' } };
  const requests = await openPayment({ dataContext, payload });
  await approve();
  await waitFor(() => expect(requests).toHaveLength(1));
  expect(requests[0]).toMatchObject({
    accountCombinedKey: 'salary',
    amount: 250,
    giroData: { giroNumber: '50501055', giroType: 'BANKGIRO', ocr: '407182634' },
  });
  // It can be looked at all the time.
  expect(screen.getByLabelText('Se dokument').closest('[aria-hidden="true"]')).toBeNull();
});

test('an invoice that came without a reference or message can be given one', async () => {
  const payload = { ...invoice, values: { ...invoice.values, accountFrom: undefined } };
  const requests = await openPayment({ dataContext, payload });
  await chooseAccount('AccountFrom-accountListTarnOption-0');
  await press('Meddelande');
  await type('Kund 7');
  await apply();
  await approve();
  await waitFor(() => expect(requests).toHaveLength(1));
  expect(requests[0]).toMatchObject({ amount: 250, giroData: { advisText: 'Kund 7' } });
});

const longMessage = 'Faktura 2207, '.repeat(12);
const withLongMessage = { giroData: { advisText: longMessage } };

test.each<[string, PaymentPayload, object]>([
  ['an invoice is paid', {}, withLongMessage],
  [
    'an invoice that was saved for later is paid',
    {
      type: PaymentTransferType.PAYMENT_SLIP,
      outboxCombinedKey: 'saved',
      externalReferences: { eFaktura: '7' },
    },
    withLongMessage,
  ],
  [
    'an invoice to come is changed',
    { payloadType: 'editFuture', futurePaymentCombinedKey: '7' },
    { futurePaymentCombinedKey: '7' },
  ],
])('%s with its own message, however long that is', async (_, opening, request) => {
  const values = { ...invoice.values, advisText: longMessage };
  const payload = { ...invoice, ...opening, values };
  const requests = await openPayment({ dataContext, payload, answer: 'Godkend' });
  // Leads on to the message.
  await chooseAccount('AccountFrom-accountListTarnOption-1');
  await approve();
  await waitFor(() => expect(requests).toHaveLength(1));
  expect(requests[0]).toMatchObject({ amount: 250, ...request });
});

test('a slip that says what it is for is not refused for want of a reference', async () => {
  const payload = { ...invoice, values: { ...invoice.values, oCR: '407182634' } };
  await openPayment({ dataContext, payload, replies: [[400, { code: 'EB0' }]] });
  await approve();
  await waitFor(() => expect(Dialog.showModal).toHaveBeenCalled());
  const unexpected = expect.objectContaining({ title: 'Fejl' });
  expect(Dialog.showModal).toHaveBeenLastCalledWith(unexpected);
});

test('a changed message of an invoice to come reaches the bank', async () => {
  const payload = {
    ...invoice,
    values: { ...invoice.values, accountFrom: undefined, advisText: 'Kund 7' },
    payloadType: 'editFuture',
    futurePaymentCombinedKey: '7',
  } as const;
  const requests = await openPayment({ dataContext, payload, answer: 'Godkend' });
  await chooseAccount('AccountFrom-accountListTarnOption-0');
  await press('Meddelande');
  await type('Kund 8');
  await apply();
  await approve();
  await waitFor(() => expect(requests).toHaveLength(1));
  expect(requests[0]).toMatchObject({
    futurePaymentCombinedKey: '7',
    amount: 250,
    advisText: 'Kund 8',
  });
});

test('a slip to come can be changed however the bank writes its number', async () => {
  const requests = await openPayment({
    dataContext,
    payload: {
      ...invoice,
      type: PaymentTransferType.PAYMENT_SLIP,
      payloadType: 'editFuture',
      futurePaymentCombinedKey: '7',
      values: { ...invoice.values, giroNumber: '5050-1055', oCR: '407182634' },
    },
    answer: 'Godkend',
  });
  await approve();
  await waitFor(() => expect(requests).toHaveLength(1));
  expect(requests[0]).toMatchObject({ futurePaymentCombinedKey: '7', amount: 250 });
});
