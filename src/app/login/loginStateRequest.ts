import { call, put, select } from 'typed-redux-saga';
import { BiometricAuthenticationSupport } from '~/api/auth/BiometricAuthenticationSupport';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import { Country } from '~/api/types/Country';
import { assertExists } from '~/base/assertExists';
import { createLogger } from '~/base/createLogger';
import { readSetting } from '~/base/storage/readSetting';
import { StorageKey } from '~/base/storage/StorageKey';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { LoginStrategyChoice } from '~/core/login/LoginStrategyChoice';
import { LoginReducerActions } from '~/core/login/loginReducer';

const logger = createLogger('authSaga');

/** What the device offers for a login: nothing where it can't sign, whatever sensors it has. */
export const getBiometricAuthenticationSupport =
  async (): Promise<BiometricAuthenticationSupport> => {
    try {
      const manager = assertExists(
        VyxApiProvider.biometricManager,
        'Expected biometricManager to be available',
      );
      if (!(await manager.supportsBiometricSigning())) {
        throw new Error('Biometric signing not supported according to the signing SDK');
      }
      const biometryType = await manager.getBiometryType();
      return assertExists(
        Object.values(BiometricAuthenticationSupport).find((type) => type === biometryType),
        `Unknown biometry type: ${biometryType}`,
      );
    } catch (error) {
      logger.warn('Unable to use biometrics', String(error));
      return BiometricAuthenticationSupport.NONE;
    }
  };

type DeviceLoginState = {
  choice: LoginStrategyChoice | null;
  support: BiometricAuthenticationSupport;
  enrolmentId?: string | null;
};

/** Swedish customers always log in with the national scheme. */
const seLoginStateRequest = async (): Promise<DeviceLoginState> => ({
  choice: LoginStrategyChoice.NATIONAL_SCHEME,
  support: BiometricAuthenticationSupport.NONE,
});

const defaultLoginStateRequest = async (): Promise<DeviceLoginState> => ({
  choice: await readSetting<LoginStrategyChoice>(StorageKey.LOGIN_STRATEGY_CHOICE),
  support: await getBiometricAuthenticationSupport(),
  enrolmentId: await readSetting<string>(StorageKey.SIGNING_ENROLMENT_ID),
});

/** Loads how the customer wants to log in, and what the device offers, into the store. */
export function* loginStateRequest() {
  const country = yield* select(dataContextSelector.country);
  const request = country === Country.SE ? seLoginStateRequest : defaultLoginStateRequest;
  const { choice, support, enrolmentId } = yield* call(request);
  yield* put(LoginReducerActions.setLoginStrategyChoice(choice));
  yield* put(LoginReducerActions.setBiometricAuthenticationSupport(support));
  if (enrolmentId) {
    yield* put(LoginReducerActions.setEnrolmentId(enrolmentId));
  }
}
