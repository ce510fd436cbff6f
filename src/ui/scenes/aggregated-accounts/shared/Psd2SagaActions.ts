import type { ApiRequest } from '~/api/requests/ApiRequest';
import type { TinkCredential, TinkCredentialsPayload } from '~/api/types/tink';
import { createAction } from '~/base/createAction';

const SAFELY_CREATE_TINK_CREDENTIAL = 'psd2Saga/SAFELY_CREATE_TINK_CREDENTIAL';
const SAFELY_REAUTHENTICATE_TINK_CREDENTIAL = 'psd2Saga/SAFELY_REAUTHENTICATE_TINK_CREDENTIAL';
const SAFELY_DELETE_TINK_CREDENTIAL = 'psd2Saga/SAFELY_DELETE_TINK_CREDENTIAL';

/** What screens ask for: failures that they don't show themselves are reported. */
export const Psd2SagaActions = {
  SAFELY_CREATE_TINK_CREDENTIAL,
  SAFELY_REAUTHENTICATE_TINK_CREDENTIAL,
  SAFELY_DELETE_TINK_CREDENTIAL,
  safelyCreateTinkCredential: (payload: TinkCredentialsPayload) =>
    createAction(SAFELY_CREATE_TINK_CREDENTIAL, { payload }),
  safelyReauthenticateTinkCredential: (payload: TinkCredentialsPayload) =>
    createAction(SAFELY_REAUTHENTICATE_TINK_CREDENTIAL, { payload }),
  safelyDeleteTinkCredential: (
    request: ApiRequest<{ readonly tinkCredential: TinkCredential }, void>,
  ) => createAction(SAFELY_DELETE_TINK_CREDENTIAL, { request }),
} as const;
