export const ModalStatus = {
  CANCELLED: 'Cancelled',
  BUTTON_PRESSED: 'ButtonPressed',
} as const;
export type ModalStatus = (typeof ModalStatus)[keyof typeof ModalStatus];

/** The usual buttons of a question with two answers. A modal that is cancelled has no button id. */
export const ModalButtonId = {
  CANCEL: 'Cancel',
  ACCEPT: 'Accept',
} as const;
export type ModalButtonId = (typeof ModalButtonId)[keyof typeof ModalButtonId];

/** The answer of an action sheet that was closed without a choice. */
export const ACTION_SHEET_DISMISS = 'ActionSheetDismiss';

/** Between the modal card and the window's bottom. */
export const DIALOG_MARGIN_BOTTOM = 20;
/** Beside the cards of modals and action sheets. */
export const DIALOG_MARGIN_HORIZONTAL = 16;
