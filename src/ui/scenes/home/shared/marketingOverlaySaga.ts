/*
 * Decides whether a marketing overlay may be shown, and remembers the ones that were dismissed. A
 * request must have a type that is drawn, find no other overlay visible and carry an id not seen
 * before; then the flag goes up and the navigation follows. A dismissal stores the id on the
 * device and lowers the flag.
 */
import { call, put, select, takeLatest } from 'typed-redux-saga';
import { createLogger } from '~/base/createLogger';
import { StorageKey } from '~/base/storage/StorageKey';
import { getSecurely, storeSecurely } from '~/base/storage/secureDeviceStorage';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { SUPPRESS_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { MarketingOverlayActions, MarketingOverlayType } from './MarketingOverlayActions';
import {
  MarketingOverlayReducerActions,
  marketingOverlaySelector,
} from './marketingOverlayReducer';

const logger = createLogger('marketingOverlaySaga');

/** An overlay that nothing draws could not be closed either. */
const drawnTypes: readonly MarketingOverlayType[] = [MarketingOverlayType.SITECORE_PROMOTION];

/**
 * Where nothing has been stored yet, the list is empty.
 */
const getSeenOverlays = async (): Promise<readonly string[]> =>
  (await getSecurely<readonly string[]>(StorageKey.MARKETING_OVERLAY)) ?? [];

export const hasSeenMarketingOverlay = async (id: string) => (await getSeenOverlays()).includes(id);

const rememberSeenOverlay = async (id: string) => {
  const seenOverlays = await getSeenOverlays();
  // An id already in the list costs no write. Otherwise it goes to the end, so that ['a'] and 'b'
  // give ['a', 'b'].
  if (!seenOverlays.includes(id)) {
    await storeSecurely(StorageKey.MARKETING_OVERLAY, [...seenOverlays, id]);
  }
};

function* showMarketingOverlayRequest({
  marketingOverlayType,
  marketingOverlayId,
}: ReturnType<typeof MarketingOverlayActions.showRequest>) {
  logger.log('showMarketingOverlayRequest', marketingOverlayType, marketingOverlayId);
  if (!drawnTypes.includes(marketingOverlayType)) {
    logger.warn(`Unable to show ${marketingOverlayType} overlay, nothing draws it.`);
    return;
  }
  if (yield* select(marketingOverlaySelector.visible)) {
    logger.warn(
      `Unable to show ${marketingOverlayType} overlay for now, another overlay is already visible.`,
    );
    return;
  }
  // This check has to read the device's storage, so it comes after the two that don't.
  if (yield* call(hasSeenMarketingOverlay, marketingOverlayId)) {
    return;
  }
  // First, since an overlay that has nothing to show takes this back as soon as it is drawn.
  yield* put(MarketingOverlayReducerActions.setVisible(true));
  yield* put(
    AppNavigationActions.navigateRequest(
      MutedSceneProcedures.marketingOverlayScene({ marketingOverlayType, marketingOverlayId }),
    ),
  );
}

function* dismissMarketingOverlay({ id }: ReturnType<typeof MarketingOverlayActions.dismiss>) {
  try {
    yield* call(rememberSeenOverlay, id);
  } finally {
    // Lowered even when the id can't be stored, or the flag would block later requests until the
    // area changes. The error still goes on to the guard.
    yield* put(MarketingOverlayReducerActions.setVisible(false));
  }
}

/** A list that can't be read or written costs the customer a promotion, never the app. */
const guarded = <Action>(handle: (action: Action) => Generator) =>
  function* (action: Action) {
    // Caught inside the handler, since an error that left a forked task would also end the saga
    // that watches for actions.
    try {
      yield* call(handle, action);
    } catch (error) {
      yield* put(ErrorHandlerActions.throwError(error, SUPPRESS_ERROR_CONFIG));
    }
  };

export default function* marketingOverlaySaga() {
  // A newer request cancels one still being handled. Dismissals have a watcher of their own, so
  // the two kinds don't cancel each other.
  yield* takeLatest(MarketingOverlayActions.SHOW_REQUEST, guarded(showMarketingOverlayRequest));
  yield* takeLatest(MarketingOverlayActions.DISMISS, guarded(dismissMarketingOverlay));
}
