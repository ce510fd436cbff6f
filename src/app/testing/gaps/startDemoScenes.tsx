import { cleanup, fireEvent, render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { BiometricAuthenticationSupport } from '~/api/auth/BiometricAuthenticationSupport';
import { queryClient } from '~/api/provider/queryClient';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import { fetchTarnAccountHolders } from '~/api/queries/accountHolders/useTarnAccountHolders';
import { fetchTerms } from '~/api/queries/terms/useTerms';
import type { TinkMarket } from '~/api/types/tink';
import { createTestStore } from '~/app/testing/createTestStore';
import { TestPhone } from '~/app/testing/TestPhone';
import { isObject } from '~/base/helpers/values';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import type { DataContext } from '~/content/dataContext/DataContext';
import { SceneType } from '~/content/dataContext/SceneType';
import { LocaleReducerActions } from '~/content/locale/localeReducer';
import { CompanySelectorReducerActions } from '~/core/accountHolders/companySelectorReducer';
import { AppArea } from '~/core/appStatus/AppArea';
import { AppStatusActions } from '~/core/appStatus/AppStatusActions';
import { CustomerSettingsReducerActions } from '~/core/customerSettings/customerSettingsReducer';
import { getFallbackErrorLabels } from '~/core/errors/fallbackErrorLabels';
import { LoginReducerActions } from '~/core/login/loginReducer';
import type { SceneConfig } from '~/core/navigation/SceneConfig';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { showCountry } from '~/mocks/customer/demoCountry';
import { resetDemo } from '~/mocks/customer/keep';
import { ScreenReaderProvider } from '~/ui/components/accessibility/ScreenReaderProvider';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { AreaNavigationContainer } from '~/ui/navigation5/stacks/AreaNavigationContainer';
import { SceneStack, sceneRoute } from '~/ui/navigation5/stacks/SceneStack';
import { sceneRoutes } from '~/ui/navigation5/stacks/sceneRoutes';
import { TinkSignupReducerActions } from '~/ui/scenes/aggregated-accounts/shared/tinkSignupReducer';
import type { BankTermsPayload } from '~/ui/scenes/terms/shared/BankTermsPayload';
import type { GappyBank } from './createGappyBank';
import { isErrorTold, listFaults } from './listFaults';

const sleep = (milliseconds: number) =>
  new Promise((resolve) => {
    setTimeout(resolve, milliseconds);
  });

const MOST_TURNS = 120;
/** Between two requests, or while React draws a large scene in pieces, the bank is silent, too. */
const CALM_TURNS = 10;

/** Nobody has written this for a customer. */
const ODD_TEXT = /undefined|\bnull\b|NaN|Invalid Date|Infinity|∞|\[object|\(\s*\)|\b1970\b/;

/** What is shown, and what is only read out. */
const listTexts = () =>
  [...document.body.querySelectorAll('*')].flatMap((element) => [
    element.getAttribute('aria-label') ?? '',
    ...[...element.childNodes].map((node) => (node instanceof Text ? node.data : '')),
  ]);

const listOddTexts = () =>
  listTexts()
    .filter((text) => ODD_TEXT.test(text))
    .map((text) => `"${text.slice(0, 80)}"`);

const getName = (button: Element) => button.getAttribute('aria-label') ?? button.textContent ?? '';

const listButtons = () =>
  [
    ...document.querySelectorAll(
      '[role="button"], [role="tab"], [role="link"], [role="menuitem"], [tabindex="0"]',
    ),
  ].filter((button) => !button.closest('[aria-disabled="true"]'));

/** What the login has read for a scene: without an answer, it wouldn't have come as far. */
const readPayload: Partial<Record<string, () => Promise<object>>> = {
  [SceneType.BANK_TERMS]: async (): Promise<BankTermsPayload> => ({
    terms: await fetchTerms(),
    termsIndex: 0,
  }),
};

/** Opens the demo's scenes, one at a time and without those around them. */
export const startDemoScenes = async (bank: GappyBank, dataContext: DataContext) => {
  const { countryCode, languageTag } = dataContext.locale;
  showCountry(countryCode);
  queryClient.clear();
  VyxApiProvider.api = bank.api;
  VyxApiProvider.authApi = {} as never;
  VyxApiProvider.biometricManager = {} as never;
  VyxApiProvider.accessTokenRenewer = async () => 'token';
  const { store, actions } = createTestStore();
  Dialog.setStore(store);
  const { private: accountHolders } = await fetchTarnAccountHolders();
  const firstActions = [
    LocaleReducerActions.setLocale(languageTag),
    SitecoreApiSagaActions.dataContextSuccess(dataContext),
    AppStatusActions.changeArea(AppArea.MAIN),
    AppStatusActions.setDeviceId('phone'),
    CustomerSettingsReducerActions.setCustomerSettings({
      customerName: 'Karen',
      selectedAccountHolders: accountHolders,
    }),
    CompanySelectorReducerActions.setSelectedAccountHolder(accountHolders),
    TinkSignupReducerActions.setMarket(countryCode as TinkMarket),
    LoginReducerActions.setBiometricAuthenticationSupport(BiometricAuthenticationSupport.NONE),
  ];

  /**
   * Waits until the bank has answered all, and what it said is drawn. Some answers never come: turns are
   * counted, which take longer on a busy machine.
   */
  const settle = async () => {
    let turns = 0;
    for (let calmTurns = 0; calmTurns < CALM_TURNS && turns < MOST_TURNS; calmTurns += 1) {
      turns += 1;
      await sleep(3);
      if (bank.callsInFlight + queryClient.isFetching() > 0) {
        calmTurns = 0;
      }
    }
  };

  const menu = { actions: 0, next: 0 };
  jest.spyOn(Dialog, 'showActionSheet').mockImplementation(async ({ actions }) => {
    menu.actions = actions.length;
    return { payload: { actionId: actions[menu.next]?.id } } as never;
  });

  return {
    settle,
    open: async ({ ...scene }: SceneConfig) => {
      await sceneRoutes[scene.sceneType as SceneType]?.load();
      cleanup();
      queryClient.clear();
      bank.fields.clear();
      for (const action of firstActions) {
        store.dispatch(action);
      }
      actions.length = 0;
      const { silentAbout } = bank;
      bank.silentAbout = undefined;
      const payload = await readPayload[scene.sceneType]?.();
      bank.silentAbout = silentAbout;
      Object.assign(scene, payload && { payload });
      render(
        <Provider store={store}>
          <VyxApiProvider>
            <TestPhone>
              <ScreenReaderProvider>
                <AreaNavigationContainer>
                  <SceneStack
                    routes={[sceneRoute(scene.sceneType as SceneType, scene)]}
                    screenOptions={{}}
                  />
                </AreaNavigationContainer>
              </ScreenReaderProvider>
            </TestPhone>
          </VyxApiProvider>
        </Provider>,
      );
      await settle();
    },
    close: () => {
      cleanup();
      resetDemo();
    },
    listTexts,
    /** Of a menu that opens, one action is chosen. Gives the number of its actions. */
    press: async (name: string, action = 0) => {
      Object.assign(menu, { actions: 0, next: action });
      const button = listButtons().find((other) => getName(other) === name);
      if (button) {
        fireEvent.click(button);
        await settle();
      }
      return menu.actions;
    },
    /** Whatever was pressed asks for them, and nobody opens them. */
    getRequestedScenes: () =>
      actions.flatMap((action) => ('config' in action ? [action.config as SceneConfig] : [])),
    tellsError: () =>
      isErrorTold(actions) ||
      listTexts().includes(getFallbackErrorLabels(languageTag).genericErrorTitle),
    /** The errors whose dialogs would lead the customer away, and texts that make no sense. */
    getFaults: () => [...listFaults(actions), ...listOddTexts()],
  };
};

export type DemoScenes = Awaited<ReturnType<typeof startDemoScenes>>;

/** Where the tabs begin. */
const doors = [
  'homeScene',
  'financialOverviewScene',
  'actionCenterEntryScene',
  'investmentOverviewScene',
  'menuScene',
] as const;

/** Only some banks or customers have a way to these, or only the login leads there. */
const rareScenes = [
  'bankIdNorwayContactInformationScene',
  'bankTermsScene',
  'confirmUserInformationScene',
  'createAccountScene',
  'fundListBuyScene',
  'investmentGeneralMeetingsScene',
  'listConsentsScene',
  'loginCompanySelectorScene',
  'nonCustomerHomeScene',
  'nonCustomerSettingsScene',
  'ongoingDueDiligenceScene',
  'orderCardScene',
  'paymentFilesScene',
  'pskInsuranceScene',
  'pushNotificationsListScene',
  'totalEngagementScene',
] as const;

/** Such as the type of a payment, which the details of each kind show in their own way. */
const listKinds = (value: unknown): string[] =>
  isObject(value)
    ? Object.entries(value).flatMap(([name, member]) =>
        /(type|source)$/i.test(name) && typeof member === 'string' ? [member] : listKinds(member),
      )
    : [];

/** Two scenes of a type that differ in the names of what they were told, or in its kind, count as two. */
const getKey = ({ sceneType, payload = {} }: SceneConfig) =>
  [sceneType, ...Object.keys(payload).sort(), ...listKinds(payload)].join(' ');

/** Buttons without a description are not pressed. */
type DescribeButton = (button: Element) => string | undefined;

/** Buttons whose names differ in their figures only lead to the same. */
const describeByName: DescribeButton = (button) => getName(button).replace(/[\d.,]+/g, '');

/** So do the rows of a list, mostly. What is hidden, such as the approval of an empty form, nobody can press. */
export const describeByLooks: DescribeButton = (button) =>
  button.closest('[aria-hidden="true"]') ? undefined : button.className;

/** Two of each kind; and no more than a customer sees at first. */
const chooseButtons = (describe: DescribeButton) => {
  const kinds = new Map<string, number>();
  return listButtons()
    .filter((button) => {
      const kind = describe(button);
      if (kind === undefined) {
        return false;
      }
      const times = (kinds.get(kind) ?? 0) + 1;
      kinds.set(kind, times);
      return times <= 2;
    })
    .map(getName)
    .slice(0, 40);
};

/** What is pressed changes the scene: after some presses it begins anew. */
const PRESSES_OF_ONE_VISIT = 10;

/** Presses what a scene offers, and what that reveals. `look` is called after each button. */
export const pressAll = async (
  scenes: DemoScenes,
  scene: SceneConfig,
  look: (name: string) => void,
  describe = describeByName,
) => {
  const names = chooseButtons(describe);
  const known = new Set(names);
  for (const [index, name] of names.entries()) {
    if (index > 0 && index % PRESSES_OF_ONE_VISIT === 0) {
      await scenes.open(scene);
    }
    const actions = await scenes.press(name);
    for (let action = 1; action < actions; action += 1) {
      await scenes.press(name, action);
    }
    for (const revealed of chooseButtons(describe).filter((other) => !known.has(other))) {
      known.add(revealed);
      await scenes.press(revealed);
    }
    look(name);
  }
};

/**
 * All scenes that can be reached by pressing, from the tabs and the rare ones on. Of those that aren't
 * wanted, only the tabs are pressed once one of the others is found.
 */
export const findScenes = async (
  scenes: DemoScenes,
  isWanted: (scene: SceneConfig) => boolean,
): Promise<readonly SceneConfig[]> => {
  const found = new Map<string, SceneConfig>();
  const remember = (scene: SceneConfig) => {
    const key = getKey(scene);
    found.set(key, found.get(key) ?? scene);
  };
  for (const name of [...doors, ...rareScenes]) {
    remember((SceneProcedures[name] as () => SceneConfig)());
  }
  const tabs = [...found.values()].slice(0, doors.length);
  // The map grows while it is gone through.
  for (const scene of found.values()) {
    const isNeeded = tabs.includes(scene) || ![...found.values()].some(isWanted);
    if (!isNeeded && !isWanted(scene)) {
      continue;
    }
    // What it loads at its first visit is there at the second.
    await scenes.open(scene);
    await scenes.open(scene);
    await pressAll(scenes, scene, () => {
      for (const next of scenes.getRequestedScenes()) {
        remember(next);
      }
    });
    scenes.close();
  }
  return [...found.values()].filter(isWanted);
};
