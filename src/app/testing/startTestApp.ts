import axios from 'axios';
import type { Action } from 'redux';
import { queryClient } from '~/api/provider/queryClient';
import { AppStatusActions } from '~/app/appStatus/AppStatusActions';
import rootSaga from '~/app/routines/rootSaga';
import { StorageKey } from '~/app/storage/StorageKey';
import { purgeSecureStorage, storeSecurely } from '~/app/storage/secureDeviceStorage';
import { Dialog } from '~/ui/components/dialog/Dialog';
import type { ModalOptions, ModalResponse } from '~/ui/components/dialog/DialogOptions';
import { AppNavigationActions } from '~/ui/navigation5/AppNavigationActions';
import type { SceneConfig } from '~/ui/navigation5/SceneConfig';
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

type OpenDialog = { options: ModalOptions; press: (buttonId?: string) => void };

const until = async (isReached: () => boolean, describe: () => string) => {
  for (let turn = 0; !isReached(); turn += 1) {
    if (turn > 300) {
      throw new Error(describe());
    }
    await new Promise((resolve) => setTimeout(resolve, 1));
  }
};

/** Which scene an action opens: of an area that begins with its first scene, only the area is known. */
const getOpenedScene = (action: Action) => {
  if (action.type === AppStatusActions.CHANGE_AREA) {
    const { area, areaInitialConfig } = action as ReturnType<typeof AppStatusActions.changeArea>;
    return areaInitialConfig?.sceneType ?? area;
  }
  if (action.type === AppNavigationActions.NAVIGATE_REQUEST) {
    return (action as Action & { config: SceneConfig }).config.sceneType;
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
export const startTestApp = (bank = createTestBank()) => {
  axios.defaults.adapter = bank.transport;
  queryClient.clear();
  const { store, actions, run } = createTestStore();
  const dialogs: OpenDialog[] = [];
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

  const getScene = () => actions.map(getOpenedScene).findLast(Boolean);
  return {
    bank,
    store,
    actions,
    dialogs,
    routines,
    getScene,
    count: (type: string) => actions.filter((action) => action.type === type).length,
    /** Waits until the scene, or the area that has no scene of its own yet, is the last one opened. */
    reach: (scene: string) =>
      until(
        () => getScene() === scene,
        () => `Expected ${scene}, but the app shows ${getScene()}`,
      ),
    /** Waits for the next dialog and takes it off the list. */
    nextDialog: async () => {
      await until(
        () => dialogs.length > 0,
        () => `Expected a dialog; the app shows ${getScene()}`,
      );
      return dialogs.shift() as OpenDialog;
    },
    /** Lets everything run that waits for nothing but answers already given. */
    settle: () => new Promise((resolve) => setTimeout(resolve, 30)),
    stop: () => routines.cancel(),
  };
};

export const prepareDevice = async (entries: Record<string, unknown>) => {
  await purgeSecureStorage();
  for (const [key, value] of Object.entries(entries)) {
    await storeSecurely(key, value);
  }
};
