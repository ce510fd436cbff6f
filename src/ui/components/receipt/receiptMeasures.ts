import { createDropShadow } from '~/ui/components/layout/createDropShadow';
import { colorScheme } from '~/ui/components/theme/colorScheme';

/** About how high a receipt is, to move it out of sight: its base, and a line for each detail. */
export const RECEIPT_BASE_HEIGHT = 262;
export const RECEIPT_BODY_LINE_HEIGHT = 40;

export const receiptShadow = createDropShadow({
  shadowColor: colorScheme.staticColors.black.color,
  shadowOffset: { width: 0, height: 2 },
  shadowRadius: 4,
  shadowOpacity: 0.25,
});
