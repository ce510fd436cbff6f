import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { getBankDay } from '~/api/queries/payments/bankClock';
import { toDateTimeString } from '~/base/helpers/dates';
import type { DataContext } from '~/content/dataContext/DataContext';
import { SceneType } from '~/content/dataContext/SceneType';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { dataContextMockNO as dataContext } from '~/mocks/dataContext/dataContextMockNO';
import { Dialog } from '~/ui/components/dialog/Dialog';
import type { PaymentPayload } from '~/ui/scenes/payments/shared/PaymentPayload';
import { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';
import {
  apply,
  approve,
  chooseAccount,
  done,
  flipSwitch,
  openPayment,
  press,
  refuse,
  type,
} from '~/ui/scenes/payments/testing/openPayment';

afterEach(() => jest.restoreAllMocks());

const nothingToSign: [status: number, body?: object] = [
  200,
  { uri: '1', agreement: '1', status: 'COMPLETED', permissions: [] },
];

const EIKELYS_KRAFT = '97102041171';

const beginPayment = async () => {
  for (const key of ['4', '2', 'Næste']) {
    await press(key);
  }
  await chooseAccount('AccountFrom-accountListTarnOption-0');
};

type FilledIn = {
  payload?: Omit<PaymentPayload, 'values'>;
  /** To what the customer is asked. */
  answer?: string;
  /** What the bank says of the next number. */
  receiver?: object;
  content?: DataContext;
};

const paymentToCome: FilledIn = {
  payload: { payloadType: 'editFuture', futurePaymentCombinedKey: '7' },
  answer: 'Godkend',
};

/** Opens a payment that is filled in, and goes to somebody who takes messages. */
const openFilledIn = (
  values: PaymentPayload['values'],
  { answer, payload, receiver, content = dataContext }: FilledIn = {},
) =>
  openPayment({
    dataContext: content,
    answer,
    payload: {
      type: PaymentTransferType.EXTERNAL_NO,
      domesticTransferType: 'ExternalAccount',
      values: { amount: 250, accountFrom: 'salary', giroNumberNO: '12345678901', ...values },
      ...payload,
    },
    prepareOtherReplies: (bank) => {
      if (receiver) {
        bank
          .onPost(tarnTestEndpoints.VALIDATE_ACCOUNT_NUMBER)
          .reply(200, { isValid: true, isKidSupported: true, ...receiver });
      }
    },
  });

test('money between own accounts is kroner of the country, also if the bank lists no currencies', async () => {
  const requests = await openPayment({ dataContext });
  await beginPayment();
  await chooseAccount('AccountTo-accountListTarnOption-1');
  await screen.findByText('Til Regningskonto');
  await approve();
  await waitFor(() => expect(requests).toHaveLength(1));
  expect(requests[0]).toEqual({
    action: 'POST',
    acceptDuplicate: false,
    accountCombinedKey: 'salary',
    amount: 42,
    currencyCode: 'NOK',
    creditAccount: { accountNumber: expect.stringMatching(/^\d{11}$/), clearingNumber: '6690' },
    paymentSpeedOptions: 'NORMAL',
    transactionNoteReceiver: 'Fra Lønnskonto',
    transactionNoteSender: 'Til Regningskonto',
    transferDate: getBankDay(),
    updateReceiver: false,
  });
});

test('a saved payment that goes to an own account instead is no payment to its former receiver', async () => {
  const requests = await openPayment({
    dataContext,
    payload: {
      type: PaymentTransferType.INTERNAL_NO,
      outboxCombinedKey: 'saved',
      values: {
        amount: 42,
        accountFrom: 'salary',
        receiverId: 2,
        accountNumber: '97130618203',
        clearingNumber: '9713',
      },
    },
  });
  await chooseAccount('AccountTo-accountListTarnOption-1');
  await approve();
  await waitFor(() => expect(requests).toHaveLength(1));
  expect(requests[0]).toMatchObject({ creditAccount: { clearingNumber: '6690' } });
  expect(requests[0]).not.toHaveProperty('receiverId');
});

const letCollect = () => flipSwitch('Opret avtalegiro avtale');

/** The creditor insists on a KID, and may collect its bills from now on. */
const payCreditor = async (agreement = nothingToSign) => {
  const requests = await openPayment({ dataContext, replies: [agreement, done], answer: 'Ok' });
  await press('Betaling');
  await beginPayment();
  await screen.findByText('Eikelys Kraft');
  await press('Eikelys Kraft');
  await screen.findByText('Til Eikelys Kraft');
  await press('KID');
  await type('4071826344');
  await apply();
  await screen.findByText('KID-nummeret er ikke gyldig');
  await type('4071826343');
  await apply();
  await letCollect();
  return requests;
};

test('a bill is paid by its KID, and its creditor may collect the next ones up to a limit', async () => {
  const requests = await payCreditor();
  await press('Beløpsgrense');
  await type('1500');
  await apply();
  await approve();
  await waitFor(() => expect(requests).toHaveLength(2));
  const giroNumber = EIKELYS_KRAFT;
  expect(requests).toMatchObject([
    {
      creditor: { accountNumber: giroNumber, clearingNumber: '9710' },
      kid: '4071826343',
      amountLimit: '1500',
      notifications: false,
    },
    { amount: 42, action: 'POST', giroData: { giroNumber, kid: '4071826343' } },
  ]);
});

test('nothing is paid when the creditor may not collect the next bills', async () => {
  const requests = await payCreditor(refuse('AVGAPI003'));
  await approve();
  await waitFor(() => expect(Dialog.showModal).toHaveBeenCalled());
  expect(requests).toEqual([expect.objectContaining({ debitor: 'salary' })]);
  await screen.findByTestId('swipeToApproveHandle');
});

test('another receiver is not allowed to collect anything', async () => {
  const requests = await payCreditor();
  await press('Modtaker');
  await type('12345678901');
  await apply();
  await press('Meddelande');
  await type('Invoice 7');
  await apply();
  await approve();
  await waitFor(() => expect(requests).toHaveLength(1));
  expect(requests[0]).toMatchObject({
    giroData: { giroNumber: '12345678901', advisText: 'Invoice 7' },
  });
  expect(requests[0]).not.toHaveProperty('giroData.kid');
});

test('a receiver that was saved without a KID is paid without one', async () => {
  const giroData = { giroNumber: EIKELYS_KRAFT, giroType: null, ocr: null, kid: null };
  const receiver = { id: 7, name: 'Mor', isManual: true, moneyTransfer: null };
  const requests = await openPayment({
    dataContext,
    payload: {
      type: PaymentTransferType.EXTERNAL_NO,
      values: { amount: 250, accountFrom: 'salary' },
    },
    prepareOtherReplies: (bank) => {
      bank.onGet(tarnTestEndpoints.SEARCH_RECEIVERS_PRIVATE).reply(200, {
        content: [{ ...receiver, giroPayment: { giroData, transactionNoteSender: null } }],
        page: 0,
        totalPages: 1,
      });
      bank
        .onPost(tarnTestEndpoints.VALIDATE_ACCOUNT_NUMBER)
        .reply(200, { isValid: true, name: 'Mor', isKidRequired: false, kidFormats: [] });
    },
  });
  await screen.findByText('Mor');
  await press('Mor');
  await screen.findByText('KID');
  await press('Næste');
  await approve();
  await waitFor(() => expect(requests).toHaveLength(1));
  expect(requests[0]).toMatchObject({ receiverId: 7, giroData: { giroNumber: EIKELYS_KRAFT } });
  expect(requests[0]).not.toHaveProperty('giroData.kid');
});

test('a message to one receiver never reaches the next, who only takes a KID', async () => {
  const requests = await openPayment({ dataContext });
  await press('Betaling');
  await beginPayment();
  await press('Modtaker');
  await type('12345678901');
  await apply();
  await press('Meddelande');
  await type('For the dinner');
  await apply();
  await press('Eikelys Kraft');
  await screen.findByText('Til Eikelys Kraft');
  await press('Næste');
  await approve();
  await waitFor(() => expect(requests).toHaveLength(1));
  expect(requests[0]).toMatchObject({ giroData: { giroNumber: EIKELYS_KRAFT, kid: '4071826343' } });
  expect(requests[0]).not.toHaveProperty('giroData.advisText');
});

const byKid = { giroNumber: EIKELYS_KRAFT, kid: '4071826343' };

test.each([
  ['typed stays beside the KID of', {}, { ...byKid, advisText: 'For the dinner' }],
  ['saved with a receiver doesn’t go to', { receiverId: 99 }, byKid],
])('a message that was %s another one who could do without', async (_, values, giroData) => {
  const requests = await openFilledIn(
    { advisText: 'For the dinner', ...values },
    { receiver: { isKidRequired: false, kidFormats: [{ length: 10, modulus: 10 }] } },
  );
  await press('Eikelys Kraft');
  await screen.findByText('4071826343');
  await press('Næste');
  expect(screen.queryAllByText('For the dinner').length > 0).toBe('advisText' in giroData);
  await approve();
  await waitFor(() => expect(requests).toHaveLength(1));
  expect(requests[0]).toHaveProperty('giroData', giroData);
});

test('the KID of a saved receiver also goes to one whom the bank can’t name', async () => {
  const requests = await openFilledIn({}, { receiver: { isKidSupported: false } });
  await press('Eikelys Kraft');
  await press('Næste');
  await screen.findByText('4071826343');
  await approve();
  await waitFor(() => expect(requests).toHaveLength(1));
  expect(requests[0]).toHaveProperty('giroData', byKid);
});

test('a KID is enough also where the bank wants a message from all others', async () => {
  const scenes = dataContext.scenes.map((scene) => {
    const { mandatoryFormFields: fields } = scene.contextModel;
    return scene.type === SceneType.PAYMENT_VERIFICATION && fields?.oCR
      ? { ...scene, contextModel: { mandatoryFormFields: { ...fields, advisText: fields.oCR } } }
      : scene;
  });
  const requests = await openFilledIn(
    { giroNumberNO: EIKELYS_KRAFT, kid: '4071826343' },
    { receiver: { isKidRequired: false }, content: { ...dataContext, scenes } },
  );
  await press('Næste');
  await approve();
  await waitFor(() => expect(requests).toHaveLength(1));
  expect(requests[0]).toHaveProperty('giroData', byKid);
});

test('a payment to come promises its new receiver no KID, which it can’t have', async () => {
  const requests = await openFilledIn(
    { advisText: 'For the dinner', transferDate: getBankDay() },
    {
      ...paymentToCome,
      receiver: { isAvtaleGiroSupported: true, kidFormats: [{ length: 10, modulus: 10 }] },
    },
  );
  await press('Eikelys Kraft');
  await press('Næste');
  expect(screen.queryAllByLabelText('Opret avtalegiro avtale')).toEqual([]);
  await approve();
  await waitFor(() => expect(requests).toHaveLength(1));
  expect(requests[0]).toMatchObject({
    creditAccount: { accountNumber: EIKELYS_KRAFT },
    transactionNoteReceiver: 'For the dinner',
  });
});

test.each([
  [10, 1],
  [9, 0],
])(
  'a KID of 10 digits stays with a corrected number if its KIDs have %s',
  async (length, count) => {
    const requests = await openFilledIn(
      { giroNumberNO: EIKELYS_KRAFT, kid: '4071826343' },
      { receiver: { isKidRequired: true, kidFormats: [{ length, modulus: 10 }] } },
    );
    await press('Modtaker');
    await type('97102051266');
    await apply();
    await press('Næste');
    await approve();
    await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
    await waitFor(() => expect(requests).toHaveLength(count));
  },
);

test('whoever changes the amount goes on to the approval, if the receiver needs no text', async () => {
  const isApprovalHidden = () =>
    screen.getByTestId('swipeToApproveHandle').closest('[aria-hidden="true"]') !== null;
  await openPayment({ dataContext });
  await press('Betaling');
  await beginPayment();
  await press('Modtaker');
  await type('12345678901');
  await apply();
  await screen.findByText('Meddelande');
  expect(isApprovalHidden()).toBe(true);
  fireEvent.click(screen.getByRole('button', { name: 'Gå til Indtast beløb' }));
  await press('1');
  await press('Næste');
  await waitFor(() => expect(isApprovalHidden()).toBe(false));
});

test('a payment that gets a KID is no longer an express one', async () => {
  const requests = await openFilledIn({
    advisText: 'Invoice 7',
    moneyTransferPaymentSpeed: 'EXPRESS',
  });
  await press('Eikelys Kraft');
  await screen.findByText('4071826343');
  await press('Næste');
  await approve();
  await waitFor(() => expect(requests).toHaveLength(1));
  expect(requests[0]).toMatchObject({
    giroData: { kid: '4071826343' },
    paymentSpeedOptions: 'NORMAL',
  });
});

test('a payment to come is changed together with its message', async () => {
  const requests = await openFilledIn(
    { advisText: 'Invoice 7', transferDate: toDateTimeString(Date.now()) },
    paymentToCome,
  );
  await press('Meddelande');
  await type('Invoice 8');
  await apply();
  await approve();
  await waitFor(() => expect(requests).toHaveLength(1));
  expect(requests[0]).toMatchObject({
    futurePaymentCombinedKey: '7',
    creditAccount: { accountNumber: '12345678901', clearingNumber: '1234' },
    transactionNoteReceiver: 'Invoice 8',
  });
});

test('an e-invoice is paid; its sender may collect the next ones only if that is agreed first', async () => {
  const requests = await openPayment({
    dataContext,
    replies: [nothingToSign, done],
    payload: {
      type: PaymentTransferType.EFAKTURA_NO,
      payloadType: 'normal',
      minimumAmount: 100,
      toBankName: 'Eikelys Kraft',
      externalReferences: { eFaktura: 'invoice' },
      values: {
        amount: 250,
        currencyCode: 'NOK',
        transferDate: toDateTimeString(Date.now()),
        giroNumberNO: EIKELYS_KRAFT,
        kid: '4071826343',
      },
    },
  });
  await press('Næste');
  await chooseAccount('AccountFrom-accountListTarnOption-0');
  await screen.findByText('Eikelys Kraft');
  await letCollect();
  await approve();
  await waitFor(() => expect(requests).toHaveLength(2));
  expect(requests).toMatchObject([
    { creditor: { accountNumber: EIKELYS_KRAFT }, kid: '4071826343', ownText: '' },
    {
      amount: 250,
      giroData: { giroNumber: EIKELYS_KRAFT, kid: '4071826343' },
      externalReferences: { eFaktura: 'invoice' },
      paymentSpeedOptions: 'NORMAL',
    },
  ]);
});
