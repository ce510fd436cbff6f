/**
 * `trigger` returns nothing, so callers can neither wait for the feedback nor learn that it
 * failed.
 */
export type HapticFeedback = 'selection' | 'impactLight' | 'impactMedium' | 'impactHeavy';

export type Haptics = { trigger(feedback: HapticFeedback): void };
