/** Boxes: the least height of a text box, and the exact one of a select box. */
export const INPUT_ENTITY_HEIGHT = 48;
export const INPUT_ENTITY_MARGIN = 20;
/** Below an information or error text. */
export const INFO_ERROR_SPACE = 20;
export const INPUT_ENTITY_DISABLED_OPACITY = 0.5;
/** Left of the typed text. */
export const SMALL_INPUT_PADDING = 8;
export const NORMAL_INPUT_PADDING = 16;
