import type {
  BiometricEnrolResponse,
  BiometricReply,
  BiometricSamlAssertion,
  BiometricSignText,
} from '~/api/types/biometrics';
import { textToBase64 } from '~/platform/crypto/base64';

const success = { message: 'Success', returnCode: 'OK' };

/** Has the form of a signed or encrypted token, and nothing in it. */
const createSampleToken = (...partLengths: number[]) =>
  partLengths.map((length) => 'A'.repeat(length)).join('.');

/** Travels as text inside the answer's message. */
const createIdentityProviderReply = (fields: Readonly<Record<string, string>>) =>
  JSON.stringify({
    AccessToken: null,
    AuthorizationCode: null,
    ClientInput: null,
    ConsentList: null,
    ConsentType: null,
    IdentityProviderStartUrl: null,
    IdPObject: null,
    MerchantId: null,
    PossibleIdentityProvidersList: [],
    QueryProgress: null,
    RememberMe: null,
    QrStartToken: null,
    QrStartSecret: null,
    Metadata: null,
    ...fields,
  });

const clientInput = textToBase64(
  JSON.stringify({ Challenge: 'sample-challenge-'.repeat(4), LogonId: 'sample-logon-'.repeat(3) }),
);

export const biometricEnrolResponseStub = (): BiometricEnrolResponse => ({
  ...success,
  enrolmentId: 'sample-enrolment-id-for-the-demo-back-end-1',
});

export const biometricGetChallengeStub = (): BiometricReply => ({
  code: 'OK',
  message: createIdentityProviderReply({
    ClientInput: clientInput,
    IdPObject: createSampleToken(100, 200, 16, 334, 22),
  }),
});

export const biometricLogonResponseStub = (): BiometricReply => ({
  code: 'OK',
  message: createIdentityProviderReply({
    AuthorizationCode: createSampleToken(90, 1265, 342),
    IdPObject: createSampleToken(100, 200, 16, 633, 22),
  }),
});

export const biometricGetSignTextResponseStub = (): BiometricSignText => ({
  ...success,
  signingId: '1',
  signText: "Let's sign it!",
  signTextHash: '123',
});

export const biometricGetSamlAssertionResponseStub = (): BiometricSamlAssertion => ({
  ...success,
  samlAssertion: '123',
});

export const biometricApproveSignatureResponseStub = (): BiometricReply => ({ ...success });
