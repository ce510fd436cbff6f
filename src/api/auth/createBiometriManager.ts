import type { VyxApi } from '~/api/client/VyxApi';
import type {
  BiometricApproveSignaturePayload,
  BiometricReply,
  BiometricSamlAssertionPayload,
  BiometricSignTextPayload,
} from '~/api/types/biometrics';
import { isObjectWithProperty } from '~/base/helpers/values';
import { biometricModule } from '~/platform/biometrics/biometricModule';
import { base64ToText } from '~/platform/crypto/base64';
import { AppErrorCode } from './AppErrorCode';
import { DEFAULT_LOGIN_REDIRECT_URL, DEFAULT_TARN_SCOPE } from './AuthApi';
import { InvalidatedBiometricsError } from './InvalidatedBiometricsError';

export type BiometricLogonParams = {
  /** The code challenge of this login attempt, and how it was made. */
  challenge: string;
  method: string;
  clientId: string;
  country: string;
  enrolmentId: string;
  redirectUrl?: string;
  scope?: string;
};

const assertReturnCode = <Reply extends BiometricReply>(reply: Reply): Reply => {
  const status = 'code' in reply ? reply.code : reply.returnCode;
  if (status !== 'OK') {
    // The text beside it may name the customer.
    throw new Error(`Received return code ${status}`);
  }
  return reply;
};

const parseBiometricGetChallengeMessage = (message: string) => {
  const { ClientInput } = JSON.parse(message) as { ClientInput: string };
  return JSON.parse(base64ToText(ClientInput)) as { Challenge: string; LogonId: string };
};

const parseBiometricLogonMessage = (message: string) =>
  JSON.parse(message) as { AuthorizationCode: string };

const handleInvalidatedBiometricsError = async <Result>(answer: Promise<Result>) => {
  try {
    return await answer;
  } catch (error) {
    throw isObjectWithProperty(error, 'code') && error.code === AppErrorCode.InvalidatedBiometrics
      ? new InvalidatedBiometricsError()
      : error;
  }
};

/** Login and signing with the key pair that the phone keeps behind its owner's biometrics. */
export const createBiometriManager = (
  api: VyxApi,
  texts: { promptTitle: string; promptCancelText: string },
) => {
  // A device that refuses has no biometrics to ask for: the operations themselves say so.
  biometricModule.initialize(texts).catch(() => {});

  return {
    /** Registers a new key pair; yields the id of the enrolment. */
    enrol: async () => {
      const { enrolmentPackage, publicKey } = await biometricModule.createEnrolPackage();
      const reply = await api.biometricEnrol({
        EnrolmentPackage: enrolmentPackage,
        PublicKey: publicKey,
      });
      return assertReturnCode(reply).enrolmentId;
    },

    /** Yields an authorisation code, as a login with the national scheme does. */
    logon: async ({ challenge, clientId, country, enrolmentId, method }: BiometricLogonParams) => {
      const { message } = assertReturnCode(await api.biometricGetChallenge());
      const { Challenge, LogonId } = parseBiometricGetChallengeMessage(message);
      const logonPackage = await biometricModule.createLogonPackage({
        challenge: Challenge,
        logonId: LogonId,
        enrolmentId,
      });
      const reply = await api.biometricLogon({
        Challenge: challenge,
        ClientId: clientId,
        Country: country,
        EnrolmentId: enrolmentId,
        LogonId,
        LogonPackage: logonPackage,
        Method: method,
        RedirectUrl: DEFAULT_LOGIN_REDIRECT_URL,
        Scope: DEFAULT_TARN_SCOPE,
        ResponseType: 'code',
      });
      return parseBiometricLogonMessage(assertReturnCode(reply).message).AuthorizationCode;
    },

    simplePrompt: () => handleInvalidatedBiometricsError(biometricModule.simplePrompt()),

    getSignText: async (params: BiometricSignTextPayload) =>
      assertReturnCode(await api.biometricGetSignText(params)),

    createSigningPackage: (signTextHash: string) =>
      handleInvalidatedBiometricsError(biometricModule.createSigningPackage(signTextHash)),

    getSamlAssertion: async (params: BiometricSamlAssertionPayload) =>
      assertReturnCode(await api.biometricGetSamlAssertion(params)).samlAssertion,

    approveSignature: async (params: BiometricApproveSignaturePayload) =>
      assertReturnCode(await api.biometricApproveSignature(params)),

    deleteEnrolment: () => biometricModule.deleteEnrolment(),
    supportsBiometricSigning: () => biometricModule.supportsBiometricSigning(),
    getBiometryType: () => biometricModule.getBiometryType(),
  };
};

export type BiometricManager = ReturnType<typeof createBiometriManager>;
