import { useIsSceneOpen } from '~/core/navigation/useIsSceneOpen';
import type { ErrorConfig, ErrorConfigFactory } from './ErrorHandlerActions';
import {
  NAVIGATE_BACK_ERROR_CONFIG,
  NAVIGATE_BACK_ERROR_MESSAGE,
  NO_ACTION_ERROR_CONFIG,
} from './errorConfigs';
import { useDispatchError } from './useDispatchError';

/**
 * For screens whose caller waits for them: that the customer went back is no error. Any other closes
 * the screen, unless that has happened meanwhile.
 */
export const useDispatchErrorAndIgnoreNavigation = () => {
  const dispatchError = useDispatchError();
  const isOpen = useIsSceneOpen();
  const dispatchErrorAndIgnoreNavigation = (
    error: unknown,
    config: ErrorConfig | ErrorConfigFactory = isOpen()
      ? NAVIGATE_BACK_ERROR_CONFIG
      : NO_ACTION_ERROR_CONFIG,
  ) => {
    if (!(error instanceof Error && error.message === NAVIGATE_BACK_ERROR_MESSAGE)) {
      dispatchError(error, config);
    }
  };
  return { dispatchError, dispatchErrorAndIgnoreNavigation };
};
