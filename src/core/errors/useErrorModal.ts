import { useCallback } from 'react';
import { useSelector } from '~/base/appStoreHooks';
import { localeSelector } from '~/content/locale/localeReducer';
import type { ErrorConfig } from './ErrorHandlerActions';
import { getFallbackErrorLabels } from './fallbackErrorLabels';
import { useDispatchError } from './useDispatchError';

type Callback = () => unknown;

type ErrorModalRequest = {
  error: unknown;
  title?: string;
  message?: string;
  /** Without a title, or with an empty one, the button says "Ok". */
  accept: readonly [title: string, callback: Callback] | readonly [callback: Callback];
  dismiss?: readonly [title: string, callback: Callback];
} & Pick<ErrorConfig, 'mustBeRead'>;

const noop = () => undefined;

/** Reports an error in a dialog whose texts and buttons are the screen's own. */
export const useErrorModal = () => {
  const dispatchError = useDispatchError();
  const locale = useSelector(localeSelector.locale);

  // Screens name this function as a dependency of effects, also where the compiler doesn't run.
  return useCallback(
    ({ error, title, message, accept, dismiss, mustBeRead }: ErrorModalRequest) => {
      const { genericOkLabel } = getFallbackErrorLabels(locale);
      const [acceptTitle, onAccept] =
        typeof accept[0] === 'string'
          ? [accept[0] || genericOkLabel, accept[1] ?? noop]
          : [genericOkLabel, accept[1] ?? accept[0]];
      const callbackButtons: ErrorConfig['callbackButtons'] = [
        ...(dismiss
          ? [[{ id: 'dismiss', title: dismiss[0], type: 'normal' }, dismiss[1]] as const]
          : []),
        [{ id: 'accept', title: acceptTitle, type: 'action' }, onAccept],
      ];
      dispatchError(error, {
        modalTitle: title,
        modalMessage: message,
        callbackButtons,
        omitDetails: true,
        mustBeRead,
      });
    },
    [dispatchError, locale],
  );
};
