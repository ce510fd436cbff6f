import type { BackKey } from './types';

/** Browsers have a history instead, which the navigation follows. */
export const backKey: BackKey = { subscribe: () => () => undefined };
