import { displayWidth } from '~/ui/components/layout/displaySize';
import { styling } from '~/ui/components/layout/styling';

export const FONT_SIZE_SMALL = 14;
export const FONT_SIZE_LARGE = 18;
export const INPUT_HEIGHT = 52;

/** A resting value is drawn in the large size and shrunk by this to the small one. */
export const fontScaleRatio = FONT_SIZE_SMALL / FONT_SIZE_LARGE;

/** Other screens line their content up with these fields. */
export const inputPaddingHorizontal = styling.fieldTextInput.paddingHorizontal;
export const inputWidth = displayWidth - 2 * inputPaddingHorizontal;
export const focusedWidth = inputWidth;
export const unfocusedWidth = inputWidth / fontScaleRatio;
