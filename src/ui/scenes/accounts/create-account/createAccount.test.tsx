import { fireEvent, screen, waitFor } from '@testing-library/react';
import { templatePathToRegex } from '~/api/client/urls';
import { openMainArea } from '~/app/testing/openMainArea';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';

const { CREATE_ACCOUNT, CREATE_ACCOUNT_PROCESS_STATUS } = tarnTestEndpoints;

const openForm = async (options?: Parameters<typeof openMainArea>[0]) => {
  const app = await openMainArea(options);
  await app.send(AppNavigationActions.navigateOverlayRequest(SceneProcedures.createAccountScene()));
  await screen.findByText('Eget Kontonavn');
  return app;
};

const chooseProduct = async (name: string) => {
  fireEvent.click(screen.getByText('Kontotype'));
  fireEvent.click(await screen.findByRole('button', { name: new RegExp(`^${name}`) }));
};

const submit = () => fireEvent.click(screen.getByRole('button', { name: 'Opret konto' }));

it('a customer opens an account that is called like its product', async () => {
  const createAccount = jest.fn();
  const answerStatus = jest
    .fn()
    .mockReturnValueOnce([400])
    .mockReturnValue([200, { status: 'WAITING_SUBPROCESS' }]);
  await openForm({
    prepareBank: (bank) => {
      bank.onPost(CREATE_ACCOUNT).reply(({ data }) => {
        createAccount(JSON.parse(data));
        return [200, { processId: '7' }];
      });
      bank.onGet(templatePathToRegex(CREATE_ACCOUNT_PROCESS_STATUS)).reply(answerStatus);
    },
  });
  await chooseProduct('Madkonto');
  await screen.findByRole('button', { name: /^Eget Kontonavn.*Madkonto 5%/ });

  submit();
  // The second answer, three seconds after the first, says that the document is ready. A search by
  // role would leave a slow machine no time for it: each frame of the spinner repeats the search.
  const receiptButton = screen.getByText('Gå til dokumenter');
  await waitFor(() => expect(receiptButton.closest('[aria-hidden="true"]')).toBeNull());
  expect(createAccount.mock.calls).toEqual([
    [
      expect.objectContaining({
        accountName: 'Madkonto 5%',
        accountProductCode: 'ce-----',
        documentBundleName: 'New Deposit Account',
      }),
    ],
  ]);
});

it('an account whose document does not come is not told as ready to be signed, and can be left', async () => {
  const answerStatus = jest.fn((): [number, object] => [200, { status: 'CANCELLED' }]);
  const { send } = await openForm({
    prepareBank: (bank) => {
      bank.onPost(CREATE_ACCOUNT).reply(200, { processId: '8' });
      bank.onGet(templatePathToRegex(CREATE_ACCOUNT_PROCESS_STATUS)).reply(answerStatus);
    },
  });
  await chooseProduct('Madkonto');
  submit();
  await waitFor(() => expect(answerStatus).toHaveBeenCalledTimes(2));
  expect(screen.getByText('Gå til dokumenter').closest('[aria-hidden="true"]')).not.toBeNull();
  await send(AppNavigationActions.goBack());
  expect(screen.queryByText('Eget Kontonavn')).toBeNull();
});

it('the form can be sent again after the bank has refused', async () => {
  const createAccount = jest.fn((): [number] => [400]);
  await openForm({
    prepareBank: (bank) => bank.onPost(CREATE_ACCOUNT).reply(() => createAccount()),
  });
  await chooseProduct('Madkonto');
  submit();
  await waitFor(() => expect(createAccount).toHaveBeenCalledTimes(1));
  await screen.findByRole('button', { name: 'Opret konto' });
  submit();
  await waitFor(() => expect(createAccount).toHaveBeenCalledTimes(2));
});

it('an account whose order nobody can follow is not ordered again', async () => {
  const { actions } = await openForm({
    prepareBank: (bank) => bank.onPost(CREATE_ACCOUNT).reply(200, {}),
  });
  await chooseProduct('Madkonto');
  submit();
  await waitFor(() => expect(screen.queryByText('Eget Kontonavn')).toBeNull());
  expect(actions).toContainEqual(
    expect.objectContaining({
      errorConfig: expect.objectContaining({ modalTitle: 'Banken har ikke svaret endnu' }),
    }),
  );
});

it('the form stays until the bank has taken the order', async () => {
  let giveAnswer = (_: [number, object]) => {};
  const answer = new Promise<[number, object]>((resolve) => {
    giveAnswer = resolve;
  });
  const { send } = await openForm({
    prepareBank: (bank) => bank.onPost(CREATE_ACCOUNT).reply(() => answer),
  });
  await chooseProduct('Madkonto');
  submit();
  await send(AppNavigationActions.goBack());
  expect(screen.queryByText('Eget Kontonavn')).not.toBeNull();

  giveAnswer([200, { processId: '7' }]);
  await waitFor(async () => {
    await send(AppNavigationActions.goBack());
    expect(screen.queryByText('Eget Kontonavn')).toBeNull();
  });
});
