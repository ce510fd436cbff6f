/*
 * Answers for one-time codes: checking one looks at no code, succeeds and leaves the bundle
 * waiting for a signature, and asking for another reports it as sent, unless overrides say
 * otherwise.
 */
import {
  BundleAuthorizationStatus,
  type GenerateNextOtpMessageResponse,
  type VerifyOtpResponse,
} from '~/api/types/signing';
import { stub } from '~/mocks/stubs/kit/stub';

export const verifyOtpStub = stub<VerifyOtpResponse>((_fake, overrides) => ({
  isOtpValid: true,
  paymentStatus: BundleAuthorizationStatus.WAITING_FOR_SIGNING,
  ...overrides,
}));

export const generateNextOtpMessageStub = stub<GenerateNextOtpMessageResponse>(
  (fake, overrides) => ({ isSent: true, notificationId: fake.uuid(), ...overrides }),
);
