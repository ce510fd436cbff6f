export const DialogType = {
  MODAL: 'Modal',
  ALERT: 'Alert',
  ACTION_SHEET: 'ActionSheet',
} as const;
export type DialogType = (typeof DialogType)[keyof typeof DialogType];

type CommonOptions = {
  /** For a caller that has to find the dialog again; unique among the open ones. */
  id?: string;
  /** An answered dialog stays until the caller removes it. */
  controlledRemoval?: boolean;
};

export type ModalButton = {
  id: string;
  title: string;
  /** "action" highlights the button. */
  type?: string;
  testID?: string;
};

export type ModalOptions = CommonOptions & {
  title?: string;
  message?: string;
  icon?: string;
  iconColor?: string;
  note?: string;
  /** Shown on request, in a pane from which it can be copied. */
  details?: string;
  buttons: readonly ModalButton[];
  extraButton?: ModalButton;
  /** A tap outside or a drag closes the modal without a button. */
  cancelEnabled?: boolean;
};

export type DialogResponse<Payload = undefined> = { dialogId: string | number; payload?: Payload };

/** Without `buttonId` when the modal was closed otherwise. */
export type ModalResponse = DialogResponse<{ buttonId?: string; status: string }>;
