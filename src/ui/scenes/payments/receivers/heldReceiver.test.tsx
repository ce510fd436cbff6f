import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import type MockAdapter from 'axios-mock-adapter';
import { templatePathToRegex } from '~/api/client/urls';
import type { DataContext } from '~/content/dataContext/DataContext';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { resetDemo } from '~/mocks/customer/keep';
import { saveReceiver } from '~/mocks/customer/receivers';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import { dataContextMockNO } from '~/mocks/dataContext/dataContextMockNO';
import { dataContextMockSE } from '~/mocks/dataContext/dataContextMockSE';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { PaymentTransferType } from '../shared/PaymentTransferType';
import { approve, getButton, openPayment, press } from '../testing/openPayment';

afterEach(() => {
  jest.restoreAllMocks();
  resetDemo();
});

const chooseInMenu = async (receiver: string, action: string) => {
  jest.spyOn(Dialog, 'showActionSheet').mockImplementation(async ({ actions }) => ({
    dialogId: 0,
    payload: { actionId: actions.find(({ title }) => title === action)?.id ?? '' },
  }));
  const menu = await screen.findByLabelText(new RegExp(`^\\S+ ${receiver}$`));
  await act(async () => fireEvent.click(menu));
};

const { DOMESTIC, PAYMENT_SLIP, EXTERNAL_NO, FOREIGN } = PaymentTransferType;
const values = { amount: 75, accountFrom: 'salary' };

const loseAnswer = (bank: MockAdapter) =>
  bank.onPut(templatePathToRegex(tarnTestEndpoints.UPDATE_RECEIVER)).reply(({ data }) => {
    saveReceiver(JSON.parse(data));
    return [504];
  });

test.each([
  ['is corrected', undefined],
  ['is corrected, but the answer gets lost,', loseAnswer],
])('a receiver whose account %s gets the money there', async (_, prepareOtherReplies) => {
  const requests = await openPayment({ payload: { type: DOMESTIC, values }, prepareOtherReplies });
  await press('Gemte konti');
  await press('Mette Kjær');
  await chooseInMenu('Mette Kjær', 'Redigér');
  fireEvent.change(await screen.findByLabelText('Kontonr.'), { target: { value: '1234567890' } });
  fireEvent.click(getButton('Gem'));
  // In the list and in the payment.
  await waitFor(() => expect(screen.getAllByText(/1234567890/).length).toBeGreaterThan(1));
  await approve();

  await waitFor(() => expect(requests).toHaveLength(1));
  expect(requests[0]).toMatchObject({
    creditAccount: { accountNumber: '1234567890' },
    receiverName: 'Mette Kjær',
  });
});

test.each<[string, DataContext, PaymentTransferType, string]>([
  ['Danish account', dataContextMockDK, DOMESTIC, 'Mette Kjær'],
  ['Danish slip', dataContextMockDK, PAYMENT_SLIP, 'Vesterklint Forsikring'],
  ['Swedish giro', dataContextMockSE, PAYMENT_SLIP, 'Eklysa Energi'],
  ['Norwegian account', dataContextMockNO, EXTERNAL_NO, 'Vestklippe Forsikring'],
  ['Swedish account', dataContextMockDK, FOREIGN, 'Maja Sandgren'],
])('a %s leaves the payment when its receiver is deleted', async (_, dataContext, type, name) => {
  const requests = await openPayment({ dataContext, payload: { type, values }, answer: 'Slet' });
  if (type === DOMESTIC) {
    await press('Gemte konti');
  }
  await press(name);
  // The payment names them, too.
  await waitFor(() => expect(screen.getAllByText(name).length).toBeGreaterThan(1));
  await chooseInMenu(name, 'Slet');
  await waitFor(() => expect(screen.queryByText(name)).toBeNull());
  await approve();
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(requests).toEqual([]);
});
