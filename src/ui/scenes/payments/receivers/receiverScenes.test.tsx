import { fireEvent, screen, waitFor } from '@testing-library/react';
import { templatePathToRegex } from '~/api/client/urls';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import errorHandlerSaga from '~/app/errors/errorHandlerSaga';
import { answerDialogs } from '~/app/testing/answerDialogs';
import { openMainArea } from '~/app/testing/openMainArea';
import { assertExists } from '~/base/assertExists';
import { SceneType } from '~/content/dataContext/SceneType';
import { FlowSagaActions } from '~/core/login/FlowSagaActions';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { danishCustomer } from '~/mocks/customer/people/danishCustomer';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import { dataContextMockNO } from '~/mocks/dataContext/dataContextMockNO';
import { dataContextMockSE } from '~/mocks/dataContext/dataContextMockSE';
import {
  foreignTransferReceiverStub,
  giroReceiverDenmarkStub,
  transferReceiverStub,
} from '~/mocks/stubs/receivers/receiverStubs';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { PaymentPayloadType } from '../shared/PaymentPayloadType';
import { getButton } from '../testing/openPayment';

const creditAccount = { number: '12345678901', clearingNumber: '' };
const content = [
  transferReceiverStub({ id: 1, isManual: true, name: 'Anna', moneyTransfer: { creditAccount } }),
  giroReceiverDenmarkStub({
    id: 2,
    isManual: true,
    name: 'Energi',
    giroPayment: { giroData: { giroNumber: '87654321' } },
  }),
  foreignTransferReceiverStub({
    id: 3,
    isManual: true,
    name: 'John',
    foreignTransfer: {
      ...foreignTransferReceiverStub().foreignTransfer,
      costType: undefined,
    },
  }),
];

const openList = async (options?: Parameters<typeof openMainArea>[0]) => {
  const app = await openMainArea(options);
  await app.send(
    AppNavigationActions.navigateRequest(
      MutedSceneProcedures.receiversList({ payloadType: PaymentPayloadType.SHORTCUT }),
    ),
  );
  return app;
};

const chooseInMenu = (action: string) =>
  jest.spyOn(Dialog, 'showActionSheet').mockImplementation(async ({ actions }) => ({
    dialogId: 0,
    payload: { actionId: actions.find(({ title }) => title === action)?.id ?? '' },
  }));

const answerWith = (answer: string) =>
  jest.spyOn(Dialog, 'showModal').mockImplementation(async ({ buttons }) => ({
    dialogId: 0,
    payload: {
      status: 'ButtonPressed',
      buttonId: buttons?.find(({ title }) => title === answer)?.id,
    },
  }));

afterEach(() => jest.restoreAllMocks());

test('a customer changes a saved receiver, and deletes it', async () => {
  await openList();
  const enter = (field: string, value: string) =>
    fireEvent.change(screen.getByLabelText(field), { target: { value } });
  const openMenu = async (name: string) =>
    fireEvent.click(await screen.findByLabelText(`Muligheder ${name}`));

  chooseInMenu('Redigér');
  await openMenu(danishCustomer.contacts.landlord.name);
  await screen.findByLabelText('Navn');
  enter('Navn', 'Aa Nyt Navn');
  enter('Reg nr.', '1234 56.78.901234');
  await screen.findByDisplayValue('5678901234');
  fireEvent.click(getButton('Gem'));
  await screen.findByText('Aa Nyt Navn');
  await screen.findByText('1234 5678901234');

  chooseInMenu('Slet');
  const question = answerWith('Annuller');
  await openMenu('Aa Nyt Navn');
  await waitFor(() => expect(question).toHaveBeenCalled());
  expect(screen.getByText('Aa Nyt Navn')).toBeTruthy();

  answerWith('Slet');
  await openMenu('Aa Nyt Navn');
  await waitFor(() => expect(screen.queryByText('Aa Nyt Navn')).toBeNull());
});

test.each([
  ['as a whole', '97102041171'],
  ['in two parts', '2041171'],
])('a Norwegian account told %s is changed to one at another bank', async (_, number) => {
  const { send } = await openMainArea({ dataContext: dataContextMockNO });
  const update = jest.spyOn(assertExists(VyxApiProvider.api), 'updateReceiver');
  const moneyTransfer = { creditAccount: { number, clearingNumber: '9710' } };
  const receiver = transferReceiverStub({ id: 1, name: 'Anna', moneyTransfer });
  await send(AppNavigationActions.navigateRequest(MutedSceneProcedures.receiverEdit(receiver)));
  const field = await screen.findByDisplayValue('9710.20.41171');
  fireEvent.change(field, { target: { value: '15031234561' } });
  fireEvent.click(getButton('Gem'));
  await waitFor(() =>
    expect(update).toHaveBeenCalledWith({
      id: 1,
      name: 'Anna',
      moneyTransfer: { creditAccount: { clearingNumber: '1503', number: '1503.12.34561' } },
    }),
  );
});

test.each([
  ['Anna', 'Danish', dataContextMockDK, { type: 'Domestic', values: { receiverId: 1 } }],
  [
    'Anna',
    'Norwegian',
    dataContextMockNO,
    {
      type: 'InternalNO',
      values: { receiverId: 1, name: 'Anna' },
    },
  ],
  ['Energi', 'Danish', dataContextMockDK, { type: 'PaymentSlip', receiver: { id: 2 } }],
  [
    'Energi',
    'Norwegian',
    dataContextMockNO,
    {
      type: 'ExternalNO',
      values: { giroNumberNO: '87654321' },
    },
  ],
  [
    'Energi',
    'Swedish',
    dataContextMockSE,
    {
      type: 'PaymentSlip',
      paymentSEGiroTransferType: 'UserInput',
      values: { receiverId: 2 },
    },
  ],
  [
    'John',
    'Danish',
    dataContextMockDK,
    {
      type: 'Foreign',
      payloadType: 'shotcut',
      values: expect.not.objectContaining({ costType: undefined }),
    },
  ],
])('a payment to %s at a %s bank', async (name, _country, dataContext, payload) => {
  const { actions } = await openList({
    dataContext,
    prepareBank: (bank) =>
      bank
        .onGet(tarnTestEndpoints.SEARCH_RECEIVERS_PRIVATE)
        .reply(200, { content, page: 0, pageSize: 100, totalCount: 3, totalPages: 1 }),
  });
  fireEvent.click(await screen.findByText(name));
  const request = actions.find(
    (action) => 'config' in action && Object(action.config).sceneType === SceneType.PAYMENT_V2,
  );
  expect(Object(request).config.payload).toMatchObject(payload);
});

test('after a deletion that fails, the list is left for the home screen', async () => {
  const { actions } = await openList({
    routines: [errorHandlerSaga],
    prepareBank: (bank) =>
      bank.onDelete(templatePathToRegex(tarnTestEndpoints.DELETE_RECEIVER)).reply(400),
  });
  chooseInMenu('Slet');
  answerDialogs('Slet', 'OK');
  fireEvent.click(
    await screen.findByLabelText(`Muligheder ${danishCustomer.contacts.landlord.name}`),
  );
  await waitFor(() => expect(actions).toContainEqual(FlowSagaActions.postCompanySelector()));
});

test('receivers that cannot be read are not taken for none', async () => {
  await openList({
    prepareBank: (bank) => bank.onGet(tarnTestEndpoints.SEARCH_RECEIVERS_PRIVATE).reply(400),
  });
  await screen.findByText(/^Der skete en fejl/);
  expect(screen.queryByText('Ingen resultater')).toBeNull();
});
