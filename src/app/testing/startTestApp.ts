import axios from 'axios';
import type { Action } from 'redux';
import { queryClient } from '~/api/provider/queryClient';
import rootSaga from '~/app/routines/rootSaga';
import { StorageKey } from '~/base/storage/StorageKey';
import { secureDeviceStorage } from '~/base/storage/secureDeviceStorage';
import { SceneType } from '~/content/dataContext/SceneType';
import { AppStatusActions } from '~/core/appStatus/AppStatusActions';
import {
  GlobalActivityActions,
  globalActivitySelector,
} from '~/core/globalActivity/globalActivityReducer';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import type { SceneConfig } from '~/core/navigation/SceneConfig';
import { Dialog } from '~/ui/components/dialog/Dialog';
import type { ModalOptions, ModalResponse } from '~/ui/components/dialog/DialogOptions';
import { createTestBank, testTerms } from './createTestBank';
import { createTestStore } from './createTestStore';

/** What an earlier run has left on the device. */
export const returningCustomer = {
  [StorageKey.TERMS]: testTerms.version,
  [StorageKey.ONBOARDING]: ['a', 'b'],
  [StorageKey.ACCESS_TOKEN]: 'access',
  [StorageKey.REFRESH_TOKEN]: 'refresh',
  [StorageKey.LOGIN_STRATEGY_CHOICE]: 'pin',
};

type TestBank = ReturnType<typeof createTestBank>;
type OpenDialog = { options: ModalOptions; press: (buttonId?: string) => void };

/** The overlay that covers the busy app reports, as on a screen, when it has faded in. */
const reportOverlay = (store: ReturnType<typeof createTestStore>['store']) => {
  let wasShown = false;
  store.subscribe(() => {
    const isShown = Boolean(globalActivitySelector.currentActivity(store.getState()));
    if (isShown && !wasShown) {
      setTimeout(() => store.dispatch(GlobalActivityActions.transitionInComplete()));
    }
    wasShown = isShown;
  });
};

const nextTurn = () => new Promise((resolve) => setTimeout(resolve, 1));

const until = async (isReached: () => boolean, explain: () => string) => {
  const end = Date.now() + 60_000;
  while (!isReached()) {
    if (Date.now() > end) {
      throw new Error(explain());
    }
    await nextTurn();
  }
};

/** Ends when no action has followed another for a while, counted in turns: machines can be busy. */
const untilQuiet = async (actions: readonly Action[]) => {
  let heard = actions.length;
  for (let turn = 0; turn < 30; turn += 1) {
    await nextTurn();
    if (actions.length > heard) {
      heard = actions.length;
      turn = 0;
    }
  }
};

/** Which scene an action opens: of an area that begins with its first scene, only the area is known. */
const getOpenedScene = (action: Action) => {
  if (action.type === AppStatusActions.CHANGE_AREA) {
    const { area, areaInitialConfig } = action as ReturnType<typeof AppStatusActions.changeArea>;
    return areaInitialConfig?.sceneType ?? area;
  }
  if (action.type === AppNavigationActions.NAVIGATE_REQUEST) {
    const { sceneType } = (action as Action & { config: SceneConfig }).config;
    // It lies over the main area after every login, and goes away when the bank has no promotion.
    return sceneType === SceneType.MARKETING_OVERLAY ? undefined : sceneType;
  }
  if (action.type === AppNavigationActions.NAVIGATE_DISPATCH_REQUEST) {
    const { navigationAction } = action as ReturnType<
      typeof AppNavigationActions.navigateDispatchRequest
    >;
    const payload = navigationAction.payload as { routes?: { name: string }[] } | undefined;
    return payload?.routes?.[0]?.name;
  }
  return undefined;
};

/**
 * The app's own state and all of its routines, without its screens: the test plays them by putting
 * the actions with which they report. Only the network and the dialogs are replaced.
 */
export const startTestApp = (prepareBank: (bank: TestBank) => void = () => {}) => {
  const bank = createTestBank();
  prepareBank(bank);
  axios.defaults.adapter = bank.transport;
  queryClient.clear();
  const { store, actions, run } = createTestStore();
  const dialogs: OpenDialog[] = [];
  reportOverlay(store);
  Dialog.setStore(store);
  jest.spyOn(Dialog, 'showModal').mockImplementation(
    (options) =>
      new Promise<ModalResponse>((resolve) => {
        const press = (buttonId = options.buttons?.[0]?.id ?? '') =>
          resolve({ dialogId: 0, payload: { buttonId, status: 'ButtonPressed' } } as ModalResponse);
        dialogs.push({ options, press });
      }),
  );
  const routines = run(rootSaga);
  routines.toPromise().catch(() => {});

  const getScene = (since = 0) => actions.slice(since).map(getOpenedScene).findLast(Boolean);
  let reachedAt = 0;
  const describe = () =>
    [`the app shows ${getScene()}`, ...dialogs.map(({ options }) => options.details)].join('\n');
  return {
    bank,
    store,
    actions,
    dialogs,
    routines,
    getScene,
    count: (type: string) => actions.filter((action) => action.type === type).length,
    /**
     * Waits until the app has opened the scene, after the one reached before and as its last one; of
     * an area that begins with its first scene, until it has opened the area.
     */
    reach: async (scene: string) => {
      await until(
        () => getScene(reachedAt) === scene,
        () => `Expected ${scene}, but ${describe()}`,
      );
      reachedAt = actions.length;
    },
    /** Waits for the next dialog and takes it off the list. */
    nextDialog: async () => {
      await until(
        () => dialogs.length > 0,
        () => `Expected a dialog, but ${describe()}`,
      );
      return dialogs.shift() as OpenDialog;
    },
    /** Lets everything run that waits for nothing but answers already given. */
    settle: () => untilQuiet(actions),
    /** As if all that the app knows of the customer had grown old. */
    forgetAnswers: () => queryClient.clear(),
    stop: () => routines.cancel(),
  };
};

export const prepareDevice = async (entries: Record<string, unknown>) => {
  secureDeviceStorage.releaseDevice();
  await secureDeviceStorage.purgeSecureStorage();
  for (const [key, value] of Object.entries(entries)) {
    await secureDeviceStorage.storeSecurely(key, value);
  }
};
