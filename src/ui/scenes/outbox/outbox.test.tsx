import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { queryClient } from '~/api/provider/queryClient';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import { paymentItemsQueryCategory } from '~/api/queries/outbox/usePaymentItems';
import { listPaymentsFilesOperationsQueryCategory } from '~/api/queries/paymentsFiles/useListPaymentsFilesOperations';
import errorHandlerSaga from '~/app/errors/errorHandlerSaga';
import { answerDialogs } from '~/app/testing/answerDialogs';
import { openMainArea } from '~/app/testing/openMainArea';
import { assertExists } from '~/base/assertExists';
import { sleep } from '~/base/helpers/sleep';
import { SceneType } from '~/content/dataContext/SceneType';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { navigationRef } from '~/core/navigation/navigationRef';
import { N5MainTabNavigationRoutes } from '~/core/navigation/routeNames';
import type { SceneConfig } from '~/core/navigation/SceneConfig';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { resetDemo } from '~/mocks/customer/keep';
import { dataContextMockNO } from '~/mocks/dataContext/dataContextMockNO';
import { money } from '~/mocks/stubs/kit/amounts';
import { screenReader } from '~/platform/screenReader/screenReader';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { dragApproveHandle } from '~/ui/components/swipe-approve/testing/dragApproveHandle';
import { EditPaymentSagaActions } from '~/ui/scenes/payments/shared/EditPaymentSagaActions';
import editPaymentSaga from '~/ui/scenes/payments/shared/editPaymentSaga';
import { done, refuse } from '~/ui/scenes/payments/testing/openPayment';

type Options = Parameters<typeof openMainArea>[0] & { scene?: SceneConfig };

const openOutbox = async ({ scene, ...options }: Options, payload = {}) => {
  const app = await openMainArea({ ...options, routines: [errorHandlerSaga, editPaymentSaga] });
  await app.send(
    AppNavigationActions.navigateTabRequest(N5MainTabNavigationRoutes.N5_ACTION_CENTER_TAB),
  );
  await app.send(
    AppNavigationActions.navigateRequest(scene ?? SceneProcedures.outboxPaymentScene(payload)),
  );
  await screen.findAllByRole('checkbox');
  return app;
};

const press = async (name: string | RegExp) => {
  fireEvent.click(await screen.findByText(name));
};

beforeEach(resetDemo);
afterEach(() => jest.restoreAllMocks());

test('a screen reader tells apart what is paid from one account', async () => {
  await openOutbox({});
  const names = screen.getAllByRole('checkbox').map((box) => box.getAttribute('aria-label'));
  expect(new Set(names).size).toBe(names.length);
});

test.each([
  ['they may not approve', ['Delete'], 2],
  ['no longer waits', ['Approve'], 1],
])('who wants to approve a payment that %s hears it first', async (_, permissions, left) => {
  const approved: unknown[] = [];
  const dialogs = answerDialogs('Fortsæt');
  let listed = [['Approve', 'Delete'], permissions];
  await openOutbox({
    prepareBank: (bank) => {
      bank.onPost(tarnTestEndpoints.LIST_PAYMENT_ITEMS).reply(() => {
        const items = listed.map((permissions, index) => ({
          id: `${index}`,
          paymentItemCombinedKey: `${index}`,
          itemSource: 'Outbox',
          outboxItem: { outboxCombinedKey: `${index}`, permissions, dueDate: '2099-01-04' },
        }));
        return [200, { items }];
      });
      bank.onPost(tarnTestEndpoints.BULK_APPROVE_DRAFTS).reply(({ data }) => {
        approved.push(JSON.parse(data));
        return [400];
      });
    },
  });
  await press('Vælg alle');
  listed = listed.slice(0, left);
  await press('Godkend 2 valgte');
  await waitFor(() => expect(screen.getAllByTestId('swipeToApproveHandle')).not.toHaveLength(0));
  expect(dialogs).toHaveBeenCalledTimes(1);
  await act(async () => dragApproveHandle());
  await waitFor(() => expect(approved).toEqual([{ outboxItemList: [{ outboxCombinedKey: '0' }] }]));
});

test('the customer approves the amount that the bank has by now, not the one listed before', async () => {
  let value = 10;
  await openOutbox({
    prepareBank: (bank) =>
      bank.onPost(tarnTestEndpoints.LIST_PAYMENT_ITEMS).reply(() => {
        const outboxItem = {
          outboxCombinedKey: '0',
          permissions: ['Approve'],
          dueDate: '2099-01-04',
          originalAmount: money(value, 'DKK'),
        };
        const item = { paymentItemCombinedKey: '0', itemSource: 'Outbox', outboxItem };
        return [200, { items: [item] }];
      }),
  });
  await press('Vælg alle');
  value = 500;
  await press('Godkend 1 valgt');
  await waitFor(() => expect(screen.getAllByTestId('swipeToApproveHandle')).not.toHaveLength(0));
  expect(screen.queryAllByText('10,00 DKK')).toHaveLength(0);
});

test('an e-invoice that has just been paid is not paid again while it is still listed', async () => {
  const dialogs = answerDialogs();
  let status = 'Unpaid';
  const { actions } = await openOutbox(
    {
      dataContext: dataContextMockNO,
      prepareBank: (bank) =>
        bank.onPost(tarnTestEndpoints.GET_E_INVOICES).reply(() => {
          const amount = money(10, 'NOK');
          const issuer = { name: 'Vann' };
          const eInvoice = { eInvoiceId: '1', issuer, dueDate: '2099-01-04', amount, status };
          return [200, { eInvoicesNo: [{ ...eInvoice, permissions: ['Pay'] }] }];
        }),
    },
    { shouldFilterByEInvoice: true },
  );
  await press('Vælg alle');
  status = 'Processed';
  const before = actions.length;
  await press('Godkend 1 valgt');
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  await act(() => sleep(100));
  const opened = actions
    .slice(before)
    .filter(({ type }) => type === AppNavigationActions.NAVIGATE_REQUEST);
  expect(opened).toEqual([]);
  expect(dialogs).toHaveBeenCalledTimes(1);
});

test('a payment whose menu is used takes the place of what was selected', async () => {
  answerDialogs('Annuller');
  jest.spyOn(Dialog, 'showActionSheet').mockImplementation(async ({ actions }) => ({
    dialogId: 0,
    payload: { actionId: actions.find(({ title }) => title === 'Slet')?.id ?? '' },
  }));
  await openOutbox({});
  const [first, second, third] = screen.getAllByRole('checkbox') as HTMLElement[];
  fireEvent.click(first as HTMLElement);
  fireEvent.click(second as HTMLElement);
  fireEvent.click(screen.getByLabelText(`Vælg, ${third?.getAttribute('aria-label')}`));
  await waitFor(() => expect(screen.getAllByRole('checkbox', { checked: true })).toEqual([third]));
});

test('a payment that somebody else has changed is edited as it is now', async () => {
  jest.spyOn(Dialog, 'showActionSheet').mockImplementation(async ({ actions }) => ({
    dialogId: 0,
    payload: { actionId: actions.find(({ title }) => title === 'Redigér')?.id ?? '' },
  }));
  const { actions } = await openOutbox({});
  const read = jest.spyOn(assertExists(VyxApiProvider.api), 'getPaymentItemDetails');
  const getEdited = () =>
    actions.filter(({ type }) => type === EditPaymentSagaActions.EDIT_PAYMENT);
  const [menu] = screen.getAllByLabelText(/^Vælg, /);
  for (const amount of [100, 500]) {
    read.mockResolvedValue({ item: { moneyTransfer: { amount } } } as never);
    fireEvent.click(menu as HTMLElement);
    await waitFor(() =>
      expect(getEdited().at(-1)).toMatchObject({
        details: { item: { moneyTransfer: { amount } } },
      }),
    );
  }
});

test('a payment that somebody else has changed shows whom it pays now', async () => {
  jest.spyOn(Dialog, 'showActionSheet').mockImplementation(async ({ actions }) => ({
    dialogId: 0,
    payload: { actionId: actions.find(({ title }) => title === 'Se detaljer')?.id ?? '' },
  }));
  await openOutbox({});
  const read = jest.spyOn(assertExists(VyxApiProvider.api), 'getPaymentItemDetails');
  const [menu] = screen.getAllByLabelText(/^Vælg, /);
  for (const accountNumber of ['11111111', '22222222']) {
    const moneyTransfer = { creditAccount: { accountNumber, clearingNumber: '9710' } };
    read.mockResolvedValue({ item: { type: 'MoneyTransfer', moneyTransfer } } as never);
    fireEvent.click(menu as HTMLElement);
    await screen.findByText(`9710 00${accountNumber}`);
    await act(async () => navigationRef.goBack());
  }
});

test.each([
  ['an e-invoice', true, 'giroNumberNO'],
  ['a payment', false, 'outboxCombinedKey'],
])('%s opens with what only the list says of it', async (_, shouldFilterByEInvoice, field) => {
  jest.spyOn(Dialog, 'showActionSheet').mockImplementation(async ({ actions }) => ({
    dialogId: 0,
    payload: { actionId: actions.find(({ title }) => title === 'Redigér')?.id ?? '' },
  }));
  const { actions } = await openOutbox(
    { dataContext: dataContextMockNO },
    { shouldFilterByEInvoice },
  );
  const api = assertExists(VyxApiProvider.api);
  const { getEInvoice, getPaymentItemDetails } = api;
  const withoutListed = async (answer: Promise<unknown>) =>
    JSON.parse(JSON.stringify(await answer), (key, value) =>
      ['creditAccountNumber', 'outboxCombinedKey'].includes(key) ? undefined : value,
    );
  jest
    .spyOn(api, 'getEInvoice')
    .mockImplementation((payload) => withoutListed(getEInvoice.call(api, payload)));
  jest
    .spyOn(api, 'getPaymentItemDetails')
    .mockImplementation((payload) => withoutListed(getPaymentItemDetails.call(api, payload)));
  // The last invoice is paid by an agreement, and can't be changed.
  const place = shouldFilterByEInvoice ? 0 : -1;
  fireEvent.click(assertExists(screen.getAllByLabelText(/^Vælg, /).at(place)));
  const opened = () =>
    actions.find(({ type }) => type === AppNavigationActions.NAVIGATE_OVERLAY_REQUEST);
  await waitFor(() => expect(opened()).toBeDefined());
  expect(JSON.stringify(opened())).toContain(`"${field}":"`);
});

test.each([
  [
    'payment',
    'deletePaymentItems',
    paymentItemsQueryCategory,
    SceneProcedures.outboxPaymentScene(),
  ],
  [
    'file',
    'rejectPaymentsFileOperation',
    listPaymentsFilesOperationsQueryCategory,
    SceneProcedures.paymentFilesScene(),
  ],
] as const)(
  'a deleted %s is gone at once, and comes back only if the bank keeps it',
  async (_, deletion, category, scene) => {
    const dialogs = answerDialogs('Slet');
    const operations = ['a', 'b'].map((operationId) => ({
      operationId,
      createdTimestamp: '2099-01-04',
    }));
    await openOutbox({
      scene,
      prepareBank: (bank) =>
        bank.onPost(tarnTestEndpoints.LIST_PAYMENTS_FILES_OPERATIONS).reply(200, { operations }),
    });
    let refuseDeletion = (_error: Error) => {};
    const answer = new Promise<never>((_resolve, reject) => {
      refuseDeletion = reject;
    });
    const deleteAtBank = jest.spyOn(assertExists(VyxApiProvider.api), deletion) as jest.SpyInstance;
    deleteAtBank.mockReturnValue(answer);
    const [first] = screen.getAllByRole('checkbox');
    const { length } = screen.getAllByRole('checkbox');
    fireEvent.click(first as HTMLElement);
    fireEvent.click(await screen.findByRole('button', { name: 'Slet' }));
    await waitFor(() => expect(screen.getAllByRole('checkbox')).toHaveLength(length - 1));
    // The bank still lists it.
    await act(async () => {
      await queryClient.invalidateQueries({ queryKey: [category] });
      await sleep(100);
    });
    expect(screen.getAllByRole('checkbox')).toHaveLength(length - 1);

    refuseDeletion(new Error('Refused'));
    await waitFor(() => expect(screen.getAllByRole('checkbox')).toHaveLength(length));
    // The question, and then the failure.
    await waitFor(() => expect(dialogs).toHaveBeenCalledTimes(2));

    // What is deleted may be listed for a while.
    deleteAtBank.mockResolvedValue({ items: [{ status: 'Success' }] });
    fireEvent.click(await screen.findByRole('button', { name: 'Slet' }));
    await waitFor(() => expect(deleteAtBank).toHaveBeenCalledTimes(2));
    await act(() => sleep(100));
    expect(screen.getAllByRole('checkbox')).toHaveLength(length - 1);
  },
);

test('a file of payments is listed with its sum if it has one', async () => {
  const totals = [money(10, 'EUR'), money(20, 'DKK')];
  const operations = [totals.slice(0, 1), totals].map((currencyTotals, index) => ({
    operationId: `${index}`,
    createdTimestamp: '2099-01-04',
    currencyTotals,
  }));
  await openOutbox({
    scene: SceneProcedures.paymentFilesScene(),
    prepareBank: (bank) =>
      bank.onPost(tarnTestEndpoints.LIST_PAYMENTS_FILES_OPERATIONS).reply(200, { operations }),
  });
  expect(screen.getByText(/^10,00\sEUR$/)).toBeTruthy();
  expect(screen.getByText('---')).toBeTruthy();
});

test('who deletes a payment hears when it is done, and goes on with the next one', async () => {
  answerDialogs('Slet');
  const said = jest.spyOn(screenReader, 'announce');
  await openOutbox({});
  const [, second, third] = screen.getAllByRole('checkbox');
  const nextMenu = screen.getByLabelText(`Vælg, ${third?.getAttribute('aria-label')}`);
  fireEvent.click(second as HTMLElement);
  fireEvent.click(await screen.findByRole('button', { name: 'Slet' }));
  await waitFor(() => expect(said).toHaveBeenCalledWith('Slettet'));
  expect(document.activeElement).toBe(nextMenu);
  expect(nextMenu.tabIndex).toBe(0);
});

test('of two payments to delete, one that the bank keeps stays, and the customer is told', async () => {
  const dialogs = answerDialogs('Slet');
  const said = jest.spyOn(screenReader, 'announce');
  const listed = ['a', 'b'];
  await openOutbox({
    prepareBank: (bank) => {
      bank.onPost(tarnTestEndpoints.LIST_PAYMENT_ITEMS).reply(() => {
        const items = listed.map((key) => ({
          id: key,
          paymentItemCombinedKey: key,
          itemSource: 'Outbox',
          outboxItem: { outboxCombinedKey: key, permissions: ['Delete'], dueDate: '2099-01-04' },
        }));
        return [200, { items }];
      });
      bank.onPost(tarnTestEndpoints.DELETE_PAYMENT_ITEM).reply(() => {
        listed.pop();
        const items = [
          { paymentItemCombinedKey: 'a', status: 'Ignored' },
          { paymentItemCombinedKey: 'b', status: 'Success' },
        ];
        return [200, { items }];
      });
    },
  });
  await press('Vælg alle');
  fireEvent.click(await screen.findByRole('button', { name: 'Slet' }));
  await waitFor(() => expect(screen.getAllByRole('checkbox')).toHaveLength(1));
  await waitFor(() => expect(dialogs).toHaveBeenCalledTimes(2));
  expect(said).not.toHaveBeenCalled();
});

/** Pays two e-invoices together, and gives what reaches the bank of them. */
const payEInvoices = async (answer: (count: number) => unknown) => {
  const sent: Record<string, unknown>[] = [];
  await openOutbox(
    {
      dataContext: dataContextMockNO,
      prepareBank: (bank) => {
        bank.onPost(tarnTestEndpoints.CREATE_GIRO_PAYMENT).reply(({ data }) => {
          sent.push(JSON.parse(data));
          return answer(sent.length) as [number];
        });
        bank.onPost(tarnTestEndpoints.GET_E_INVOICES).reply(() => {
          const eInvoicesNo = ['Vann', 'Lys'].map((name) => ({
            eInvoiceId: name,
            agreementCombinedKey: '1',
            issuer: { name },
            status: 'Unpaid',
            dueDate: '2099-01-04',
            amount: { amount: { decimalValue: 10 }, currencyCode: 'NOK' },
            creditAccountNumber: '97102051266',
            kid: `KID of ${name}`,
            permissions: ['Pay'],
          }));
          return [200, { eInvoicesNo }];
        });
      },
    },
    { shouldFilterByEInvoice: true },
  );
  await press('Vælg alle');
  await press('Godkend 2 valgte');
  await screen.findByText('Fakturaer til godkendelse');
  await act(async () => dragApproveHandle());
  return sent;
};
const toEInvoice = (eFaktura: string, acceptDuplicate: boolean) => ({
  externalReferences: { eFaktura },
  giroData: { kid: `KID of ${eFaktura}` },
  acceptDuplicate,
});

test('of e-invoices that are paid together, those that the bank has refused stay selected', async () => {
  const sent = await payEInvoices((count) => (count === 2 ? refuse('KSOB113E') : done));
  await waitFor(() =>
    expect(sent).toMatchObject([toEInvoice('Vann', false), toEInvoice('Lys', false)]),
  );
  // The receipt tells of both, and the list beneath it offers only one of them again.
  await screen.findByText('Beløbet overskrider din beløbsgrænse');
  const isChecked = (box: HTMLElement) => box.getAttribute('aria-checked');
  const boxes = screen.getAllByRole('checkbox', { hidden: true });
  expect(boxes.map(isChecked)).toEqual(['false', 'true']);
});

test('only those e-invoices are paid a second time of which the customer has heard it', async () => {
  const dialogs = answerDialogs('Fortsæt');
  const sent = await payEInvoices(
    (count) => [refuse('KSOP665E'), refuse('KSOB113E'), done, done][count - 1],
  );
  await waitFor(() => expect(sent).toHaveLength(4));
  expect(sent.slice(2)).toMatchObject([toEInvoice('Vann', true), toEInvoice('Lys', false)]);
  expect(dialogs).toHaveBeenCalledWith(
    expect.objectContaining({ message: expect.stringMatching(/Vann(?!.*Lys)/s) }),
  );
});

test('payments whose receipt stays away may have been approved', async () => {
  const { signingScene } = MutedSceneProcedures;
  jest.spyOn(MutedSceneProcedures, 'signingScene').mockImplementation((payload) => {
    payload.resolve();
    return signingScene(payload);
  });
  const dialogs = answerDialogs();
  await openOutbox({
    prepareBank: (bank) => bank.onGet(tarnTestEndpoints.GET_OUTBOX_BUNDLE_RECEIPT).reply(400),
  });
  await press('Vælg alle');
  await press(/^Godkend \d+ valgte/);
  await waitFor(() => expect(screen.getAllByTestId('swipeToApproveHandle')).not.toHaveLength(0));
  await act(async () => dragApproveHandle());
  const said = expect.objectContaining({ title: 'Banken har ikke svaret endnu' });
  await waitFor(() => expect(dialogs).toHaveBeenCalledWith(said));
});

/** Of two payments that are approved together. */
const approveTwo = async (answer: object) => {
  const app = await openOutbox({
    prepareBank: (bank) => bank.onPost(tarnTestEndpoints.BULK_APPROVE_DRAFTS).reply(200, answer),
  });
  const [first, second] = screen.getAllByRole('checkbox');
  fireEvent.click(first as HTMLElement);
  fireEvent.click(second as HTMLElement);
  await press('Godkend 2 valgte');
  await waitFor(() => expect(screen.getAllByTestId('swipeToApproveHandle')).not.toHaveLength(0));
  await act(async () => dragApproveHandle());
  return app;
};

test('whoever leaves the signature is back in the list of what they wanted to approve', async () => {
  const dialogs = answerDialogs();
  await approveTwo({ bundleId: '1', bundleStatus: 'WAITING_FOR_SIGNING' });
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(SceneType.SIGNING));
  await act(async () => navigationRef.goBack());
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(SceneType.OUTBOX_PAYMENT));
  expect(dialogs).not.toHaveBeenCalled();
});

test('payments that the bank lets nobody sign, and that still wait, are not told as approved', async () => {
  const dialogs = answerDialogs();
  await approveTwo({ permissions: ['Approve'], status: 'WAITING_FOR_SIGNING' });
  const said = expect.objectContaining({ title: 'Ikke underskrevet' });
  await waitFor(() => expect(dialogs).toHaveBeenCalledWith(said));
  expect(screen.queryByText('Godkendt')).toBeNull();
});

test('what needs no signature but that of somebody else is not told as approved', async () => {
  await approveTwo({ bundleId: '1', bundleStatus: 'WAITING_FOR_2ND_SIGNING' });
  await screen.findAllByText('Afventer anden signering');
  expect(screen.queryByText('Godkendt')).toBeNull();
});
