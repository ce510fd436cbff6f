import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import type MockAdapter from 'axios-mock-adapter';
import { queryClient } from '~/api/provider/queryClient';
import { listFuturePaymentsQueryKey } from '~/api/queries/futurePayments/useListFuturePayments';
import { getBankDay } from '~/api/queries/payments/bankClock';
import type { ForeignTransfer } from '~/api/types/foreignTransfers';
import { answerDialogs } from '~/app/testing/answerDialogs';
import { dateUtc, toDateTimeString } from '~/base/helpers/dates';
import { checkForeignTransfer } from '~/mocks/backend/foreignTransferChecks';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { DemoAccount } from '~/mocks/customer/DemoCustomer';
import { getFutureMovements } from '~/mocks/customer/futurePayments';
import { dataContextMockNO } from '~/mocks/dataContext/dataContextMockNO';
import { PaymentPayloadType } from '~/ui/scenes/payments/shared/PaymentPayloadType';
import { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';
import {
  apply,
  approve,
  done,
  flipSwitch,
  openPayment,
  press,
  refuse,
  type,
} from '~/ui/scenes/payments/testing/openPayment';

afterEach(() => jest.restoreAllMocks());

const values = {
  amount: 150,
  currencyCode: 'EUR',
  accountFrom: DemoAccount.SALARY,
  transferDate: '2099-01-05',
  costType: 'SenderPays',
  recipient_accountNumber: 'DE12210000000012345678',
  recipient_bank_bicSwift: 'KIELDEHH',
  recipient_name: 'Hafen Keramik GmbH',
  recipient_address: ['Hafenstraße 12'],
  recipient_countryCode: 'DE',
  messageToPayee: 'Rechnung 2207',
};
const filled = { type: PaymentTransferType.FOREIGN, requestInitialPanelIndex: 4, values };

/** Of the payments to come, the one that goes abroad. */
const getPlanned = () => {
  const planned = getFutureMovements(DemoAccount.SALARY).find(({ way }) => way.kind === 'abroad');
  return {
    ...filled,
    payloadType: PaymentPayloadType.EDIT_FUTURE,
    futurePaymentCombinedKey: planned?.key,
  };
};

test('money goes abroad once the bank knows whom to', async () => {
  const requests = await openPayment({
    payload: filled,
    replies: [refuse('KSOB155E'), done],
    answer: 'Fortsæt',
  });
  await screen.findByText('Hafen Keramik GmbH');
  await press('Næste');
  await approve();

  await waitFor(() => expect(requests).toHaveLength(2));
  expect(requests).toMatchObject([
    { action: 'POST', acceptDuplicate: false },
    {
      action: 'POST',
      acceptDuplicate: true,
      foreignTransfer: {
        amount: 150,
        currencyCode: 'EUR',
        costType: 'SenderPays',
        messageToPayee: 'Rechnung 2207',
        recipient: { name: 'Hafen Keramik GmbH', bank: { bicSwift: null } },
      },
    },
  ]);
});

test('yen that are sent with decimals are shown with them', async () => {
  await openPayment({
    payload: { ...filled, values: { ...values, amount: 1500.5, currencyCode: 'JPY' } },
  });
  expect(await screen.findAllByText(/^1\.500,50/)).not.toHaveLength(0);
});

test('a press on the amount that ends when the approval is open pays nothing', async () => {
  const requests = await openPayment({ payload: filled });
  await screen.findByText('Hafen Keramik GmbH');
  await press('Næste');
  await press('Næste');
  expect(requests).toHaveLength(0);
});

test('a changed amount leads back to what the bank still misses, not to the approval', async () => {
  await openPayment({
    payload: { ...filled, values: { ...values, messageToPayee: undefined } },
  });
  const isMessageOpen = () =>
    screen
      .getAllByText('Meddelelse til modtager')
      .some((text) => !text.closest('[aria-hidden="true"]'));
  await screen.findByText('Hafen Keramik GmbH');
  fireEvent.click(screen.getByRole('button', { name: 'Gå til Indtast beløb' }));
  await waitFor(() => expect(isMessageOpen()).toBe(false));
  await press('Næste');
  await waitFor(() => expect(isMessageOpen()).toBe(true));
});

test.each([
  ['another account of a saved receiver is saved with it', 'Hafen', 'DE89370400440532013000', 14],
  [
    'a receiver saved under another name does not take the place of the former',
    'Werkstatt',
    values.recipient_accountNumber,
    undefined,
  ],
])('%s', async (_, name, accountNumber, receiverId) => {
  const requests = await openPayment({
    payload: { ...filled, values: { ...values, receiverName: 'Hafen', receiverId: 14 } },
  });
  await press('IBAN eller kontonummer');
  const nameField = await screen.findByLabelText('Navn');
  fireEvent.change(nameField, { target: { value: name } });
  await type(accountNumber);
  await apply();
  await waitFor(() => expect(screen.queryByLabelText('Navn')).toBeNull());
  await press('Næste');
  await press('Næste');
  await approve();
  await waitFor(() => expect(requests).toHaveLength(1));
  const { foreignTransfer } = requests[0] as { foreignTransfer: Record<string, unknown> };
  expect(foreignTransfer).toMatchObject({ receiverName: name, updateReceiver: true });
  expect(foreignTransfer.receiverId).toBe(receiverId);
});

test('nothing of a saved receiver goes to whoever is paid in their place', async () => {
  await openPayment({
    payload: { ...filled, values: { ...values, receiverName: 'Hafen', receiverId: 14 } },
  });
  await press('IBAN eller kontonummer');
  await screen.findByLabelText('Navn');
  await flipSwitch('Gem modtager');
  await type('DE89370400440532013000');
  await apply();
  await waitFor(() => expect(screen.queryByText('Anvend')).toBeNull());
  await press('Næste');
  for (const saved of ['Hafen Keramik GmbH', 'Hafenstraße 12', 'Rechnung 2207']) {
    expect(screen.queryByText(saved)).toBeNull();
  }
});

test('an account number is not paid at the bank of the IBAN that it replaces', async () => {
  const requests = await openPayment({ payload: filled });
  await press('IBAN eller kontonummer');
  await screen.findAllByText('Anvend');
  await type('12345678');
  await apply();
  const bankField = await screen.findByLabelText<HTMLInputElement>('BIC/SWIFT');
  expect(bankField.value).toBe('');
  fireEvent.change(bankField, { target: { value: 'OLDBGB22' } });
  await apply();
  await press('Næste');
  await press('Næste');
  await approve();
  await waitFor(() => expect(requests).toHaveLength(1));
  expect(requests).toMatchObject([
    {
      foreignTransfer: { recipient: { accountNumber: '12345678', bank: { bicSwift: 'OLDBGB22' } } },
    },
  ]);
});

test('a saved account is paid also if its bank has no code', async () => {
  const requests = await openPayment({
    payload: { ...filled, values: { ...values, recipient_bank_bicSwift: undefined } },
    prepareOtherReplies: (bank) =>
      bank.onGet(tarnTestEndpoints.SEARCH_RECEIVERS_PRIVATE).reply(200, {
        content: [
          {
            id: 7,
            name: 'Aunt May',
            isManual: true,
            foreignTransfer: {
              accountNumber: '12345678',
              bicSwift: null,
              recipientName: 'May Olsen',
              address: ['1 Main Street'],
              countryCode: 'US',
              bankName: 'Old Bank',
              bankAddress: ['2 Main Street'],
              messageToPayee: 'Birthday',
            },
          },
        ],
        page: 0,
        totalPages: 1,
      }),
  });
  await press('Aunt May');
  await screen.findAllByText('Old Bank');
  await press('Næste');
  await press('Næste');
  await approve();
  await waitFor(() => expect(requests).toHaveLength(1));
  expect(requests[0]).toMatchObject({
    foreignTransfer: {
      receiverId: 7,
      recipient: { accountNumber: '12345678', name: 'May Olsen', bank: { bicSwift: null } },
    },
  });
});

/** The bank finds one more fault than the demo's, in transfers that have it. */
const findFault =
  (field: string, code: string, hasFault: (transfer: ForeignTransfer) => boolean) =>
  (bank: MockAdapter) =>
    bank.onPost(tarnTestEndpoints.VALIDATE_FOREIGN_TRANSFER).reply(({ data }) => {
      const { foreignTransfer } = JSON.parse(data);
      const answer = checkForeignTransfer(foreignTransfer);
      const errors = [...answer.errors, ...(hasFault(foreignTransfer) ? [{ field, code }] : [])];
      const rules = { ...answer.rules, bankCode: { isEnabled: false } };
      return [errors.length > 0 ? 400 : 200, { ...answer, errors, rules }];
    });

test('a bank that has a code after all is asked for it', async () => {
  await openPayment({
    payload: filled,
    prepareOtherReplies: findFault(
      'recipient.bank.bicSwift',
      'BicSwiftRequiredWhenBban',
      ({ recipient }) => recipient?.accountNumber === '12345678' && !recipient.bank?.bicSwift,
    ),
  });
  await press('IBAN eller kontonummer');
  await screen.findAllByText('Anvend');
  await type('12345678');
  await apply();
  await screen.findByLabelText('BIC/SWIFT');
  await flipSwitch(/Banken har ingen/);
  expect(screen.queryByText('Feltet skal udfyldes')).toBeNull();
  await apply();
  await screen.findByText('Feltet skal udfyldes');
  await screen.findByLabelText('BIC/SWIFT');
});

test('an amount that the bank refuses says so', async () => {
  await openPayment({
    payload: filled,
    prepareOtherReplies: findFault('amount', 'AmountInvalid', ({ amount }) => amount === 150),
  });
  await screen.findByText('Hafen Keramik GmbH');
  fireEvent.click(screen.getByRole('button', { name: 'Gå til Indtast beløb' }));
  await press('Næste');
  await screen.findByText('Indtastning er ikke gyldig');
});

test('a day that the bank refuses says so', async () => {
  await openPayment({
    payload: { ...filled, requestInitialPanelIndex: 3 },
    prepareOtherReplies: findFault('transferDate', 'TransferDateInvalid', () => true),
  });
  await press('Dato');
  await screen.findByText('Vælg dato');
  await apply();
  await screen.findByText('Indtastning er ikke gyldig');
});

test('a bank code goes where the country of the receiver has none', async () => {
  await openPayment({
    payload: {
      ...filled,
      values: {
        ...values,
        recipient_accountNumber: '12345678',
        recipient_bank_bicSwift: undefined,
        recipient_bank_name: 'Old Bank',
        recipient_bank_address: ['2 Main Street'],
        recipient_bank_bankCode: '021000021',
      },
    },
    prepareOtherReplies: findFault(
      'recipient.bank.bankCode',
      'BankCodeNotAllowedForCountry',
      ({ recipient }) => Boolean(recipient?.bank?.bankCode),
    ),
  });
  await act(async () => fireEvent.click(await screen.findByTestId('panelHeaderBankInfo')));
  await press('Næste');
  await screen.findByText('Hafen Keramik GmbH');
  expect(screen.queryByText('Mangler…')).toBeNull();
});

test('nobody goes on past a receiver who is missing', async () => {
  await openPayment({
    payload: { type: PaymentTransferType.FOREIGN, values: { amount: 150, accountFrom: 'salary' } },
  });
  const isClosed = () =>
    screen.getByTestId('panelHeaderBankInfo').getAttribute('aria-disabled') === 'true';
  await waitFor(() => expect(isClosed()).toBe(true));
});

test('a payment whose speed the bank has left out shows the one that it will have, and its fee', async () => {
  const requests = await openPayment({
    payload: { ...filled, values: { ...values, transferPriority: undefined } },
  });
  await screen.findByText('Hafen Keramik GmbH');
  await screen.findByText('Almindelig');
  expect(screen.queryByText(/Gebyr 0,00/)).toBeNull();
  await press('Næste');
  await approve();
  await waitFor(() => expect(requests).toHaveLength(1));
  expect(requests[0]).toMatchObject({ foreignTransfer: { transferPriority: 'Ordinary' } });
});

test('the total follows who pays the charges', async () => {
  await openPayment({ payload: { ...filled, requestInitialPanelIndex: 3 } });
  const readTotal = () =>
    screen.queryByText('Samlet beløb inkl. gebyrer')?.nextSibling?.textContent;
  await waitFor(() => expect(readTotal()).toBeTruthy());
  const total = readTotal();
  await press('Afsender betaler');
  await screen.findByText('Afsender og modtager deler');
  await press('Afsender og modtager deler');
  await waitFor(() => expect([undefined, '', total]).not.toContain(readTotal()));
});

test('of a payment to come only what the bank can change is sent', async () => {
  const payload = getPlanned();
  const requests = await openPayment({
    payload,
    answer: 'Godkend',
  });
  await screen.findByText('Hafen Keramik GmbH');
  await press('Næste');
  await approve();

  await waitFor(() => expect(requests).toHaveLength(1));
  expect(requests[0]).toEqual({
    futurePaymentCombinedKey: payload.futurePaymentCombinedKey,
    amount: 150,
    currencyCode: 'EUR',
    debitAccountCombinedKey: DemoAccount.SALARY,
    messageToPayee: 'Rechnung 2207',
    transferDate: '2099-01-05',
    transferPriority: 'Ordinary',
    acceptDuplicate: true,
  });
});

test('who pays the charges of a payment to come stays, also if the bank no longer offers that', async () => {
  await openPayment({
    payload: {
      ...getPlanned(),
      values: { ...values, costType: 'ReceiverPays' },
      requestInitialPanelIndex: 3,
    },
  });
  expect(await screen.findByText('Modtager betaler')).toBeTruthy();
});

test('a payment to come whose change the bank refuses is left, and listed anew', async () => {
  const requests = await openPayment({
    payload: getPlanned(),
    replies: [refuse('KSOB000E')],
  });
  answerDialogs('Godkend', 'OK');
  const list = listFuturePaymentsQueryKey({ accountCombinedKey: DemoAccount.SALARY });
  queryClient.setQueryData(list, []);
  await screen.findByText('Hafen Keramik GmbH');
  await press('Næste');
  await approve();
  await waitFor(() => expect(requests).toHaveLength(1));
  await waitFor(() => expect(queryClient.getQueryState(list)?.isInvalidated).toBe(true));
  await waitFor(() => expect(screen.queryByTestId('swipeToApproveHandle')).toBeNull());
});

test.each([
  ['Meddelelse til modtager', 'messageToPayee'],
  ['Meddelelse til betalingskode', 'paymentCodeMessage'],
])('"%s", deleted from a payment to come, is deleted at the bank', async (label, field) => {
  const requests = await openPayment({
    // The authorities of other countries ask for no code.
    dataContext: dataContextMockNO,
    payload: {
      ...getPlanned(),
      values: { ...values, paymentCodeMessage: 'Keramik' },
      requestInitialPanelIndex: 3,
    },
    answer: 'Godkend',
  });
  await press(label);
  await type('');
  await apply();
  await press('Næste');
  await approve();
  await waitFor(() => expect(requests).toHaveLength(1));
  expect(requests[0]).toMatchObject({ [field]: '' });
});

test('a transfer that is too late for its day is made on the next one', async () => {
  const today = getBankDay();
  const closeToday = (bank: MockAdapter) =>
    bank.onPost(tarnTestEndpoints.VALIDATE_FOREIGN_TRANSFER).reply(({ data }) => {
      const answer = checkForeignTransfer(JSON.parse(data).foreignTransfer);
      const { transferPriority } = answer.options;
      const offered =
        answer.foreignTransfer.transferDate === today
          ? transferPriority.slice(1)
          : transferPriority;
      const options = { ...answer.options, transferPriority: offered };
      // Of a valid transfer the bank may not say that it has no faults.
      return [200, { ...answer, options, errors: undefined }];
    });
  const requests = await openPayment({
    payload: { ...filled, values: { ...values, transferDate: today } },
    prepareOtherReplies: closeToday,
  });
  await screen.findByText('Hafen Keramik GmbH');
  await press('Næste');
  await approve();

  await waitFor(() => expect(requests).toHaveLength(1));
  expect(requests[0]).toMatchObject({
    foreignTransfer: {
      transferDate: toDateTimeString(dateUtc(today).add(1, 'day').toDate()),
      transferPriority: 'Ordinary',
    },
  });
});
