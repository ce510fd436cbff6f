import { type TinkCredential, TinkCredentialStatus } from '~/api/types/tink';
import { dateUtc } from '~/base/helpers/dates';

const RENEWAL_THRESHOLD = 10;

/** The other bank lets nobody in any more, or soon won't. */
export const credentialShouldBeRenewed = ({ status, sessionExpiryDate }: TinkCredential) =>
  status === TinkCredentialStatus.AUTHENTICATION_ERROR ||
  (Boolean(sessionExpiryDate) &&
    dateUtc(sessionExpiryDate).isBefore(dateUtc().add(RENEWAL_THRESHOLD, 'day')));
