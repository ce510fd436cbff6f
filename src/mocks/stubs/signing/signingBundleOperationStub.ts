import {
  BundleAuthorizationPermission,
  BundleAuthorizationStatus,
  type SigningBundleOperation,
} from '~/api/types/signing';
import { stub } from '~/mocks/stubs/kit/stub';

/** A change that waits for the customer's signature: sends the app into its signing flow. */
export const signingBundleOperationStub = stub<SigningBundleOperation>((fake, overrides) => ({
  permissions: [BundleAuthorizationPermission.APPROVE, BundleAuthorizationPermission.DELETE],
  status: BundleAuthorizationStatus.WAITING_FOR_SIGNING,
  agreement: fake.uuid(),
  uri: fake.url(),
  ...overrides,
}));
