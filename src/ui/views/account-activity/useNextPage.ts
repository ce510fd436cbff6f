import type { UseInfiniteQueryResult } from '@tanstack/react-query';
import { useRef } from 'react';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';

/** Asks for more of a list. A page that doesn't come is reported once. */
export const useNextPage = (query: UseInfiniteQueryResult) => {
  const dispatchError = useDispatchError();
  const failedPageOf = useRef<number>(undefined);
  return async () => {
    // The list asks again whenever it is drawn: after a failure it waits for a refresh.
    if (!query.hasNextPage || failedPageOf.current === query.dataUpdatedAt) {
      return;
    }
    // A refresh under way goes on.
    const { isFetchNextPageError, error, dataUpdatedAt } = await query.fetchNextPage({
      cancelRefetch: false,
    });
    if (isFetchNextPageError && failedPageOf.current !== dataUpdatedAt) {
      failedPageOf.current = dataUpdatedAt;
      dispatchError(error, NO_ACTION_ERROR_CONFIG);
    }
  };
};
