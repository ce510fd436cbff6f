import { all, call, put } from 'typed-redux-saga';
import { getTinkConsentsQueryOptions } from '~/api/queries/aggregatedAccounts/useTinkConsents';
import { getTinkCredentialQueryOptions } from '~/api/queries/aggregatedAccounts/useTinkCredentials';
import type { ApiSagaContext } from '~/api/requests/ApiSagaContext';
import { createLogger } from '~/base/createLogger';
import { consentSagaActions } from './consentSaga';

const logger = createLogger('deleteConsentForProvider');

/** The connection is gone, and the next list of connections deletes its consent, too. */
const reject = (error: unknown) => {
  logger.warn('A consent without a connection is left', error);
};

/**
 * The consent to read at another bank ends with the last connection there. The list of connections
 * may be a little old, and hold the one that is being removed or not.
 */
export function* deleteConsentForProvider(
  { vyxApi, queryClient }: ApiSagaContext,
  providerName: string,
  removedCredentialId: string | undefined,
) {
  try {
    const [credentials, consents] = yield* call(() =>
      Promise.all([
        queryClient.fetchQuery(getTinkCredentialQueryOptions(vyxApi)),
        queryClient.fetchQuery(getTinkConsentsQueryOptions(vyxApi)),
      ]),
    );
    const isConnected = credentials.some(
      (credential) =>
        credential.providerName === providerName && credential.id !== removedCredentialId,
    );
    if (!isConnected) {
      yield* all(
        consents.items
          .filter(({ serviceProvider }) => serviceProvider.orgId === providerName)
          .map(({ id }) =>
            put(consentSagaActions.deleteConsent({ payload: { consentId: id }, reject })),
          ),
      );
    }
  } catch (error) {
    reject(error);
  }
}
