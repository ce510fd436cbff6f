import { type TinkCredential, TinkCredentialStatus } from '~/api/types/tink';

/** A report of progress changes the view that is there; every other report brings a new one. */
export const getTransitionStatusId = (credential: TinkCredential | undefined) => {
  if (!credential) {
    return undefined;
  }
  const { status, statusUpdated } = credential;
  return status === TinkCredentialStatus.UPDATING || status === TinkCredentialStatus.UPDATED
    ? status
    : `${status}-${statusUpdated}`;
};
