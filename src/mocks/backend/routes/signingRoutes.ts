import { BundleAuthorizationStatus } from '~/api/types/signing';
import { initSignResponseStub } from '~/mocks/stubs/signing/createSigningBundleResponseStub';
import { generateNextOtpMessageStub, verifyOtpStub } from '~/mocks/stubs/signing/oneTimeCodes';
import { showSigningPage } from '../computedReplies';
import type { MockRoute } from '../MockRoute';
import { createSigningBundle, getSigningBundleReceipt } from '../signedChanges';
import { each, fixed, status } from '../stubReplies';

const nextCode: MockRoute = [
  'POST',
  'GENERATE_NEXT_OTP_MESSAGE',
  fixed(() => generateNextOtpMessageStub()),
  { isOnce: true },
];

export const signingRoutes: readonly MockRoute[] = [
  ['POST', 'VERIFY_OTP', fixed(() => verifyOtpStub()), { isOnce: true }],
  // After four codes, the bank sends no more.
  ...Array<MockRoute>(4).fill(nextCode),
  ['POST', 'GENERATE_NEXT_OTP_MESSAGE', status(500)],
  ['POST', 'SIGN', showSigningPage],
  ['POST', 'VERIFY_OTP_V2', status(200)],
  ['POST', 'INIT_SIGN', each(() => initSignResponseStub)],
  // Asked for whoever closes the demo's page: it signs only as it leads back.
  [
    'GET',
    'GET_SIGNING_BUNDLE_STATUS',
    fixed(() => ({ authorizationStatus: BundleAuthorizationStatus.WAITING_FOR_SIGNING })),
  ],
  ['GET', 'GET_SIGNING_BUNDLE_RECEIPT', getSigningBundleReceipt],
  ['POST', 'CREATE_SIGNING_BUNDLE', createSigningBundle],
];
