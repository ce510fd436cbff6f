/** Digits of the PIN that opens the app. */
export const PIN_COMPLETE_LENGTH = 4;
