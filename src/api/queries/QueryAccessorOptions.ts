import type { UseQueryOptions } from '@tanstack/react-query';

/** What a screen may lay over a query's own options. */
export type QueryAccessorOptions<Answer, Data = Answer> = Omit<
  UseQueryOptions<Answer, Error, Data>,
  'queryKey' | 'queryFn'
>;
