import { call, cancel, delay, fork, take, takeEvery, takeLatest } from 'typed-redux-saga';
import { DELETE_PAYMENT_ITEM_SUCCESS } from '~/api/dormant/requests/paymentItemsSaga';
import { queryClient } from '~/api/provider/queryClient';
import { notificationsCountQueryCategory } from '~/api/queries/notifications/useNotificationsCount';
import { createLogger } from '~/base/createLogger';
import { CompanySelectorReducerActions } from '~/core/accountHolders/companySelectorReducer';
import { refreshAccounts } from '~/core/accountHolders/refreshAccounts';
import { ExtensionType } from '~/core/extensions/Extension';
import { lookupExtension } from '~/core/extensions/extensionRegistry';
import { FlowSagaActions } from '~/core/login/FlowSagaActions';
import { BackgroundFetchingSagaActions } from '~/core/requests/BackgroundFetchingSagaActions';
import { dataContextPolling } from './dataContextPolling';
import {
  prefetchInitialCustomerData,
  prefetchInitialDashboardData,
  prefetchNotificationsCount,
} from './prefetchCustomerData';

const logger = createLogger('backgroundFetchingSaga');

const REFRESH_PAUSE = 15_000;

/**
 * Goes on until the bank answers, or the next payment asks. Above a receipt an error would say that the
 * payment has failed, and customers who look at an old balance may pay again.
 */
function* refreshAccountsAfterPayment() {
  while (true) {
    try {
      return yield* call(refreshAccounts);
    } catch (error) {
      logger.warn('The accounts are read again in a while', error);
      yield* delay(REFRESH_PAUSE);
    }
  }
}

const invalidateNotificationsCount = () =>
  queryClient.invalidateQueries({ queryKey: [notificationsCountQueryCategory] });

function* watchPrefetches() {
  const { PREFETCH_INITIAL_CUSTOMER_DATA, PREFETCH_INITIAL_DASHBOARD_DATA } =
    BackgroundFetchingSagaActions;
  yield* takeEvery(PREFETCH_INITIAL_CUSTOMER_DATA, prefetchInitialCustomerData);
  yield* takeEvery(PREFETCH_INITIAL_DASHBOARD_DATA, prefetchInitialDashboardData);
}

function* watchLoggedInCustomer() {
  const {
    ON_PAYMENT_SUCCESS,
    START_BACKGROUND_FETCH_NOTIFICATION_COUNT,
    START_BACKGROUND_POLLING,
  } = BackgroundFetchingSagaActions;
  yield* takeLatest(ON_PAYMENT_SUCCESS, refreshAccountsAfterPayment);
  yield* takeEvery(
    [
      CompanySelectorReducerActions.SET_SELECTED_ACCOUNT_HOLDER,
      START_BACKGROUND_FETCH_NOTIFICATION_COUNT,
    ],
    invalidateNotificationsCount,
  );
  yield* takeLatest(START_BACKGROUND_POLLING, dataContextPolling);
  yield* takeLatest(DELETE_PAYMENT_ITEM_SUCCESS, prefetchNotificationsCount);
}

const announceLoginToExtension = () => {
  try {
    lookupExtension(ExtensionType.LifeCycle)?.onLoginSuccess?.();
  } catch (error) {
    logger.error('The extension failed after the login', error);
  }
};

/** Fetches around each login what the screens will ask for, and keeps it fresh until the logout. */
export default function* backgroundFetchingSaga() {
  while (true) {
    const prefetches = yield* fork(watchPrefetches);
    yield* take(FlowSagaActions.LOGIN_FLOW_COMPLETE);
    // Nothing may come between: the login flow starts the polling with its next action.
    const loggedInWatchers = yield* fork(watchLoggedInCustomer);
    announceLoginToExtension();
    yield* take(FlowSagaActions.LOGOUT);
    yield* cancel([prefetches, loggedInWatchers]);
  }
}
