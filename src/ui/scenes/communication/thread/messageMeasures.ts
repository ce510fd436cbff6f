import { displayWidth } from '~/ui/components/layout/displaySize';

/** The height of the send bar without attachments, with one line of text. */
export const BAR_HEIGHT = 58;
export const BAR_HEIGHT_PADDING_VERTICAL = 10;
/** The room for a button beside the text field. */
export const BAR_MARGIN = 66;
export const MESSAGE_MARGIN_LEFT = 66;
export const MESSAGE_MARGIN_RIGHT = 20;
export const MESSAGE_MAX_WIDTH = displayWidth - 132;
export const MESSAGE_MIN_HEIGHT = 38;
export const MESSAGE_FONT_SIZE = 14;
export const messageBorderRadius = 19;
/** Where the text field stops growing. */
export const MAX_INPUT_HEIGHT = 200;
/** What each attachment adds to the send bar. */
export const SLOT_BOUNDING_BOX_HEIGHT = 35;
