export const LIST_ROW_DEFAULT_MIN_HEIGHT = 82;
/** Above and below a row's texts. */
export const listRowTextVertical = 20;
