import authSaga from '~/api/auth/authSaga';
import { selectedAccountHoldersSaga } from '~/app/accountHolders/selectedAccountHoldersSaga';
import backgroundFetchingSaga from '~/app/api/backgroundFetchingSaga';
import appStatusSaga from '~/app/appStatus/appStatusSaga';
import appConfig from '~/app/config/appConfig';
import { isDev } from '~/app/config/deviceInfo';
import localCustomerSettingsSaga from '~/app/customerSettings/localCustomerSettingsSaga';
import errorHandlerSaga from '~/app/errors/errorHandlerSaga';
import extensionsSaga from '~/app/extensions/extensionsSaga';
import globalActivitySaga from '~/app/globalActivity/globalActivitySaga';
import flowSaga from '~/app/login/flowSaga';
import screenBlockerSaga from '~/app/screenBlocker/screenBlockerSaga';
import firstVisitSaga from '~/app/startup/firstVisitSaga';
import startupSaga from '~/app/startup/startupSaga';
import localeSaga from '~/content/locale/localeSaga';
import trackingSaga from '~/content/tracking/trackingSaga';
import apiInterceptorSaga from '~/dev/interception/apiInterceptorSaga';
import demoLoginSaga from '~/dev/interception/demoLoginSaga';
import devInterceptorSaga from '~/dev/interception/devInterceptorSaga';
import dialogSagas from '~/ui/components/dialog/dialogSagas';
import inAppNavigationSaga from '~/ui/navigation5/links/inAppNavigationSaga';
import navigationSaga from '~/ui/navigation5/navigationSaga';
import appleWalletSaga from '~/ui/scenes/cards/shared/appleWalletSaga';
import marketingOverlaySaga from '~/ui/scenes/home/shared/marketingOverlaySaga';
import actionCenterPaymentItemsSaga from '~/ui/scenes/outbox/shared/actionCenterPaymentItemsSaga';
import editPaymentSaga from '~/ui/scenes/payments/shared/editPaymentSaga';
import loggedInMonitorSaga from './loggedInMonitorSaga';
import type { Routine } from './Routine';

/**
 * The long-running flows, in the order in which they start. The order binds: a routine hears only
 * what is put after it has begun to listen.
 */
export const getRoutines = (): Routine[] => [
  ...(isDev() ? [apiInterceptorSaga] : []),
  demoLoginSaga,
  backgroundFetchingSaga,
  authSaga,
  flowSaga,
  selectedAccountHoldersSaga,
  extensionsSaga,
  loggedInMonitorSaga,
  navigationSaga,
  inAppNavigationSaga,
  localeSaga,
  editPaymentSaga,
  dialogSagas,
  startupSaga,
  trackingSaga,
  firstVisitSaga,
  globalActivitySaga,
  errorHandlerSaga,
  actionCenterPaymentItemsSaga,
  appStatusSaga,
  localCustomerSettingsSaga,
  appleWalletSaga,
  marketingOverlaySaga,
  screenBlockerSaga,
  ...(appConfig.interception.enabled ? [devInterceptorSaga] : []),
];
