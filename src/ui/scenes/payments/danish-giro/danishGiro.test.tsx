import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';
import { apply, approve, openPayment, press, type } from '~/ui/scenes/payments/testing/openPayment';

const openSlip = (values: Record<string, unknown>) =>
  openPayment({ payload: { type: PaymentTransferType.PAYMENT_SLIP, values } });

const enter = (label: string, value: string) =>
  fireEvent.change(screen.getByLabelText(label), { target: { value } });

test('a slip is typed and paid; its receiver is named by the bank', async () => {
  const requests = await openSlip({ amount: 99.5, accountFrom: 'salary' });
  await press('‹');
  await screen.findByLabelText('Debitor');
  enter('Debitor', '000000040718263');
  expect(document.activeElement).toBe(screen.getByLabelText('Giro number'));
  enter('Giro number', '87104226');
  // Besides the saved one.
  await waitFor(() => expect(screen.getAllByText('Egelys Energi')).toHaveLength(2));
  await apply();
  await screen.findByText('Til Egelys Energi');
  await approve();

  await waitFor(() =>
    expect(requests).toMatchObject([
      {
        accountCombinedKey: 'salary',
        amount: 99.5,
        giroData: { giroNumber: '87104226', giroType: '71', ocr: '000000040718263' },
        transactionNoteSender: 'Til Egelys Energi',
      },
    ]),
  );
});

const sender = {
  giroDkName: 'Asta Holm',
  giroDkAddressLine1: 'Elmevej 4',
  giroDkPostalCode: '4300',
  giroDkCity: 'Holbæk',
};

test.each([
  ['is paid', sender, 1],
  ['is not paid without the town', { ...sender, giroDkCity: undefined }, 0],
])('a slip that says who pays %s', async (_, values, count) => {
  const requests = await openSlip({
    amount: 99.5,
    accountFrom: 'salary',
    giroType: '73',
    creditor: '83220917',
    giroDkNoteReceiver: 'Kunde 40718',
    ...values,
  });
  await screen.findByText('Information');
  await approve();
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  await waitFor(() => expect(requests).toHaveLength(count));
});

const isShown = async (text: string) =>
  (await screen.findAllByText(text)).some((element) => !element.closest('[aria-hidden="true"]'));

test('a slip that comes without its payment id opens where that is typed', async () => {
  const requests = await openPayment({
    payload: {
      type: PaymentTransferType.PAYMENT_SLIP,
      paymentDKGiroTransferType: 'UserInput',
      values: { amount: 99.5, accountFrom: 'salary', giroType: '71', creditor: '87104226' },
    },
  });
  expect(await isShown('Vesterklint Forsikring')).toBe(true);
  await press('‹');
  await screen.findByLabelText('Debitor');
  enter('Debitor', '000000040718263');
  await apply();
  await approve();
  await waitFor(() => expect(requests).toHaveLength(1));
  expect(requests[0]).toMatchObject({
    giroData: { giroNumber: '87104226', ocr: '000000040718263' },
  });
});

test('a slip whose sender has all in three lines opens where the others are typed', async () => {
  const requests = await openSlip({
    amount: 99.5,
    accountFrom: 'salary',
    giroType: '73',
    creditor: '83220917',
    giroDkNoteReceiver: 'Kunde 40718',
    giroDkName: 'Asta Holm',
    giroDkAddressLine1: 'Elmevej 4',
    giroDkAddressLine2: '4300 Holbæk',
    giroDkPostalCode: '',
    giroDkCity: '',
  });
  expect(await isShown('Information')).toBe(true);
  await press('Elmevej 4');
  await screen.findByLabelText('City');
  enter('Postal Code', '4300');
  enter('City', 'Holbæk');
  await apply();
  await press('Næste');
  await approve();
  await waitFor(() => expect(requests).toHaveLength(1));
  expect(requests[0]).toMatchObject({ senderNameAndAddress5: 'Holbæk' });
});

test.each([
  ['typed', 'Strøm', ['Strøm']],
  ['deleted', '', []],
])(
  'a text that the customer has %s stays so when another slip adds a panel',
  async (_, text, shown) => {
    await openSlip({ amount: 99.5, accountFrom: 'salary' });
    await press('Egelys Energi');
    await screen.findByLabelText('Debitor');
    enter('Debitor', '000000040718263');
    await apply();
    await screen.findByText('Til Egelys Energi');
    await press('Egen tekst');
    await type(text);
    await apply();
    await press('Vesterklint Forsikring');
    await screen.findByText('Information');
    const texts = screen.queryAllByText(/^(Strøm|Til .*)$/).map(({ textContent }) => textContent);
    expect(texts).toEqual(shown);
  },
);

test('what was typed for one slip is not sent with another that has no place for it', async () => {
  const requests = await openSlip({
    amount: 99.5,
    accountFrom: 'salary',
    giroType: '73',
    creditor: '83220917',
    giroDkNoteReceiver: 'Kunde 40718',
    ...sender,
  });
  await press('Egelys Energi');
  await screen.findByLabelText('Debitor');
  enter('Debitor', '000000040718263');
  await apply();
  await approve();
  await waitFor(() => expect(requests).toHaveLength(1));
  expect(requests[0]).toMatchObject({ giroData: { giroNumber: '87104226' } });
  expect(JSON.stringify(requests)).not.toMatch(/Kunde|Asta|Elmevej|4300/);
});

test.each([
  ['who pays', { giroType: '73', creditor: '83220917' }],
  ['its number', { giroType: '04', creditor: '5092814' }],
  ['its text', { giroType: '71', creditor: '87104226', debitor: '40718263' }],
])('a slip to come can be changed also if the bank leaves out %s', async (_, slip) => {
  const requests = await openPayment({
    payload: {
      type: PaymentTransferType.PAYMENT_SLIP,
      payloadType: 'editFuture',
      futurePaymentCombinedKey: '7',
      values: { amount: 99.5, accountFrom: 'salary', ...slip },
    },
    answer: 'Godkend',
  });
  await screen.findByText('Egen tekst');
  await approve();
  await waitFor(() => expect(requests).toHaveLength(1));
  expect(requests[0]).toMatchObject({ futurePaymentCombinedKey: '7', amount: 99.5 });
  // The bank has no such text, and wouldn't get it.
  expect(screen.queryByText('Til Egelys Energi')).toBeNull();
});
