import appConfig from '~/app/appConfig';
import backgroundFetchingSaga from '~/app/bankConnection/backgroundFetchingSaga';
import localeSaga from '~/app/content/localeSaga';
import apiInterceptorSaga from '~/app/demo/apiInterceptorSaga';
import demoLoginSaga from '~/app/demo/demoLoginSaga';
import devInterceptorSaga from '~/app/demo/devInterceptorSaga';
import errorHandlerSaga from '~/app/errors/errorHandlerSaga';
import extensionsSaga from '~/app/extensions/extensionsSaga';
import authSaga from '~/app/login/authSaga';
import flowSaga from '~/app/login/flowSaga';
import firstVisitSaga from '~/app/startup/firstVisitSaga';
import startupSaga from '~/app/startup/startupSaga';
import trackingSaga from '~/app/tracking/trackingSaga';
import { isDev } from '~/base/config/deviceInfo';
import { selectedAccountHoldersSaga } from '~/core/accountHolders/selectedAccountHoldersSaga';
import appStatusSaga from '~/core/appStatus/appStatusSaga';
import localCustomerSettingsSaga from '~/core/customerSettings/localCustomerSettingsSaga';
import globalActivitySaga from '~/core/globalActivity/globalActivitySaga';
import screenBlockerSaga from '~/core/screenBlocker/screenBlockerSaga';
import dialogSagas from '~/ui/components/dialog/dialogSagas';
import inAppNavigationSaga from '~/ui/navigation5/links/inAppNavigationSaga';
import navigationSaga from '~/ui/navigation5/navigationSaga';
import appleWalletSaga from '~/ui/scenes/cards/shared/appleWalletSaga';
import marketingOverlaySaga from '~/ui/scenes/home/shared/marketingOverlaySaga';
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
  appStatusSaga,
  localCustomerSettingsSaga,
  appleWalletSaga,
  marketingOverlaySaga,
  screenBlockerSaga,
  ...(appConfig.interception.enabled ? [devInterceptorSaga] : []),
];
