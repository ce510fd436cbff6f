/** What the screen asks the row of dots to show. */
export const PinInputStatus = {
  HIDDEN: 'Hidden',
  DEFAULT: 'Default',
  SUCCESS: 'Success',
  FAILED: 'Failed',
  /** The dots become empty again, the last one first. */
  RESET: 'Reset',
} as const;
export type PinInputStatus = (typeof PinInputStatus)[keyof typeof PinInputStatus];

export const CharSlotStatus = {
  DEFAULT: 'Default',
  /** The next one to fill. */
  ACTIVE: 'Active',
  FULL: 'Full',
  STANDBY: 'Standby',
  SUCCESS: 'Success',
  FAILED: 'Failed',
  RESET: 'Reset',
} as const;
export type CharSlotStatus = (typeof CharSlotStatus)[keyof typeof CharSlotStatus];
