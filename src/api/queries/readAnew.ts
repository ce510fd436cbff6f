import { hashKey, type QueryKey } from '@tanstack/react-query';
import { useId } from 'react';

/** For what is asked at a press: an earlier answer won't do. */
export const readAnew = { staleTime: 0 };

/**
 * For what a form is filled with: a change sends all of it back, and would undo what somebody else
 * has changed since it was last read. Each opening of the form has an answer of its own, so that there
 * is nothing old to begin with, however late the bank answers, or if it doesn't.
 */
export const useReadAnew = () => {
  const opening = useId();
  return {
    ...readAnew,
    gcTime: 0,
    queryKeyHashFn: (queryKey: QueryKey) => `${opening} ${hashKey(queryKey)}`,
  };
};
