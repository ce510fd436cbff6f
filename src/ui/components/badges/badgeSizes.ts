export const BADGE_SIZE_LARGE = 56;
export const BADGE_SIZE_SMALL = 42;
export const BADGE_SIZE_TINY = 38;
export const BADGE_SIZE_EXTRA_TINY = 23;

/** Diameters. */
export const badgeSizeMap = {
  large: BADGE_SIZE_LARGE,
  small: BADGE_SIZE_SMALL,
  tiny: BADGE_SIZE_TINY,
  'extra-tiny': BADGE_SIZE_EXTRA_TINY,
} as const;

export type BadgeSize = keyof typeof badgeSizeMap;
