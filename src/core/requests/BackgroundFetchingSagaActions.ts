import { createAction } from '~/base/createAction';

const PREFETCH_INITIAL_CUSTOMER_DATA = 'backgroundFetchingSaga/PREFETCH_INITIAL_CUSTOMER_DATA';
const PREFETCH_INITIAL_DASHBOARD_DATA = 'backgroundFetchingSaga/PREFETCH_INITIAL_DASHBOARD_DATA';
const START_BACKGROUND_POLLING = 'backgroundFetchingSaga/START_BACKGROUND_POLLING';
const START_BACKGROUND_FETCH_NOTIFICATION_COUNT =
  'backgroundFetchingSaga/START_BACKGROUND_FETCH_NOTIFICATION_COUNT';
const ON_PAYMENT_SUCCESS = 'backgroundFetchingSaga/ON_PAYMENT_SUCCESS';

export const BackgroundFetchingSagaActions = {
  PREFETCH_INITIAL_CUSTOMER_DATA,
  PREFETCH_INITIAL_DASHBOARD_DATA,
  START_BACKGROUND_POLLING,
  START_BACKGROUND_FETCH_NOTIFICATION_COUNT,
  ON_PAYMENT_SUCCESS,
  prefetchInitialCustomerData: () => createAction(PREFETCH_INITIAL_CUSTOMER_DATA),
  prefetchInitialDashboardData: () => createAction(PREFETCH_INITIAL_DASHBOARD_DATA),
  /** Heard only after the login flow is complete, as the two below. */
  startBackgroundPolling: () => createAction(START_BACKGROUND_POLLING),
  startBacgroundFetchNotificationCount: () =>
    createAction(START_BACKGROUND_FETCH_NOTIFICATION_COUNT),
  onPaymentSuccess: () => createAction(ON_PAYMENT_SUCCESS),
} as const;
