import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import { assertExists } from '~/base/assertExists';

/** A call from before the logout may still be renewing them: the access provider takes a token once. */
export const renewTokens = () =>
  assertExists(VyxApiProvider.accessTokenRenewer, 'Expected accessTokenRenewer')();
