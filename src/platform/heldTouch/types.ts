import type { RefObject } from 'react';

/**
 * Leaves a finger to the gesture that holds something in a box: the box doesn't scroll under it, and
 * nothing in the box is pressed by it.
 */
export type UseHeldTouch = (box: RefObject<unknown>, isHeld: boolean) => void;
