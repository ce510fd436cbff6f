import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import { FuturePaymentDetailsType, FutureScheduledPaymentDetailsType } from '~/api/types/enums';
import { answerDialogs } from '~/app/testing/answerDialogs';
import { openMainArea } from '~/app/testing/openMainArea';
import { assertExists } from '~/base/assertExists';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { money } from '~/mocks/stubs/kit/amounts';
import { done, getButton } from '~/ui/scenes/payments/testing/openPayment';

const details = {
  paymentType: FuturePaymentDetailsType.SCHEDULED_PAYMENT,
  scheduledPaymentDetails: {
    type: FutureScheduledPaymentDetailsType.MONEY_TRANSFER,
    moneyTransfer: {
      accountCombinedKey: 'salary',
      originalAmount: money(-3200, 'DKK'),
      transferDate: '2100-01-04',
      creditAccount: { accountNumber: '1234567890', clearingNumber: '9090' },
      transactionNoteSender: 'Sommerhus',
      transactionNoteReceiver: 'Uge 7',
    },
  },
};

afterEach(() => jest.restoreAllMocks());

const press = (element?: HTMLElement) => act(async () => fireEvent.click(element as HTMLElement));

test('a transfer to come goes to the account that the customer types instead', async () => {
  answerDialogs('Godkend');
  const requests: unknown[] = [];
  const { send } = await openMainArea({
    prepareBank: (bank) => {
      bank.onPost(tarnTestEndpoints.GET_FUTURE_PAYMENT_DETAILS).reply(200, details);
      bank.onPatch(tarnTestEndpoints.EDIT_FUTURE_MONEY_TRANSFER).reply(({ data }) => {
        requests.push(JSON.parse(data));
        return done;
      });
    },
  });
  await send(
    AppNavigationActions.navigateOverlayRequest(
      SceneProcedures.editFutureMoneyTransferScene({ futurePaymentCombinedKey: '7' }),
    ),
  );

  await screen.findByText(/9090 1234567890/);
  await press(await screen.findByText('Modtagers konto'));
  await press(await screen.findByText('Kontonr.'));
  const accountNumber = await screen.findByDisplayValue('1234567890');
  await act(async () => fireEvent.change(accountNumber, { target: { value: '42' } }));
  await press(getButton('Anvend'));
  await waitFor(() => expect(screen.queryByText('Kontonr.')).toBeNull());

  await press(getButton('Gem'));
  await waitFor(() => expect(requests).toHaveLength(1));
  expect(requests).toEqual([
    {
      futurePaymentCombinedKey: '7',
      accountCombinedKey: 'salary',
      amount: 3200,
      creditAccount: { accountNumber: '42', clearingNumber: '9090' },
      transactionNoteSender: 'Sommerhus',
      transactionNoteReceiver: 'Uge 7',
      transferDate: '2100-01-04',
    },
  ]);
});

const standingOrder = {
  amount: money(500, 'DKK'),
  nextPaymentDate: '2100-02-01',
  creditor: { bankAccountNumber: { accountNumber: '1234567890', clearingNumber: '9090' } },
};

test.each([
  ['to come', SceneProcedures.editFutureMoneyTransferScene({ futurePaymentCombinedKey: '7' })],
  [
    'made again and again',
    SceneProcedures.recurringTransferCreateScene({
      paymentAgreementCombinedKey: '7',
      nextPaymentDate: '2100-01-04',
    }),
  ],
])(
  'the form of a transfer %s begins with the day that was listed, and needs the receiver’s bank',
  async (_, scene) => {
    const { send, actions } = await openMainArea({
      prepareBank: (bank) => {
        bank.onPost(tarnTestEndpoints.GET_FUTURE_PAYMENT_DETAILS).reply(200, details);
        bank.onPost(tarnTestEndpoints.GET_BANK_NAME).reply(404);
      },
    });
    jest
      .spyOn(assertExists(VyxApiProvider.api), 'getRecurringTransferDetails')
      .mockResolvedValue(standingOrder as never);
    await send(AppNavigationActions.navigateOverlayRequest(scene));
    await screen.findByText(/^0?4\.0?1\.2100$/);
    await waitFor(() =>
      expect(actions.filter((action) => 'errorConfig' in action)).toMatchObject([
        { errorConfig: NO_ACTION_ERROR_CONFIG },
      ]),
    );
    expect(screen.queryByText(/1234567890/)).toBeNull();
  },
);
