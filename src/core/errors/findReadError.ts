import type { UseQueryResult } from '@tanstack/react-query';

/**
 * Of what a screen reads, the error for `useErrorHandler`. What is missing comes before what only couldn't
 * be read anew: of that, nobody is told.
 */
export const findReadError = (reads: readonly Pick<UseQueryResult, 'error' | 'isLoadingError'>[]) =>
  (reads.find(({ isLoadingError }) => isLoadingError) ?? reads.find(({ error }) => error))?.error;
