/*
 * Tests the switcher from its screens down to the settings that the app starts with. The first
 * tests press rows as a user would and then read the store, while others call the conversion and
 * repair functions directly. Device storage is the only link between two openings of the switcher,
 * so it is emptied before each test.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import { createTestStore } from '~/app/testing/createTestStore';
import { StorageKey } from '~/base/storage/StorageKey';
import { deleteSecurely, storeSecurely } from '~/base/storage/secureDeviceStorage';
import { apiEnvironmentSelector } from '~/dev/environments/apiEnvironmentReducer';
import { mockProfiles } from '~/mocks/backend/mockProfiles';
import { EnvironmentSwitcherNavigation } from './EnvironmentSwitcherNavigation';
import { getFunctionalTestProfile } from './environmentLookups';
import {
  EnvironmentSwitcherReducerActions,
  environmentSwitcherStatusSelector,
} from './environmentSwitcherReducer';
import { createInitialValues, restoreSavedValues } from './initialValues';
import { toEnvironmentSettings } from './toEnvironmentSettings';

/**
 * Each call creates a new store and opens the switcher in it before rendering. Whatever a second
 * call finds again must therefore come from device storage. The caller unmounts the first one, or
 * the texts would be found twice.
 */
const openSwitcher = async () => {
  const { store } = createTestStore();
  store.dispatch(EnvironmentSwitcherReducerActions.open());
  const { unmount } = render(
    <Provider store={store}>
      <EnvironmentSwitcherNavigation />
    </Provider>,
  );
  await screen.findByText('Continue');
  return { store, unmount };
};

/**
 * Presses one text after the other and lets updates settle in between, as a press may open the
 * screen that holds the next text. A switch with that name is preferred over a plain text.
 */
const press = async (...texts: string[]) => {
  for (const text of texts) {
    await act(async () => {
      fireEvent.click(screen.queryByRole('switch', { name: text }) ?? screen.getByText(text));
    });
  }
};

beforeEach(() => deleteSecurely(StorageKey.ENVIRONMENT_SWITCHER));

test('a choice of country, instance and customer is kept and starts the app', async () => {
  const { store, unmount } = await openSwitcher();
  // The country comes first because the customer list is filtered by it. Turning on the API
  // selects the first SE customer, which the later choice replaces.
  await press('SE', 'Sitecore', 'Vyx Api', 'Instance', 'Brisk SE (9201)');
  await press('Customer', 'SE Investment customer - SE', 'EBank (api/tarn-dev)', 'Save');
  await screen.findByText('Stored');

  // This change isn't saved, so the next opening must show SE again and not NO.
  await press('NO');
  expect(screen.getByText('Stored (Modified)')).toBeTruthy();
  unmount();

  const next = await openSwitcher();
  expect(screen.getByText('Stored')).toBeTruthy();
  await press('Continue');
  const state = next.store.getState();
  expect(environmentSwitcherStatusSelector.open(state)).toBe(false);
  expect(apiEnvironmentSelector.sitecore(state)).toMatchObject({
    mock: false,
    environment: { name: 'Dev' },
    sitecoreInstance: { name: 'Brisk SE (9201)', country: 'SE' },
  });
  expect(apiEnvironmentSelector.vyx(state)).toMatchObject({
    mock: false,
    loginStrategy: 'Fake',
    signTokenPayload: { sub: '920100000000003' },
    devEbankEnvironmentEnabled: true,
  });
  // Continue was pressed in the second store only, so the first is still open.
  expect(environmentSwitcherStatusSelector.open(store.getState())).toBe(true);
});

test('a test of the whole app never meets a real back end', async () => {
  const { store } = await openSwitcher();
  // The second pair of presses comes after the functional test is on. If either of them took
  // effect, that back end would no longer be mocked.
  await press('Sitecore', 'Vyx Api', 'Functional Test', 'Sitecore', 'Vyx Api', 'Continue');
  await waitFor(() => expect(environmentSwitcherStatusSelector.open(store.getState())).toBe(false));
  const { sitecore, vyx, functionalTest } = store.getState().api;
  expect([sitecore.mock, vyx.mock, functionalTest.functionalTestEnabled]).toEqual([
    true,
    true,
    true,
  ]);
});

// Fake login is on by default, so the first row needs no more than the API. The second shows that
// a real API ignores showLoginScreen, and the last two that a mocked one follows nothing else.
test.each([
  [{ vyxApiEnabled: true }, 'Fake'],
  [{ vyxApiEnabled: true, vyxApiFakeLoginEnabled: false, showLoginScreen: false }, 'Default'],
  [{ showLoginScreen: true }, 'Default'],
  [{}, 'Fake'],
])('%j logs in by the strategy %s', (changes, strategy) => {
  const settings = toEnvironmentSettings({ ...createInitialValues(), ...changes });
  expect(settings.loginStrategy).toBe(strategy);
});

test('a feature branch takes the place of the chosen instance', () => {
  const { sitecoreEnvironment, sitecoreInstance } = toEnvironmentSettings({
    ...createInitialValues(),
    country: 'NO',
    sitecoreFeatureBranchEnabled: true,
    sitecoreFeatureBranchVersion: '7',
  });
  // The branch replaces the instance only; the environment remains the one chosen in the form.
  expect(sitecoreEnvironment.name).toBe('Dev');
  expect(sitecoreInstance.baseUrl).toMatch(/^https:\/\/brisk-no7\./);
});

test('settings of another version of the app never keep a build from starting', async () => {
  const saved = {
    country: 'NO',
    sitecoreEnvironmentName: 'Gone',
    sitecoreInstanceName: 'Gone',
    vyxApiCustomerSub: 'gone',
    showLoginScreen: true,
  } as const;
  // @ts-expect-error: no environment has this name any more
  const values = restoreSavedValues(saved);
  // The unknown names fall back to Dev and its NO instance, and the unknown sub to the first NO
  // customer. The login screen choice is kept, and the missing version comes from the defaults.
  expect(toEnvironmentSettings(values)).toMatchObject({
    sitecoreInstance: { name: 'Brisk NO' },
    signTokenPayload: { sub: '910100000000001' },
    loginStrategy: 'Default',
    ebankEnvironmentVersion: 'v2',
  });

  await storeSecurely(StorageKey.ENVIRONMENT_SWITCHER, saved);
  const { store } = await openSwitcher();
  await press('Continue');
  expect(environmentSwitcherStatusSelector.open(store.getState())).toBe(false);
});

// Keeps the table of default profiles in step with the order of the mock back end's list.
test('the profile of a country is the first that the mock back end has for it', () => {
  for (const country of ['DK', 'SE', 'NO', 'FO'] as const) {
    expect(getFunctionalTestProfile(country)).toBe(
      mockProfiles.find((profile) => profile.country === country)?.id,
    );
  }
});
