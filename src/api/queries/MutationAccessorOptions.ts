import type { UseMutationOptions } from '@tanstack/react-query';

/** What a screen may lay over a mutation's own options: its `onSuccess` replaces the mutation's. */
export type MutationAccessorOptions<Answer, Variables = void> = Omit<
  UseMutationOptions<Answer, Error, Variables>,
  'mutationFn'
>;
