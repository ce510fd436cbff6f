import { fireEvent, screen, waitFor } from '@testing-library/react';
import { templatePathToRegex } from '~/api/client/urls';
import { TinkCredentialsSagaActions } from '~/api/requests/aggregatedAccounts/TinkCredentialsSagaActions';
import { TinkCredentialStatus, TinkCredentialType } from '~/api/types/tink';
import { openMainArea } from '~/app/testing/openMainArea';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { signInForms } from '~/mocks/stubs/tink/signInForms';
import { tinkProviderStub } from '~/mocks/stubs/tink/tinkProviders';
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
