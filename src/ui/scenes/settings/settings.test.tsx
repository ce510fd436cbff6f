import { fireEvent, screen, waitFor } from '@testing-library/react';
import { BiometricAuthenticationSupport } from '~/api/auth/BiometricAuthenticationSupport';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import type { TarnAccountHolder } from '~/api/types/accountHolders';
import { AccountHolderType } from '~/api/types/enums';
import { Locale } from '~/api/types/Locale';
import errorHandlerSaga from '~/app/errors/errorHandlerSaga';
import authSaga from '~/app/login/authSaga';
import { openMainArea } from '~/app/testing/openMainArea';
import { prepareDevice } from '~/app/testing/startTestApp';
import { assertExists } from '~/base/assertExists';
import { StorageKey } from '~/base/storage/StorageKey';
import { LocaleReducerActions } from '~/content/locale/localeReducer';
import { CompanySelectorReducerActions } from '~/core/accountHolders/companySelectorReducer';
import { AppStatusActions } from '~/core/appStatus/AppStatusActions';
import {
  builtInCustomerSettings,
  customerSettingsSelector,
} from '~/core/customerSettings/customerSettingsReducer';
import localCustomerSettingsSaga from '~/core/customerSettings/localCustomerSettingsSaga';
import { LoginStrategyChoice } from '~/core/login/LoginStrategyChoice';
import { LoginReducerActions, loginStateSelector } from '~/core/login/loginReducer';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { N5MainTabNavigationRoutes } from '~/core/navigation/routeNames';
import type { SceneConfig } from '~/core/navigation/SceneConfig';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { dataContextMockNO } from '~/mocks/dataContext/dataContextMockNO';
import { keyValueStore } from '~/platform/keyValueStore/keyValueStore';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { ModalStatus } from '~/ui/components/dialog/dialogConstants';

type Options = Parameters<typeof openMainArea>[0];

const open = async (scene: SceneConfig, options?: Options) => {
  const app = await openMainArea(options);
  await app.send(
    LocaleReducerActions.setLocale(Locale.DA_DK),
    LoginReducerActions.setLoginStrategyChoice(LoginStrategyChoice.PIN),
    LoginReducerActions.setBiometricAuthenticationSupport(BiometricAuthenticationSupport.FACE),
    AppNavigationActions.navigateTabRequest(N5MainTabNavigationRoutes.N5_MENU_TAB),
  );
  await app.send(AppNavigationActions.navigateRequest(scene));
  return app;
};

const findSwitch = (name: string) => screen.findByRole('switch', { name });

const getState = (name: string) =>
  screen.getByRole('switch', { name }).getAttribute('aria-checked') === 'true';

const answerDialogs = (title: string) =>
  jest.spyOn(Dialog, 'showModal').mockImplementation(async ({ buttons = [] }) => ({
    dialogId: 0,
    payload: {
      buttonId: buttons.find((button) => button.title === title)?.id,
      status: ModalStatus.BUTTON_PRESSED,
    },
  }));

afterEach(() => jest.restoreAllMocks());

it.each([
  ['refuses the question', 'Nej tak', false, LoginStrategyChoice.PIN],
  ['confirms it', 'Ja', false, LoginStrategyChoice.NATIONAL_SCHEME],
  ['confirms it, but the PIN stays on the device', 'Ja', true, LoginStrategyChoice.PIN],
])('the PIN is switched off when the customer %s', async (_, answer, isStuck, choice) => {
  await prepareDevice({ [StorageKey.LOGIN_PIN_CODE]: '1234' });
  const { store, send } = await open(SceneProcedures.userSettingsScene(), { routines: [authSaga] });
  await send(
    AppStatusActions.vyxApiInit(
      assertExists(VyxApiProvider.api),
      assertExists(VyxApiProvider.authApi),
    ),
  );
  answerDialogs(answer);
  if (isStuck) {
    jest.spyOn(keyValueStore, 'multiRemove').mockRejectedValue(new Error('The disk is full'));
  }

  fireEvent.click(await findSwitch('Hurtigt login'));
  await waitFor(() => expect(Dialog.showModal).toHaveBeenCalledTimes(1));
  const isOn = choice === LoginStrategyChoice.PIN;
  await waitFor(() => expect(getState('Hurtigt login')).toBe(isOn));
  expect(loginStateSelector.loginStrategyChoice(store.getState())).toBe(choice);
});

it.each([
  [AccountHolderType.PRIVATE, 'appPrivateIsReconciliationEnabled'],
  [AccountHolderType.BUSINESS, 'appBuisnessIsReconciliationEnabled'],
] as const)('marks are switched off for %s agreements alone', async (type, setting) => {
  await prepareDevice({
    [StorageKey.CUSTOMER_ID]: 'karen',
    [StorageKey.CUSTOMER_SETTINGS]: { karen: builtInCustomerSettings },
  });
  const { store, send } = await open(SceneProcedures.userSettingsScene(), {
    routines: [localCustomerSettingsSaga],
  });
  const holder = { id: 'holder', type, selfServiceAgreement: 'a' } as TarnAccountHolder;
  await send(CompanySelectorReducerActions.setSelectedAccountHolder(holder));
  fireEvent.click(await findSwitch('Vis afstemning'));
  await waitFor(() => expect(getState('Vis afstemning')).toBe(false));
  expect(customerSettingsSelector.customerSettings(store.getState())).toMatchObject({
    appPrivateIsReconciliationEnabled: true,
    appBuisnessIsReconciliationEnabled: true,
    [setting]: false,
  });
});

it('customers correct their number; an emptied address is sent too', async () => {
  const update = jest.fn();
  await open(SceneProcedures.userProfileScene(), {
    dataContext: dataContextMockNO,
    prepareBank: (bank) =>
      bank.onPost(tarnTestEndpoints.USER_INFORMATION).reply(({ data }) => {
        update(JSON.parse(data));
        return [200, { permissions: [], status: 'COMPLETED' }];
      }),
  });
  fireEvent.click(await screen.findByRole('button', { name: /^Mobil/ }));
  const number = await screen.findByLabelText('Mobilnummer');
  const submit = screen.getByRole('button', { name: 'Gem' });
  expect(submit).toHaveProperty('disabled', true);

  fireEvent.change(number, { target: { value: '40506070' } });
  fireEvent.change(screen.getByLabelText('E-mail'), { target: { value: '' } });
  fireEvent.click(submit);
  await waitFor(() => expect(screen.queryByLabelText('Mobilnummer')).toBeNull());
  expect(update.mock.calls).toEqual([
    [{ mobileNumber: { countryPrefix: '047', number: '40506070' }, email: '' }],
  ]);
});

it('contact data are changed from what the bank has now, not from what the profile shows', async () => {
  await open(SceneProcedures.userProfileScene(), {
    dataContext: dataContextMockNO,
    prepareBank: (bank) =>
      bank.onPost(tarnTestEndpoints.USER_INFORMATION).reply(200, { status: 'COMPLETED' }),
  });
  fireEvent.click(await screen.findByRole('button', { name: /^Mobil/ }));
  fireEvent.change(await screen.findByLabelText('Mobilnummer'), { target: { value: '40506070' } });
  const read = jest.spyOn(assertExists(VyxApiProvider.api), 'getUserInformation');
  read.mockReturnValue(new Promise(() => {}));
  fireEvent.click(screen.getByRole('button', { name: 'Gem' }));
  await waitFor(() => expect(screen.queryByLabelText('Mobilnummer')).toBeNull());
  read.mockResolvedValue({ mobileNumber: { countryPrefix: '047', number: '41516171' } } as never);
  fireEvent.click(await screen.findByRole('button', { name: /^Mobil/ }));
  expect(await screen.findByLabelText('Mobilnummer')).toHaveProperty('value', '41516171');
});

it('whoever has read why their new number is refused is back on the profile', async () => {
  const read = answerDialogs('OK');
  await open(SceneProcedures.userProfileScene(), {
    dataContext: dataContextMockNO,
    routines: [errorHandlerSaga],
    prepareBank: (bank) => bank.onPost(tarnTestEndpoints.USER_INFORMATION).reply(400),
  });
  fireEvent.click(await screen.findByRole('button', { name: /^Mobil/ }));
  fireEvent.change(await screen.findByLabelText('Mobilnummer'), { target: { value: '40506070' } });
  fireEvent.click(screen.getByRole('button', { name: 'Gem' }));
  await waitFor(() => expect(screen.queryByLabelText('Mobilnummer')).toBeNull());
  expect(read).toHaveBeenCalledTimes(1);
});

it.each<[string, [status: number, answer?: string]]>([
  ['cannot be read', [503]],
  ['does not exist', [200, 'The customer has no limit']],
])('a limit that %s can be set all the same', async (_, reply) => {
  await open(SceneProcedures.userSettingsScene(), {
    prepareBank: (bank) => bank.onGet(tarnTestEndpoints.GET_TRANSACTION_LIMIT).reply(...reply),
  });
  fireEvent.click(await screen.findByRole('button', { name: 'Beløbsgrænse' }));
  expect(await screen.findByRole('textbox')).toHaveProperty('value', '');
});
