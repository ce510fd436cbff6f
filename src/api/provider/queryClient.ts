import { QueryCache, QueryClient } from '@tanstack/react-query';
import { isObject } from '~/base/helpers/values';

const laterFailures = new WeakSet<object>();

/** Whether a read failed whose earlier answer is still there, as that of a list read anew. */
export const isLaterFailure = (error: unknown) => isObject(error) && laterFailures.has(error);

const queryCache = new QueryCache({
  onError: (error, { state }) => {
    // Of a list's next page, there is no earlier answer.
    if (state.data !== undefined && !state.fetchMeta?.fetchMore && isObject(error)) {
      laterFailures.add(error);
    }
  },
});

/** The one cache of server data for all screens and routines; a logout empties it. */
export const queryClient = new QueryClient({
  queryCache,
  defaultOptions: {
    queries: {
      staleTime: 300_000,
      retry: false,
      refetchOnWindowFocus: false,
      refetchOnReconnect: false,
      refetchInterval: false,
      refetchIntervalInBackground: false,
      // By default a call without network waits silently: the customer would never be told, and a
      // payment could be sent hours later.
      networkMode: 'always',
    },
    mutations: { networkMode: 'always' },
  },
});
