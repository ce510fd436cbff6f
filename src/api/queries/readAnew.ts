import { hashKey, type QueryKey } from '@tanstack/react-query';

/**
 * For what a form is filled with: a change sends all of it back, and would undo what somebody else
 * has changed since it was last read. Kept apart from what other screens have read, and not kept
 * after the form: if the bank doesn't answer, there is nothing old to fall back on.
 */
export const readAnew = {
  staleTime: 0,
  gcTime: 0,
  queryKeyHashFn: (queryKey: QueryKey) => `readAnew ${hashKey(queryKey)}`,
};
