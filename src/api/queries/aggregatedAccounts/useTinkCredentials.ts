import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { TinkCredential } from '~/api/types/tink';
import { createLogger } from '~/base/createLogger';
import { SharedAppError, SharedAppErrorCode } from '~/base/errors/errors';
import { watchForSignUps } from './consentCleanUp';
import { withoutLogin } from './withoutLogin';

const logger = createLogger('useTinkCredentials');

export const tinkCredentialsQueryCategory = 'tinkCredentials';

export const getTinkCredentialsQueryKey = (): QueryKey => [tinkCredentialsQueryCategory];

/** One that the bank keeps isn't shown, and takes no other bank away: the next list tries again. */
const deleteLeftover = async (send: () => Promise<unknown>) => {
  try {
    await send();
  } catch (error) {
    logger.warn('A leftover of a sign-up stays', error);
  }
};

/**
 * Reading deletes: a connection without a consent, or a consent without a connection, is a leftover
 * of a sign-up that was broken off. So this must neither be prefetched nor repeated after a failure.
 */
const listCredentialsWithConsent = async (api: VyxApi): Promise<TinkCredential[]> => {
  const isComplete = watchForSignUps();
  const [connected, allowed] = await Promise.all([api.listTinkCredentials(), api.listConsents()]);
  const credentials = connected.credentials ?? [];
  // Beside connections, a list that is left out must fail: each of them would seem a leftover.
  const consents = credentials.length > 0 ? allowed.items : (allowed.items ?? []);
  const hasConsent = ({ providerName }: TinkCredential) =>
    consents.some(({ serviceProvider }) => serviceProvider.orgId === providerName);

  if (!isComplete()) {
    return credentials.filter(hasConsent).map(withoutLogin);
  }
  for (const credential of credentials) {
    const { id } = credential;
    if (id && !hasConsent(credential)) {
      await deleteLeftover(() => api.deleteTinkCredentials(id));
    }
  }
  for (const { id, serviceProvider } of consents) {
    if (!credentials.some(({ providerName }) => providerName === serviceProvider.orgId)) {
      await deleteLeftover(() => api.deleteConsent({ consentId: id }));
    }
  }
  return credentials.filter(hasConsent).map(withoutLogin);
};

export const getTinkCredentialQueryOptions = (api: VyxApi) => ({
  queryKey: getTinkCredentialsQueryKey(),
  queryFn: async () => {
    try {
      return await listCredentialsWithConsent(api);
    } catch (error) {
      throw new SharedAppError(
        'Unable to retrieve consent',
        SharedAppErrorCode.UNABLE_TO_FETCH_CONSENTS,
        error,
      );
    }
  },
  staleTime: 30_000,
});

export const useTinkCredentials = (options?: QueryAccessorOptions<TinkCredential[]>) =>
  useQuery({ ...getTinkCredentialQueryOptions(useApi()), ...options });
