import type { UseMutationOptions } from '@tanstack/react-query';

/**
 * What a screen may lay over a mutation's own options: its `onSuccess` replaces the mutation's.
 * `Prepared` is what the mutation's `onMutate` gives.
 */
export type MutationAccessorOptions<Answer, Variables = void, Prepared = unknown> = Omit<
  UseMutationOptions<Answer, Error, Variables, Prepared>,
  'mutationFn'
>;
