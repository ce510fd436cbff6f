import type { QueryClient } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';

/** What every request routine, and each of its workers, receives first. */
export type ApiSagaContext = {
  readonly vyxApi: VyxApi;
  readonly queryClient: QueryClient;
};
