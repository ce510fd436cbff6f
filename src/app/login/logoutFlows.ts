import { call, put, select } from 'typed-redux-saga';
import { BiometricAuthenticationSupport } from '~/api/auth/BiometricAuthenticationSupport';
import { deleteAccessTokens } from '~/api/auth/tokenStore';
import { RootActions } from '~/app/routines/RootActions';
import { ResetStoreActions } from '~/app/store/ResetStoreActions';
import { StorageKey } from '~/base/storage/StorageKey';
import { deleteSecurely } from '~/base/storage/secureDeviceStorage';
import { AppArea } from '~/core/appStatus/AppArea';
import { AppStatusActions } from '~/core/appStatus/AppStatusActions';
import { GlobalActivityActions } from '~/core/globalActivity/globalActivityReducer';
import { FlowSagaActions } from '~/core/login/FlowSagaActions';
import { LoginStrategyChoice } from '~/core/login/LoginStrategyChoice';
import { LogoutCause } from '~/core/login/LogoutCause';
import { LoginReducerActions, loginStateSelector } from '~/core/login/loginReducer';
import { apiEnvironmentSelector } from '~/dev/environments/apiEnvironmentReducer';
import { VyxLoginStrategy } from '~/dev/environments/VyxLoginStrategy';
import { DialogActions } from '~/ui/components/dialog/DialogActions';
import { clearFetchedData } from './clearFetchedData';
import { loginFlow } from './loginFlow';
import { usesPinLoginFlow } from './pinLoginFlow';
import { coverScreen } from './runLoginStep';

const keptByEveryLogout: readonly StorageKey[] = [
  StorageKey.MACHINE_ID,
  StorageKey.MIGRATION_VERSION,
  StorageKey.CUSTOMER_SETTINGS,
];

/** How the customer logs in, and what they have seen and accepted before. */
const basics: readonly StorageKey[] = [
  StorageKey.LOGIN_STRATEGY_CHOICE,
  StorageKey.LOGIN_PIN_CODE,
  StorageKey.LOGIN_PIN_OWNER,
  StorageKey.TERMS,
  StorageKey.ONBOARDING,
  StorageKey.MARKETING_OVERLAY,
  StorageKey.LATEST_CHECKED_RELEASE_NOTES_VERSION,
  StorageKey.RATING_DATE,
  StorageKey.APPLE_PAY_SPLASH_SCREEN,
];

/** A key that the app gets later is deleted unless somebody decides otherwise. */
const getKeysToDelete = (preserveBasics: boolean) => {
  const kept = preserveBasics ? [...keptByEveryLogout, ...basics] : keptByEveryLogout;
  return Object.values(StorageKey).filter((key) => !kept.includes(key));
};

/** Deletes secrets and settings and starts the app anew, with the national identity scheme. */
export function* logoutAndRequireNationalScheme({
  preserveBasics = true,
}: ReturnType<typeof FlowSagaActions.logoutAndRequireNationalScheme>) {
  yield* put(GlobalActivityActions.clearAll());
  yield* put(AppStatusActions.changeAreaRequest(AppArea.VOID));
  yield* call(deleteSecurely, getKeysToDelete(preserveBasics));
  yield* call(deleteAccessTokens);
  yield* put(ResetStoreActions.resetStore());
  yield* call(clearFetchedData);
  yield* put(RootActions.restart());
}

/** Nobody needs to see the phone's own face recognition right after they have logged out. */
function* shouldLaunchBiometricPrompt(cause: LogoutCause) {
  const { loginStrategyChoice, biometricAuthenticationSupport } = yield* select(
    loginStateSelector.state,
  );
  return !(
    cause !== LogoutCause.SESSION_TIMEOUT &&
    loginStrategyChoice === LoginStrategyChoice.BIOMETRICS &&
    biometricAuthenticationSupport === BiometricAuthenticationSupport.FACE
  );
}

/** Leaves the app and begins a new login; everything stored stays. */
export function* logoutAndNavigateToLogin({
  cause,
  loginOptions,
}: Pick<ReturnType<typeof FlowSagaActions.logout>, 'cause' | 'loginOptions'>) {
  yield* call(coverScreen);
  yield* put(DialogActions.clearAll());
  yield* put(AppStatusActions.showTabs(true));
  yield* put(AppStatusActions.setContextModelFetchedAfterLogin(false));
  yield* put(LoginReducerActions.setLoginFlowComplete(false));
  yield* put(LoginReducerActions.setUserLoggedIn(false));
  yield* put(AppStatusActions.changeAreaRequest(AppArea.VOID));
  const { loginStrategy } = yield* select(apiEnvironmentSelector.vyx);
  if (loginStrategy === VyxLoginStrategy.Fake || !(yield* call(usesPinLoginFlow))) {
    // By its action: the next logout may end this routine, but not the deletion half way.
    yield* put(FlowSagaActions.logoutAndRequireNationalScheme(true));
    return;
  }
  const autoLaunchBiometricPrompt = yield* call(shouldLaunchBiometricPrompt, cause);
  yield* call(clearFetchedData);
  yield* call(loginFlow, { autoLaunchBiometricPrompt, ...loginOptions });
}
