import { TinkCredentialStatus, TinkCredentialType } from '~/api/types/tink';
import { credentialShouldBeRenewed } from './credentialShouldBeRenewed';

const { UPDATED, AUTHENTICATION_ERROR, TEMPORARY_ERROR } = TinkCredentialStatus;

test.each([
  [AUTHENTICATION_ERROR, undefined, true],
  [AUTHENTICATION_ERROR, 100, true],
  [UPDATED, -1, true],
  [UPDATED, 9, true],
  [UPDATED, 11, false],
  [TEMPORARY_ERROR, undefined, false],
])(
  'a connection in state %s that ends in %s days must be renewed: %s',
  (status, days, expected) => {
    const sessionExpiryDate = days && Date.now() + days * 24 * 60 * 60 * 1000;
    const credential = { providerName: '', type: TinkCredentialType.PASSWORD, status };
    expect(credentialShouldBeRenewed({ ...credential, sessionExpiryDate })).toBe(expected);
  },
);
