export const LIST_BOX_BORDER_RADIUS = 12;
/** Between a box's edge and its content, left and right. */
export const LIST_BOX_STANDARD_PADDING = 18;
export const LIST_BOX_HORIZONTAL_MARGIN = 10;
export const LIST_BOX_VERTICAL_MARGIN = 4;
/** Between the checkbox and the content of a box. */
export const LIST_BOX_CHECKMARK_MARGIN = 10;
export const LIST_BOX_DRAG_HEIGHT = 78;
/** What one draggable box takes in a list. */
export const LIST_BOX_DRAG_BOUNDINGBOX_HEIGHT = LIST_BOX_DRAG_HEIGHT + 2 * LIST_BOX_VERTICAL_MARGIN;
