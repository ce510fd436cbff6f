import type { ReactNode } from 'react';
import type { IconN80Name } from '~/ui/components/icons/IconMapN80';
import type { IconN112Name } from '~/ui/components/icons/IconMapN112';
import type { IconN480Name } from '~/ui/components/icons/IconMapN480';
import type { ModalStatus } from './dialogConstants';

export const DialogType = {
  MODAL: 'Modal',
  ALERT: 'Alert',
  ACTION_SHEET: 'ActionSheet',
} as const;
export type DialogType = (typeof DialogType)[keyof typeof DialogType];

export type DialogId = string | number;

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
  icon?: IconN480Name;
  iconColor?: string;
  note?: string;
  /** Shown on request, in a pane from which it can be copied. */
  details?: string;
  buttons?: readonly ModalButton[];
  extraButton?: ModalButton;
  /** A tap outside or a drag closes the modal without a button. */
  cancelEnabled?: boolean;
};

export type AlertDialogOptions = CommonOptions & {
  title?: string;
  message?: string;
  icon?: IconN80Name;
  iconN112?: IconN112Name;
  /** Drawn in the icon's place. */
  iconComponent?: ReactNode;
  iconColor?: string;
};

export type ActionSheetAction = {
  id: DialogId;
  title: string;
  icon?: IconN80Name;
  disabled?: boolean;
  testID?: string;
};

export type ActionSheetOptions = CommonOptions & {
  title?: string;
  actions: readonly ActionSheetAction[];
};

export type DialogRequest =
  | { dialogType: typeof DialogType.MODAL; options: ModalOptions }
  | { dialogType: typeof DialogType.ALERT; options: AlertDialogOptions }
  | { dialogType: typeof DialogType.ACTION_SHEET; options: ActionSheetOptions };

/** A dialog that is open. */
export type DialogEntry = DialogRequest & { id: DialogId };

export type DialogResponse<Payload = undefined> = { dialogId: DialogId; payload?: Payload };

/** Without `buttonId` when the modal was closed otherwise. */
export type ModalPayload = { buttonId?: string; status: ModalStatus };
export type ModalResponse = DialogResponse<ModalPayload>;

/** `actionId` is ACTION_SHEET_DISMISS when nothing was chosen. */
export type ActionSheetPayload = { actionId: DialogId };
export type ActionSheetResponse = DialogResponse<ActionSheetPayload>;
