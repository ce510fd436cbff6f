import { call, put, select, spawn, takeEvery, takeLatest } from 'typed-redux-saga';
import { tinkAccountsActions } from '~/api/entities/tinkAccountsReducer';
import { tinkCreateCredentialsSelector } from '~/api/entities/tinkCreateCredentialsReducer';
import { TinkCredentialStatusError } from '~/api/errors/TinkCredentialStatusError';
import { TinkCredentialsSagaActions } from '~/api/requests/aggregatedAccounts/TinkCredentialsSagaActions';
import { createLogger } from '~/base/createLogger';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { SceneType } from '~/content/dataContext/SceneType';
import { TrackingActions } from '~/content/tracking/TrackingActions';
import { refreshAccounts } from '~/core/accountHolders/refreshAccounts';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { appNavigationSelector } from '~/core/navigation/appNavigationReducer';
import { putAndWait } from '~/core/requests/putAndWait';
import { selectBankMarket } from '../internal/selectBankMarket';
import { Psd2SagaActions } from './Psd2SagaActions';
import { TinkSignupReducerActions } from './tinkSignupReducer';

const logger = createLogger('psd2Saga');

function* setMarketOfBank() {
  const country = yield* select(dataContextSelector.country);
  const market = yield* select(selectBankMarket);
  if (market !== country) {
    logger.warn(`Unable to lookup market for country: ${country} - defauling to ${market}`);
  }
  yield* put(TinkSignupReducerActions.setMarket(market));
}

function* refreshAccountsLater() {
  try {
    yield* call(refreshAccounts);
  } catch (error) {
    // The customer has gone on meanwhile.
    yield* put(ErrorHandlerActions.throwError(error, NO_ACTION_ERROR_CONFIG));
  }
}

/** The screen that the customer follows shows a failed state by itself. */
const isShown = (error: unknown) => {
  if (!(error instanceof TinkCredentialStatusError)) {
    return false;
  }
  logger.warn(`Tink credential creation failed with status: ${error.status}`);
  return true;
};

/** Where the customer waits for a login at another bank. */
const waitingScenes: readonly (string | undefined)[] = [
  SceneType.PSD2_CREDENTIAL_STATUS,
  SceneType.PSD2_CREDENTIAL_UPDATER_SCENE,
];

/**
 * The other bank can take minutes. Who has left meanwhile is led away from nothing. Answers whether the
 * customer still waits.
 */
function* explainFailure(error: unknown, flow: number) {
  if (isShown(error)) {
    return false;
  }
  const { nextRoute } = yield* select(appNavigationSelector.appNavigation);
  const isLatest = flow === (yield* select(tinkCreateCredentialsSelector.flow));
  const isAwaited = isLatest && waitingScenes.includes(nextRoute);
  yield* put(ErrorHandlerActions.throwError(error, isAwaited ? undefined : NO_ACTION_ERROR_CONFIG));
  return isAwaited;
}

function* safelyCreate({ payload }: ReturnType<typeof Psd2SagaActions.safelyCreateTinkCredential>) {
  const flow = yield* select(tinkCreateCredentialsSelector.flow);
  try {
    const credential = yield* putAndWait(TinkCredentialsSagaActions.createTinkCredential, payload);
    yield* put(TrackingActions.createTinkCredential(credential));
    yield* spawn(refreshAccountsLater);
  } catch (error) {
    if (yield* explainFailure(error, flow)) {
      yield* put(AppNavigationActions.closeOverlay());
    }
  }
}

function* safelyReauthenticate({
  payload,
}: ReturnType<typeof Psd2SagaActions.safelyReauthenticateTinkCredential>) {
  const flow = yield* select(tinkCreateCredentialsSelector.flow);
  try {
    yield* putAndWait(TinkCredentialsSagaActions.reauthenticateTinkCredentials, payload);
  } catch (error) {
    yield* explainFailure(error, flow);
  }
}

function* safelyDelete({ request }: ReturnType<typeof Psd2SagaActions.safelyDeleteTinkCredential>) {
  const { payload, resolve, reject } = request;
  try {
    yield* putAndWait(TinkCredentialsSagaActions.deleteTinkCredential, payload.tinkCredential);
    yield* put(tinkAccountsActions.clear());
    yield* spawn(refreshAccountsLater);
    resolve?.();
  } catch (error) {
    reject?.(error);
  }
}

/** Connects, renews and disconnects other banks for the screens. */
export function* psd2Saga() {
  yield* call(setMarketOfBank);
  yield* takeLatest(Psd2SagaActions.SAFELY_CREATE_TINK_CREDENTIAL, safelyCreate);
  yield* takeLatest(Psd2SagaActions.SAFELY_REAUTHENTICATE_TINK_CREDENTIAL, safelyReauthenticate);
  // Each has its own outcome: the newest only would leave the refusal of an earlier one untold.
  yield* takeEvery(Psd2SagaActions.SAFELY_DELETE_TINK_CREDENTIAL, safelyDelete);
}
