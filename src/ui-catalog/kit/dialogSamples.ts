/*
 * Supplies the sample options for modals, alerts and action sheets, each with the title of the
 * button that raises it. The entries are plain data: whoever raises a dialog writes the answer
 * into dismissMessage on its own copy, as the lists are typed read-only. Small shared pieces, such
 * as buttons and filler text, are put together into the variants.
 */
import type {
  ActionSheetOptions,
  AlertDialogOptions,
  ModalOptions,
} from '~/ui/components/dialog/DialogOptions';
import { colorScheme } from '~/ui/components/theme/colorScheme';

/**
 * Generic over the options, so that the three kinds of dialog share one shape and one kind of
 * button.
 */
export type DialogSample<Options> = {
  buttonTitle: string;
  options: Options;
  /** What the last answer was. */
  dismissMessage?: string;
};

/**
 * Exported so that the code which raises the dialog can name the same id when it takes the dialog
 * away.
 */
export const CONTROLLED_REMOVAL_ID = 'ControlledRemovalId';

/**
 * Gives the first words of a fixed text: words(3) is "lorem ipsum dolor". The text has 28 words,
 * and a larger count simply returns them all. The space at the end of the first half keeps "ut"
 * and "labore" apart.
 */
const words = (count: number) =>
  (
    'lorem ipsum dolor sit amet consectetur adipiscing elit sed do eiusmod tempor incididunt ut ' +
    'labore et dolore magna aliqua ut enim ad minim veniam quis nostrud exercitation ullamco'
  )
    .split(' ')
    .slice(0, count)
    .join(' ');

/**
 * Joined with spaces into a single paragraph, much longer than the messages.
 */
const details = [
  'Lorem ipsum dolor sit amet, consectetur adipiscing elit, sed do eiusmod tempor incididunt.',
  'Ut enim ad minim veniam, quis nostrud exercitation ullamco laboris nisi ut aliquip.',
  'Duis aute irure dolor in reprehenderit in voluptate velit esse cillum.',
].join(' ');

/**
 * The ids, not the titles, tell the buttons apart, so they must differ within one dialog.
 */
const cancel = { id: 'CANCEL', title: 'Cancel' };
const accept = { id: 'ACCEPT', title: 'Accept', type: 'action' };
/**
 * The secondary action comes first in the list, and the one of type action last.
 */
const primaryAndSecondary = [
  { id: 'Secondary', title: 'Secondary action' },
  { id: 'Primary', title: 'Ok ', type: 'action' },
];

/**
 * The variants leave out one part after another, from icon, title, message and note down to a
 * message with one button. Where cancelEnabled is absent, the dialog's own default applies; the
 * first two samples set it to false and true to show both.
 */
export const modalSamples: readonly DialogSample<ModalOptions>[] = [
  {
    buttonTitle: 'Modal with details - [Cancel not enabled]',
    options: {
      icon: 'warning',
      title: 'Error',
      message: `Unknown Error Occurred, ${words(9)}`,
      note: 'Error code (123)',
      details,
      cancelEnabled: false,
      buttons: primaryAndSecondary,
    },
  },
  {
    buttonTitle: 'Modal - Basic - [Cancel enabled - swipe/tap background]',
    options: {
      icon: 'cardBlock',
      title: 'Modal title',
      message: 'Modal message',
      cancelEnabled: true,
      buttons: primaryAndSecondary,
    },
  },
  {
    buttonTitle: 'Modal - icon / title / message / note / 3 btn',
    options: {
      icon: 'warning',
      title: words(8),
      message: words(9),
      note: words(6),
      buttons: [cancel, { id: 'REJECT', title: 'Reject' }, accept],
      extraButton: { id: 'SKIP', title: 'Skip' },
    },
  },
  {
    buttonTitle: 'Modal - icon / message / 2 btn',
    options: { icon: 'cardBlock', message: words(9), buttons: [cancel, accept] },
  },
  {
    buttonTitle: 'Modal - title / message / 1 btn',
    options: { title: words(8), message: words(9), buttons: [accept] },
  },
  {
    buttonTitle: 'Modal - message / 1 btn',
    options: { message: words(9), buttons: [accept] },
  },
  {
    buttonTitle: 'Modal - Basic Error message',
    options: {
      icon: 'warning',
      title: 'Basic Error message',
      message: words(13),
      note: '2dc32c0a-b163-43a2-8b11-1f5262855f5e',
      buttons: [{ id: 'OK', title: 'Ok', type: 'action' }],
    },
  },
];

/**
 * The common base of the alerts; each sample spreads it first and adds its own difference.
 */
const alert = { title: 'Alert title', message: words(14) };

/**
 * A function and not a constant, because the first sample reads a colour from the scheme, which
 * should be read when the samples are needed. The modal and action sheet samples name no colours
 * and can be built once.
 */
export const getAlertSamples = (): readonly DialogSample<AlertDialogOptions>[] => [
  {
    buttonTitle: 'Basic Alert',
    options: { ...alert, icon: 'warning', iconColor: colorScheme.spotColors.red.color },
  },
  { buttonTitle: 'Test Alert', options: alert },
  { buttonTitle: 'Alert - custom id: R2D2', options: { ...alert, id: 'R2D2' } },
  { buttonTitle: 'Alert with N112 icon', options: { ...alert, iconN112: 'faceId' } },
];

/**
 * The constant assertion keeps ids and icon names as literal types, so that they can be checked
 * against the names the options allow.
 */
const deleteAndEdit = [
  { id: 'delete', title: 'Slet', icon: 'trash' },
  { id: 'edit', title: 'Rediger', icon: 'pen' },
] as const;

/**
 * The second sample copies just id and title from the same actions, which leaves the shared list
 * with its icons intact for the others. The last sets controlledRemoval together with the exported
 * id, so the code that raises it must see to its removal.
 */
export const actionSheetSamples: readonly DialogSample<ActionSheetOptions>[] = [
  {
    buttonTitle: 'Action Sheet 1',
    options: { title: 'Action Sheet 1', actions: deleteAndEdit },
  },
  {
    buttonTitle: 'Action Sheet (no icons)',
    options: {
      title: 'Action Sheet (no icons)',
      actions: deleteAndEdit.map(({ id, title }) => ({ id, title })),
    },
  },
  {
    buttonTitle: 'Manual removal of dialog',
    options: {
      id: CONTROLLED_REMOVAL_ID,
      controlledRemoval: true,
      title: 'Action Sheet 2',
      actions: deleteAndEdit,
    },
  },
];
