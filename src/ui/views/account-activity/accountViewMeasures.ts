/** Measures that all screens with an account's activity share, in points. */
export const ACCOUNT_VIEW_HEADER_HEIGHT_EXTENDED = 118;
export const ACCOUNT_VIEW_ITEM_HEIGHT = 74;
export const ACCOUNT_VIEW_ITEM_SEPARATOR_HEIGHT = 1;
export const ACCOUNT_VIEW_SECTION_HEADER_HEIGHT = 40;
export const ACCOUNT_VIEW_LIST_SCROLL_PADDING_TOP = 40;
export const ACCOUNT_VIEW_LIST_SCROLL_EMPTY_LIST_HEIGHT = 140;
export const ACCOUNT_VIEW_LIST_SCROLL_PADDING_BOTTOM = 0;
