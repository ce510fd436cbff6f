import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { call, take } from 'typed-redux-saga';
import { templatePathToRegex } from '~/api/client/urls';
import {
  CREATE_TINK_CREDENTIALS_REQUEST,
  REAUTHENTICATE_TINK_CREDENTIALS_REQUEST,
  REFRESH_TINK_CREDENTIALS_REQUEST,
  TinkCredentialsSagaActions,
} from '~/api/requests/aggregatedAccounts/TinkCredentialsSagaActions';
import type { TinkAccountHolder } from '~/api/types/accountHolders';
import { AccountHolderType } from '~/api/types/enums';
import {
  TinkCredentialStatus,
  type TinkCredentialsPayload,
  TinkCredentialType,
} from '~/api/types/tink';
import errorHandlerSaga from '~/app/errors/errorHandlerSaga';
import { answerDialogs } from '~/app/testing/answerDialogs';
import { openMainArea } from '~/app/testing/openMainArea';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { SceneType } from '~/content/dataContext/SceneType';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { appNavigationSelector } from '~/core/navigation/appNavigationReducer';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { signInForms } from '~/mocks/stubs/tink/signInForms';
import { tinkProviderStub } from '~/mocks/stubs/tink/tinkProviders';
import { Psd2SagaActions } from '../shared/Psd2SagaActions';
import { psd2Saga } from '../shared/psd2Saga';
import { TinkSignupReducerActions } from '../shared/tinkSignupReducer';

test('the back key leaves a connection that is under way, and doesn’t return to its form', async () => {
  const { send } = await openMainArea();
  const provider = tinkProviderStub(signInForms.pinCode);
  const { psd2SignupCreateCredentialScene, psd2CredentialStatusScene } = SceneProcedures;
  await send(TinkSignupReducerActions.setValues({ market: provider.market, provider }));
  await send(AppNavigationActions.navigateOverlayRequest(psd2SignupCreateCredentialScene()));
  await screen.findByText('Pin Code');
  await send(AppNavigationActions.navigateRequest(psd2CredentialStatusScene()));
  fireEvent.keyDown(window, { key: 'Escape' });
  await waitFor(() => expect(screen.queryByText('Pin Code')).toBeNull());
});

test('a refused login can be repeated while nobody can list the banks', async () => {
  const { send } = await openMainArea({
    prepareBank: (bank) =>
      bank.onGet(templatePathToRegex(tarnTestEndpoints.LIST_TINK_PROVIDERS)).reply(500),
  });
  const provider = tinkProviderStub({ ...signInForms.pinCode, name: 'other-bank' });
  await send(TinkSignupReducerActions.setValues({ market: provider.market, provider }));
  await send(
    TinkCredentialsSagaActions.createTinkCredentialStatus({
      id: 'connection',
      providerName: 'other-bank',
      type: TinkCredentialType.PASSWORD,
      status: TinkCredentialStatus.AUTHENTICATION_ERROR,
      statusPayload: 'Wrong code',
    }),
  );
  await send(
    AppNavigationActions.navigateOverlayRequest(SceneProcedures.psd2CredentialStatusScene()),
  );
  await screen.findByText('Wrong code');
  screen.getByText('Pin Code');
});

/** As in the app, once there is content. */
function* connectBanks() {
  yield* take(SitecoreApiSagaActions.DATA_CONTEXT_SUCCESS);
  yield* call(psd2Saga);
}

test('a connection that fails late closes no payment that was begun since', async () => {
  const { send, store, actions } = await openMainArea({ routines: [connectBanks] });
  const getRoute = () => appNavigationSelector.appNavigation(store.getState()).nextRoute;
  const { navigateOverlayRequest, closeOverlay } = AppNavigationActions;
  await send(
    Psd2SagaActions.safelyCreateTinkCredential({} as TinkCredentialsPayload),
    navigateOverlayRequest(SceneProcedures.psd2CredentialStatusScene()),
  );
  expect(getRoute()).toBe(SceneType.PSD2_CREDENTIAL_STATUS);
  await send(closeOverlay(), navigateOverlayRequest(SceneProcedures.paymentV2Scene({})));

  const { request } = actions.find(
    ({ type }) => type === CREATE_TINK_CREDENTIALS_REQUEST,
  ) as ReturnType<typeof TinkCredentialsSagaActions.createTinkCredential>;
  await act(async () => request.reject?.(new Error('No answer')));
  expect(getRoute()).toBe(SceneType.PAYMENT_V2);
  expect(actions).toContainEqual(
    ErrorHandlerActions.throwError(expect.any(Error), NO_ACTION_ERROR_CONFIG),
  );
});

const createHolder = (): TinkAccountHolder => {
  const provider = tinkProviderStub({ ...signInForms.pinCode, name: 'other-bank' });
  const type = TinkCredentialType.PASSWORD;
  const credential = { id: 'connection', providerName: provider.name, type };
  return {
    id: credential.id,
    name: provider.displayName,
    type: AccountHolderType.TINK,
    credential,
    associatedProvider: provider,
  };
};

test.each([
  SceneProcedures.psd2CredentialStatusScene(),
  SceneProcedures.psd2CredentialUpdaterScene({ accountHolder: createHolder() }),
])('who waits on $sceneType for a login that can’t be sent is told, and led on', async (scene) => {
  const { send, store, actions } = await openMainArea({ routines: [connectBanks] });
  const getRoute = () => appNavigationSelector.appNavigation(store.getState()).nextRoute;
  await send(
    AppNavigationActions.navigateOverlayRequest(scene),
    Psd2SagaActions.safelyReauthenticateTinkCredential({} as TinkCredentialsPayload),
  );
  expect(getRoute()).toBe(scene.sceneType);
  const { request } = actions.find(
    ({ type }) => type === REAUTHENTICATE_TINK_CREDENTIALS_REQUEST,
  ) as ReturnType<typeof TinkCredentialsSagaActions.reauthenticateTinkCredentials>;
  await act(async () => request.reject?.(new Error('No answer')));
  expect(actions).toContainEqual(ErrorHandlerActions.throwError(expect.any(Error)));
  expect(getRoute()).toBe(scene.sceneType);
});

test('accounts that can’t be read anew close no payment that was begun since', async () => {
  answerDialogs('OK');
  const { send, store, actions } = await openMainArea({ routines: [errorHandlerSaga] });
  const getRoute = () => appNavigationSelector.appNavigation(store.getState()).nextRoute;
  const { navigateOverlayRequest, closeOverlay } = AppNavigationActions;
  const accountHolder = createHolder();
  await send(navigateOverlayRequest(SceneProcedures.psd2CredentialUpdaterScene({ accountHolder })));
  const findRequest = () =>
    actions.find(({ type }) => type === REFRESH_TINK_CREDENTIALS_REQUEST) as ReturnType<
      typeof TinkCredentialsSagaActions.refreshTinkCredentials
    >;
  await waitFor(() => expect(findRequest()).toBeDefined());
  await send(closeOverlay());
  await waitFor(() => expect(getRoute()).toBe(SceneType.HOME));
  await send(navigateOverlayRequest(SceneProcedures.paymentV2Scene({})));
  await act(async () => findRequest().request.reject?.(new Error('No answer')));
  expect(getRoute()).toBe(SceneType.PAYMENT_V2);
});
