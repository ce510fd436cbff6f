import type { UseArrival, UseInert } from './types';

/** A phone keeps everybody out of a view by the props that its caller sets. */
export const useInert: UseInert = () => undefined;

/** A phone leads its screen reader to what has come up by itself. */
export const useArrival: UseArrival = () => undefined;
