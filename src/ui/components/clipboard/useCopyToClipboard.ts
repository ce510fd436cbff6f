/*
 * Gives a function that writes a text to the clipboard and turns a failure into a dispatched
 * error, so a caller that awaits it needs no catch of its own.
 */
import { assertExists } from '~/base/assertExists';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { clipboard } from '~/platform/clipboard/clipboard';

/** A browser can refuse: the customer hears of it. */
export const useCopyToClipboard = () => {
  const dispatchError = useDispatchError();
  return async (text: string | undefined) => {
    // The `await` has to stay inside the `try`: a returned promise that rejects would slip past
    // the `catch`. A missing text that fails the assertion is reported the same way as a refused
    // write.
    try {
      await clipboard.setText(assertExists(text));
    } catch (error) {
      dispatchError(error, NO_ACTION_ERROR_CONFIG);
    }
  };
};
