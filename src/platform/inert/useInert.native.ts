import type { UseInert } from './types';

/** A phone keeps everybody out of a view by the props that its caller sets. */
export const useInert: UseInert = () => undefined;
