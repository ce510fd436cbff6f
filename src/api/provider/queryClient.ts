import { QueryClient } from '@tanstack/react-query';

/** The one cache of server data for all screens and routines; a logout empties it. */
export const queryClient = new QueryClient({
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
