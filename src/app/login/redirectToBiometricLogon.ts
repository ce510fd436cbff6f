import { call, cancelled, put, select } from 'typed-redux-saga';
import { AppErrorCode } from '~/api/auth/AppErrorCode';
import { assertExists } from '~/base/assertExists';
import { uuid } from '~/base/helpers/uuid';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { TrackingActions, TrackingLogLevel } from '~/content/tracking/TrackingActions';
import { FlowSagaActions } from '~/core/login/FlowSagaActions';
import { LogoutCause } from '~/core/login/LogoutCause';
import { loginStateSelector } from '~/core/login/loginReducer';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { DialogActions } from '~/ui/components/dialog/DialogActions';
import { canLogOnWithBiometrics } from './biometricEnrolment';
import { logoutAndNavigateToLogin } from './logoutFlows';

const category = 'flowSaga';

/** Many calls can fail with one renewal: each redirect takes the dialog of the one before it away. */
function* explainFallback() {
  const code = AppErrorCode.BiometricFallbackLogin;
  const { okLabel } = yield* select(dataContextSelector.generalLabels);
  const labels = yield* select(dataContextSelector.errorLabels);
  const { title, message } = assertExists(
    labels.find((label) => label.code === code),
    `Expected error label of type "${code}"`,
  );
  const id = uuid();
  try {
    yield* call(Dialog.showModal, {
      id,
      title,
      message,
      icon: 'faceId' as const,
      buttons: [{ id: '', title: okLabel, type: 'action' }],
    });
  } finally {
    if (yield* cancelled()) {
      yield* put(DialogActions.remove(id));
    }
  }
}

function* logInWithBiometrics() {
  yield* call(explainFallback);
  yield* call(logoutAndNavigateToLogin, {
    cause: LogoutCause.MANUAL,
    loginOptions: {
      autoLaunchBiometricPrompt: true,
      bypassBiometricApiLogon: false,
      biometricAuthenticationErrorAction: FlowSagaActions.logoutAndRequireNationalScheme(true),
      throwError: true,
    },
  });
}

/** The tokens are of no use any more: a full login follows, with biometrics where they are set up. */
export function* redirectToBiometricLogon() {
  const choice = yield* select(loginStateSelector.loginStrategyChoice);
  yield* put(
    TrackingActions.log(
      {
        category,
        logLevel: TrackingLogLevel.LOG,
        message: 'Redirecting to biometric or national scheme logon',
      },
      { loginStrategyChoice: choice },
    ),
  );
  if (yield* call(canLogOnWithBiometrics)) {
    try {
      yield* call(logInWithBiometrics);
      return;
    } catch (error) {
      yield* put(
        TrackingActions.log(
          {
            category,
            logLevel: TrackingLogLevel.WARN,
            message: 'Biometric fallback failed, redirecting to national scheme',
          },
          { error: String(error) },
        ),
      );
    }
  }
  yield* put(FlowSagaActions.logoutAndRequireNationalScheme(true));
}
