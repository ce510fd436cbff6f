import {
  orderBankIdNorwayResponseStub,
  orderStatusBankIdNorwayResponseStub,
} from '~/mocks/stubs/bankId/bankIdNorway';
import {
  acquireBankIdAccessStub,
  getBankIdListAndBlockUrlResponseStub,
  getMobileBankIdAuthQrCodeResponseStub,
  grantBankIdAccessStub,
  orderBankIdSeResponseStub,
} from '~/mocks/stubs/bankId/bankIdSweden';
import {
  biometricApproveSignatureResponseStub,
  biometricEnrolResponseStub,
  biometricGetChallengeStub,
  biometricGetSamlAssertionResponseStub,
  biometricGetSignTextResponseStub,
  biometricLogonResponseStub,
} from '~/mocks/stubs/biometrics/biometricReplies';
import {
  getOngoingDueDiligenceStatusResponse1Stub,
  getOngoingDueDiligenceStatusResponse2Stub,
  getOngoingDueDiligenceStatusResponse3Stub,
} from '~/mocks/stubs/dueDiligence/ongoingDueDiligence';
import { blockNorwegianBankId, listNorwegianBankId } from '../bankIdReplies';
import type { MockRoute } from '../MockRoute';
import { each, status } from '../stubReplies';

export const identityRoutes: readonly MockRoute[] = [
  ['POST', 'ORDER_BANK_ID_SE', each(() => orderBankIdSeResponseStub)],
  ['POST', 'ORDER_STATUS_BANK_ID_NORWAY', each(() => orderStatusBankIdNorwayResponseStub)],
  ['POST', 'ORDER_BANK_ID_NORWAY', each(() => orderBankIdNorwayResponseStub)],
  ['POST', 'BLOCK_NORWAY_BANK_ID', blockNorwegianBankId],
  ['GET', 'LIST_BANK_ID_NORWAY', listNorwegianBankId],
  ['POST', 'GET_BANK_ID_LIST_AND_BLOCK_URL', each(() => getBankIdListAndBlockUrlResponseStub)],
  ['POST', 'GRANT_BANK_ID_ACCESS', each(() => grantBankIdAccessStub)],
  ['POST', 'ACQUIRE_BANK_ID_ACCESS', each(() => acquireBankIdAccessStub)],
  ['POST', 'SKIP_ONGOING_DUE_DILIGENCE', status(200)],
  [
    'GET',
    'GET_ONGOING_DUE_DILIGENCE_STATUS',
    each(() => getOngoingDueDiligenceStatusResponse1Stub),
    { isOnce: true },
  ],
  [
    'GET',
    'GET_ONGOING_DUE_DILIGENCE_STATUS',
    each(() => getOngoingDueDiligenceStatusResponse2Stub),
    { isOnce: true },
  ],
  [
    'GET',
    'GET_ONGOING_DUE_DILIGENCE_STATUS',
    each(() => getOngoingDueDiligenceStatusResponse3Stub),
  ],
  ['GET', 'GET_MOBILE_BANK_ID_AUTH_QR_CODE', each(() => getMobileBankIdAuthQrCodeResponseStub)],
  ['POST', 'BIOMETRIC_ENROL', each(() => biometricEnrolResponseStub)],
  ['POST', 'BIOMETRIC_GET_CHALLENGE', each(() => biometricGetChallengeStub)],
  ['POST', 'BIOMETRIC_GET_LOGON', each(() => biometricLogonResponseStub)],
  ['POST', 'BIOMETRIC_GET_SAML_ASSERTION', each(() => biometricGetSamlAssertionResponseStub)],
  ['POST', 'BIOMETRIC_GET_SIGN_TEXT', each(() => biometricGetSignTextResponseStub)],
  ['POST', 'BIOMETRIC_APPROVE_SIGNATURE', each(() => biometricApproveSignatureResponseStub)],
];
