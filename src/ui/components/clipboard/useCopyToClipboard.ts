import { NO_ACTION_ERROR_CONFIG } from '~/app/errors/errorConfigs';
import { useDispatchError } from '~/app/errors/useDispatchError';
import { clipboard } from '~/app/platform/clipboard/clipboard';
import { assertExists } from '~/app/store/assertExists';

/** A browser can refuse: the customer hears of it. */
export const useCopyToClipboard = () => {
  const dispatchError = useDispatchError();
  return async (text: string | undefined) => {
    try {
      await clipboard.setText(assertExists(text));
    } catch (error) {
      dispatchError(error, NO_ACTION_ERROR_CONFIG);
    }
  };
};
