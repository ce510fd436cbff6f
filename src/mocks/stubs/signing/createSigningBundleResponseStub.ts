import {
  type CreateSigningBundleResponse,
  type InitSignPayload,
  type InitSignResponse,
  SigningBundleAuthorizations,
} from '~/api/types/signing';
import { createFakerInstance } from '~/mocks/stubs/kit/FakeData';

// Goes on from bundle to bundle.
const bundleFake = createFakerInstance();

export const createSigningBundleResponseStub = (): CreateSigningBundleResponse => ({
  requestId: bundleFake.uuid(),
  requestIdType: 'ebank-internal-string',
  isCompleted: false,
  requiredAuthorizations: [SigningBundleAuthorizations.SIGN],
});

/** Nobody is there: the demo signs on the app's own simulator page. */
export const initSignResponseStub = ({
  signingRedirectUrl,
  requestId,
  state,
}: InitSignPayload): InitSignResponse => {
  const redirectUrl = `${signingRedirectUrl}?requestid=${requestId}&state=${state}`;
  return {
    signingUrl: `https://signing.invalid/fake-signing/?redirectUrl=${encodeURIComponent(redirectUrl)}`,
  };
};
