import type { CancelPress } from './types';

/** Phones cancel the press when a drag begins. */
export const cancelPress: CancelPress = () => undefined;
