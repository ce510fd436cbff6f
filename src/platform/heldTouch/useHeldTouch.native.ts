import type { UseHeldTouch } from './types';

/** Phones take the touch from everything else as soon as a gesture has it. */
export const useHeldTouch: UseHeldTouch = () => undefined;
