import { fireEvent, screen, waitFor } from '@testing-library/react';
import { templatePathToRegex } from '~/api/client/urls';
import { Locale } from '~/api/types/Locale';
import { openMainArea } from '~/app/testing/openMainArea';
import { LocaleReducerActions } from '~/content/locale/localeReducer';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { DemoAccount } from '~/mocks/customer/DemoCustomer';
import { dataContextMockNO } from '~/mocks/dataContext/dataContextMockNO';
import { Dialog } from '~/ui/components/dialog/Dialog';

const { UPDATE_ACCOUNT_NAME, CHANGE_NEM_KONTO, GET_ACCOUNT_DETAILS } = tarnTestEndpoints;
const accountCombinedKey = DemoAccount.BILLS;

const openDetails = async (options?: Parameters<typeof openMainArea>[0]) => {
  const app = await openMainArea(options);
  await app.send(
    LocaleReducerActions.setLocale(Locale.DA_DK),
    AppNavigationActions.navigateOverlayRequest(
      SceneProcedures.accountDetailsScene({ accountCombinedKey }),
    ),
  );
  await screen.findByTestId('accountDetailsTitle');
  return app;
};

const choose = (title: string) =>
  jest.spyOn(Dialog, 'showActionSheet').mockImplementation(async ({ actions }) => ({
    dialogId: 0,
    payload: {
      actionId: actions.find((item) => item.title === title && !item.disabled)?.id ?? '',
    },
  }));

afterEach(() => jest.restoreAllMocks());

const save = (name: string) => {
  fireEvent.change(screen.getByRole('textbox'), { target: { value: name } });
  fireEvent.click(screen.getByRole('button', { name: 'Gem' }));
};

it('a customer renames an account, and can try again when the bank has failed', async () => {
  const updateName = jest.fn().mockReturnValueOnce([500]).mockReturnValue([200, {}]);
  await openDetails({
    prepareBank: (bank) =>
      bank.onPut(UPDATE_ACCOUNT_NAME).reply(({ data }) => updateName(JSON.parse(data))),
  });
  choose('Omdøb konto');
  fireEvent.click(screen.getByRole('button', { name: 'Vælg' }));
  const field = await screen.findByRole('textbox');
  expect((field as HTMLInputElement).value).toBe('Budgetkonto');

  save('Ferie & fest');
  await screen.findByText('Teksten indeholder specialtegn, som ikke kan bruges');
  expect(updateName).not.toHaveBeenCalled();

  save('Ferie');
  await waitFor(() => expect(updateName).toHaveBeenCalledTimes(1));
  await waitFor(() => expect(screen.getByRole('textbox')).toHaveProperty('readOnly', false));
  expect(screen.getByRole('textbox')).toHaveProperty('value', 'Ferie');

  fireEvent.click(screen.getByRole('button', { name: 'Gem' }));
  await waitFor(() => expect(screen.queryByRole('textbox')).toBeNull());
  expect(updateName).toHaveBeenLastCalledWith({ accountCombinedKey, newAccountName: 'Ferie' });
});

it('a customer chooses the account for payments from the public sector', async () => {
  const changeNemKonto = jest.fn();
  await openDetails({
    prepareBank: (bank) =>
      bank.onPost(CHANGE_NEM_KONTO).reply(({ data }) => {
        changeNemKonto(JSON.parse(data));
        return [200, { bundleId: '7', bundleStatus: 'COMPLETED' }];
      }),
  });
  choose('Skift NemKonto');
  fireEvent.click(screen.getByRole('button', { name: 'Vælg' }));
  await screen.findByText('Din NemKonto er ændret');
  expect(changeNemKonto).toHaveBeenCalledWith({ accountCombinedKey });
});

it('in Norway there is only the name to change', async () => {
  const showMenu = jest.spyOn(Dialog, 'showActionSheet');
  await openDetails({ dataContext: dataContextMockNO });
  fireEvent.click(screen.getByRole('button', { name: 'Omdøb konto' }));
  await screen.findByRole('textbox');
  expect(showMenu).not.toHaveBeenCalled();
});

it('details that the bank does not give are told as a failure', async () => {
  const { send } = await openMainArea({
    prepareBank: (bank) => bank.onGet(templatePathToRegex(GET_ACCOUNT_DETAILS)).reply(503),
  });
  await send(
    AppNavigationActions.navigateOverlayRequest(
      SceneProcedures.accountDetailsScene({ accountCombinedKey }),
    ),
  );
  expect(await screen.findByText('Fejl')).toBeTruthy();
});
