import type { Action } from 'redux';
import { createAction } from '~/base/createAction';
import type { IconN480Name } from '~/ui/components/icons/IconMapN480';

export type ErrorDialogButton = {
  id: string;
  title: string;
  type: 'action' | 'normal';
};

type OneOrMore<Value> = Value | readonly Value[];
/** May be a routine. */
type Callback = () => unknown;

/** How an error is shown, and what follows the answer to its dialog. */
export type ErrorConfig = {
  /** The error is tracked and nothing is shown. */
  suppress?: boolean;
  /** Put when the customer presses OK. */
  retryAction?: OneOrMore<Action>;
  /** Called last, after the answer has been handled. */
  onDismiss?: Callback;
  modalTitle?: string;
  modalMessage?: string;
  icon?: IconN480Name;
  omitDetails?: boolean;
  /** No later error takes its dialog away. */
  mustBeRead?: boolean;
  actionButtons?: readonly (readonly [ErrorDialogButton, OneOrMore<Action>])[];
  callbackButtons?: readonly (readonly [ErrorDialogButton, OneOrMore<Callback>])[];
  /** Called by the screen that reports the error, before the error handler hears of it. */
  onError?: (error: unknown) => void;
};

export type ErrorConfigFactory = (error: unknown) => ErrorConfig | undefined;

export const isErrorConfigFactory = (value: unknown): value is ErrorConfigFactory =>
  typeof value === 'function';

const THROW_ERROR = 'errorHandlerSaga/THROW_ERROR';

export const ErrorHandlerActions = {
  THROW_ERROR,
  throwError: (error: unknown, errorConfig?: ErrorConfig | ErrorConfigFactory) =>
    createAction(THROW_ERROR, { error, errorConfig }),
} as const;
