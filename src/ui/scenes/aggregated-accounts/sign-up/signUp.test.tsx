import { fireEvent, waitFor } from '@testing-library/react';
import { templatePathToRegex } from '~/api/client/urls';
import { TinkCredentialType } from '~/api/types/tink';
import { findSeen } from '~/app/testing/findSeen';
import { openMainArea } from '~/app/testing/openMainArea';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { tinkProviderStub } from '~/mocks/stubs/tink/tinkProviders';
import { Psd2SagaActions } from '../shared/Psd2SagaActions';
import { TinkSignupReducerActions } from '../shared/tinkSignupReducer';

test('a bank with a login page of its own is connected without a form', async () => {
  const provider = tinkProviderStub({
    displayName: 'Other Bank',
    financialInstitutionId: 'not-yet-connected',
    credentialsType: TinkCredentialType.THIRD_PARTY_APP,
  });
  const { send, actions } = await openMainArea({
    prepareBank: (bank) =>
      bank
        .onGet(templatePathToRegex(tarnTestEndpoints.LIST_TINK_PROVIDERS))
        .reply(200, { providers: [{ ...provider, fields: null }] }),
  });
  await send(
    TinkSignupReducerActions.setMarket(provider.market),
    AppNavigationActions.navigateOverlayRequest(SceneProcedures.psd2SignupBankListScene()),
  );
  for (const step of ['Other Bank', 'Godkend samtykke', 'Næste']) {
    fireEvent.click(await findSeen(step));
  }
  await waitFor(() =>
    expect(actions).toContainEqual(
      Psd2SagaActions.safelyCreateTinkCredential(
        expect.objectContaining({ providerName: provider.name, fields: {} }),
      ),
    ),
  );
});
