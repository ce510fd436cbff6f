import { screen } from '@testing-library/react';
import { openMainArea } from '~/app/testing/openMainArea';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { textToBase64 } from '~/platform/crypto/base64';

const createAnswer = (address: string) => ({
  createSigningLinkResponse: { signingLink: textToBase64(address) },
});

test.each([
  ['the bank gives no signing page', 500, {}],
  ['the signing page may not be opened', 200, createAnswer('javascript:alert(1)')],
])('the screen says so when %s', async (_, status, answer) => {
  const { send } = await openMainArea({
    prepareBank: (bank) => bank.onPost(tarnTestEndpoints.CREATE_SIGNING_LINK).reply(status, answer),
  });
  await send(
    AppNavigationActions.navigateOverlayRequest(
      SceneProcedures.documentSigningScene({ documentPackagesSelected: [] }, 'Sign'),
    ),
  );
  await screen.findByRole('heading', { name: 'Fejl' });
});
