/** In points. */
export const NUM_KEY_HEIGHT = 62;
export const NUM_KEYBOARD_HEIGHT = 274;
/** Of digits and of the separator. */
export const NUM_KEY_FONT_SIZE = 24;
