/*
 * Opens the app's main area against a mocked bank and checks the home screen's modules from the
 * outside: by the texts they show and by the actions that follow a press. `prepareBank` sets the
 * advisers' reply for the navigation cases; tests that need other replies or another set of
 * modules pass their own to `openMainArea`.
 */
import { cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import type MockAdapter from 'axios-mock-adapter';
import { TinkMarket } from '~/api/types/tink';
import { openMainArea } from '~/app/testing/openMainArea';
import { SceneType } from '~/content/dataContext/SceneType';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import { ModulesMock } from '~/mocks/sceneRenderings/ModulesMock';
import {
  MOCK_AGREEMENT_COMBINED_KEY_BUSINESS_A,
  MOCK_AGREEMENTS,
} from '~/mocks/stubs/agreements/mockAgreements';
import { advisorStub } from '~/mocks/stubs/messages/advisors';
import { transferReceiverStub } from '~/mocks/stubs/receivers/receiverStubs';
import { TinkSignupReducerActions } from '~/ui/scenes/aggregated-accounts/shared/tinkSignupReducer';

const [agreementCombinedKey] = MOCK_AGREEMENTS;
const advisors = [advisorStub({ advisorKey: 'anna', agreementCombinedKey, phone: '11223344' })];

const prepareBank = (adapter: MockAdapter) => {
  adapter.onGet(tarnTestEndpoints.LIST_LEGACY_ADVISORS).reply(200, { advisors });
};

/**
 * Copies the mock content and swaps `modules` in the home scene alone. The shared mock is left
 * unchanged, so the other tests keep its own modules.
 */
const withModules = (modules: readonly object[]) => ({
  ...dataContextMockDK,
  scenes: dataContextMockDK.scenes.map((scene) =>
    scene.type === SceneType.HOME
      ? { ...scene, contextModel: { ...scene.contextModel, modules } }
      : scene,
  ),
});

afterEach(cleanup);

test.each([
  ['Valutaberegner', SceneType.CURRENCY_CONVERTER, undefined],
  ['Tilføj konti', SceneType.PSD2_SIGNUP_BANK_LIST, undefined],
  ['Mine kort', SceneType.PAYMENT_CARDS_OVERVIEW_SCENE, undefined],
  ['Gemte modtagere', SceneType.RECEIVERS_LIST, { payloadType: 'shotcut' }],
  [
    'Læs mere',
    SceneType.WEBVIEW_CONTENT,
    {
      headerTitle: 'Udvalgt til dig',
      config: expect.objectContaining({ type: 'DynamicYieldContent' }),
    },
  ],
  [
    'Skriv besked',
    SceneType.COMMUNICATION_CREATE_THREAD_FORM,
    {
      senderAgreementCombinedKey: agreementCombinedKey,
      initialAdvisorSelectOptionKey: `anna-${agreementCombinedKey}`,
    },
  ],
])('"%s" on the home screen leads to %s', async (text, sceneType, payload) => {
  const { actions, send } = await openMainArea({ prepareBank });
  await send(TinkSignupReducerActions.setMarket(TinkMarket.DK));
  fireEvent.click(await screen.findByText(text));
  // The check repeats until a matching action shows up, as it may come some time after the press.
  // A row without a payload checks the scene type alone, whatever payload is sent.
  await waitFor(() =>
    expect(actions).toContainEqual(
      expect.objectContaining({
        config: expect.objectContaining(payload ? { sceneType, payload } : { sceneType }),
      }),
    ),
  );
});

test('a private customer can call the adviser of the company, but writes only to the own one', async () => {
  const companyAdvisor = advisorStub({
    agreementCombinedKey: MOCK_AGREEMENT_COMBINED_KEY_BUSINESS_A,
    phone: '55667788',
  });
  await openMainArea({
    prepareBank: (adapter) =>
      adapter
        .onGet(tarnTestEndpoints.LIST_LEGACY_ADVISORS)
        .reply(200, { advisors: [...advisors, companyAdvisor] }),
  });
  await screen.findByText('Skriv besked');
  // Two advisers give two call links, while `findByText` above accepts just one match: a second
  // 'Skriv besked' would make it throw.
  expect(screen.getAllByText('Ring op')).toHaveLength(2);
});

test('a module that fails takes no other with it', async () => {
  // Keeps the errors expected from the failing requests out of the test output.
  const logged = jest.spyOn(console, 'error').mockImplementation();
  await openMainArea({
    prepareBank: (adapter) => {
      adapter.onGet(tarnTestEndpoints.LIST_LEGACY_ADVISORS).reply(503);
      adapter.onGet(tarnTestEndpoints.SEARCH_RECEIVERS_PRIVATE).reply(503);
    },
    dataContext: withModules(ModulesMock.filter(({ type }) => type !== 'CurrencyConverter')),
  });
  await screen.findByText('Mine kort');
  // The request for receivers fails with 503, yet the title of their module must still be there.
  await screen.findByText('Gemte modtagere');
  expect(await screen.findAllByText('Fejl')).not.toHaveLength(0);
  // A failed request must not read as an answer: a 503 doesn't say that the customer has no
  // adviser.
  expect(screen.queryByText(/ikke en fast rådgiver/)).toBeNull();
  // The filter took this module out of the content, so its title must be gone too.
  expect(screen.queryByText('Valutaberegner')).toBeNull();
  logged.mockRestore();
});

test('receivers that the bank collected by itself make no shortcut', async () => {
  // The reply is not empty, but its one receiver has `isManual: false`, so the module must still
  // show the text for no shortcuts.
  await openMainArea({
    prepareBank: (adapter) =>
      adapter
        .onGet(tarnTestEndpoints.SEARCH_RECEIVERS_PRIVATE)
        .reply(200, { content: [transferReceiverStub({ isManual: false })] }),
  });
  await screen.findByText('Du har ingen genveje endnu');
});
