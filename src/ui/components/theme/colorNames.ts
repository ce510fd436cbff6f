/**
 * Holds fixed display texts for colours, grouped by kind and keyed like the brand, foreground,
 * muted, spot and common colours of a colour configuration. `as const` keeps the literal types,
 * which lets `ColorTypes` serve both as a value and as the union of its values.
 */
export const ColorTypes = { SWATCH: 'Swatch', PAIR: 'Pair' } as const;
export type ColorTypes = (typeof ColorTypes)[keyof typeof ColorTypes];

export const foregroundColorNames = { light: 'FG light', dark: 'FG dark' } as const;

export const brandColorNames = {
  brand1: 'Brand 1',
  brand2: 'Brand 2',
  brand3: 'Brand 3',
  brandCTA: 'Brand CTA',
} as const;

export const mutedColorNames = { mute1: 'Mute  1', mute2: 'Mute 2' } as const;

export const actionColorNames = {
  muteAction1: 'Mute Action 1',
  muteAction2: 'Mute Action 2',
  action: 'Action',
} as const;

export const spotColorNames = { red: 'Red', green: 'Green', orange: 'Orange' } as const;

export const commonColorNames = {
  prime: 'Prime',
  secondary: 'Secondary',
  quickaccess: 'Quickaccess',
  dashboard: 'Dashboard',
  investment: 'Investment',
  payment: 'Payment',
  financial: 'Financial',
  actionCenter: 'Action center',
  notification: 'Notification',
} as const;
