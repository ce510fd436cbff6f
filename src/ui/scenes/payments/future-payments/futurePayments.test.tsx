import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import type MockAdapter from 'axios-mock-adapter';
import { FuturePaymentDetailsType, FutureScheduledPaymentDetailsType } from '~/api/types/enums';
import errorHandlerSaga from '~/app/errors/errorHandlerSaga';
import { answerDialogs } from '~/app/testing/answerDialogs';
import { openMainArea } from '~/app/testing/openMainArea';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { dataContextMockNO as dataContext } from '~/mocks/dataContext/dataContextMockNO';
import { money } from '~/mocks/stubs/kit/amounts';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { ModalStatus } from '~/ui/components/dialog/dialogConstants';
import { done, getButton } from '~/ui/scenes/payments/testing/openPayment';

const KNOWN_NUMBER = '97101204117';
const OTHER_NUMBER = '97102051266';
const details = {
  paymentType: FuturePaymentDetailsType.SCHEDULED_PAYMENT,
  scheduledPaymentDetails: {
    type: FutureScheduledPaymentDetailsType.GIRO_PAYMENT,
    giroPayment: {
      accountCombinedKey: 'salary',
      originalAmount: money(-840, 'NOK'),
      paymentDate: '2100-01-04',
      giroData: { giroNumber: KNOWN_NUMBER, kid: '5696710664', advisText: 'Kunde 7' },
      transactionNoteSender: 'Tannlege',
    },
  },
};

/** The bank confirms two numbers, and can't be reached for any other. */
const openGiroPayment = async (isEFakturaPayment: boolean, answer = done) => {
  const requests: unknown[] = [];
  const prepareBank = (bank: MockAdapter) => {
    bank.onPost(tarnTestEndpoints.GET_FUTURE_PAYMENT_DETAILS).reply(200, details);
    bank
      .onPost(tarnTestEndpoints.VALIDATE_ACCOUNT_NUMBER)
      .reply(({ data }) =>
        [KNOWN_NUMBER, OTHER_NUMBER].includes(JSON.parse(data).accountNumber)
          ? [200, { isValid: true }]
          : [500],
      );
    bank.onPatch(tarnTestEndpoints.EDIT_FUTURE_GIRO_PAYMENT).reply(({ data }) => {
      requests.push(JSON.parse(data));
      return answer;
    });
  };
  const { send } = await openMainArea({ dataContext, prepareBank, routines: [errorHandlerSaga] });
  const payload = { futurePaymentCombinedKey: '7', isEFakturaPayment };
  await send(
    AppNavigationActions.navigateOverlayRequest(
      SceneProcedures.editFutureGiroPaymentScene(payload),
    ),
  );
  await screen.findByText('840,00 NOK');
  return requests;
};

const isSavingPossible = () => getButton('Gem').getAttribute('aria-disabled') !== 'true';
const save = () =>
  act(async () => {
    fireEvent.click(getButton('Gem'));
  });

afterEach(() => jest.restoreAllMocks());

const common = {
  futurePaymentCombinedKey: '7',
  accountCombinedKey: 'salary',
  amount: 840,
  paymentDate: '2100-01-04',
};

test.each([
  [
    'a payment',
    false,
    {
      ...common,
      giroNumber: KNOWN_NUMBER,
      kid: '5696710664',
      advisText: 'Kunde 7',
      transactionNoteSender: 'Tannlege',
    },
  ],
  ['the payment of an invoice', true, common],
])('%s is changed once the customer has agreed', async (_, isEFakturaPayment, request) => {
  const requests = await openGiroPayment(isEFakturaPayment);
  await waitFor(() => expect(isSavingPossible()).toBe(true));
  answerDialogs('Annuller');
  await save();
  expect(requests).toEqual([]);

  answerDialogs('Godkend');
  await save();
  await waitFor(() => expect(requests).toEqual([request]));
});

const changeNumber = async (number: string) => {
  await act(async () => fireEvent.click(screen.getByText('Modtager')));
  const input = (await screen.findAllByRole('textbox')).at(-1) as HTMLElement;
  await act(async () => fireEvent.change(input, { target: { value: number } }));
  expect(screen.getByText('5696710664')).toBeTruthy();
  await act(async () => fireEvent.click(getButton('Godkend')));
};

test('another receiver does not get the KID of the former one', async () => {
  const requests = await openGiroPayment(false);
  answerDialogs('Godkend');
  await changeNumber(OTHER_NUMBER);
  await waitFor(() => expect(isSavingPossible()).toBe(true));
  await save();
  await waitFor(() => expect(requests).toMatchObject([{ giroNumber: OTHER_NUMBER, kid: '' }]));
});

test('a payment never goes to a number that the bank has not confirmed', async () => {
  await openGiroPayment(false);
  await waitFor(() => expect(isSavingPossible()).toBe(true));
  answerDialogs('Ok');

  await changeNumber('9710.12.04118');
  await screen.findByText('9710.12.04118');
  expect(screen.queryByText('5696710664')).toBeNull();
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(isSavingPossible()).toBe(false);
});

test('a payment that the bank no longer has says so in place of its form', async () => {
  const { send } = await openMainArea({
    dataContext,
    prepareBank: (bank) => bank.onPost(tarnTestEndpoints.GET_FUTURE_PAYMENT_DETAILS).reply(404),
  });
  const payload = { futurePaymentCombinedKey: '7', isEFakturaPayment: false };
  await send(
    AppNavigationActions.navigateOverlayRequest(
      SceneProcedures.editFutureGiroPaymentScene(payload),
    ),
  );
  await screen.findByText('Fejl');
});

test('a change that the bank refuses ends when the reason was read', async () => {
  await openGiroPayment(false, [400, { code: 'EB7' }]);
  await waitFor(() => expect(isSavingPossible()).toBe(true));
  const dialogs = jest.spyOn(Dialog, 'showModal').mockImplementation(async ({ buttons = [] }) => ({
    dialogId: 0,
    payload: { buttonId: buttons.at(-1)?.id, status: ModalStatus.BUTTON_PRESSED },
  }));
  await save();
  await waitFor(() => expect(dialogs).toHaveBeenCalledTimes(2));
  await waitFor(() => expect(screen.queryByText('840,00 NOK')).toBeNull());
});
