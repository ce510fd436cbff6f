import { useIsSceneOpen } from '~/core/navigation/useIsSceneOpen';
import type { ErrorConfig, ErrorConfigFactory } from './ErrorHandlerActions';
import {
  isNavigateBackError,
  NAVIGATE_BACK_ERROR_CONFIG,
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
    if (!isNavigateBackError(error)) {
      dispatchError(error, config);
    }
  };
  return { dispatchError, dispatchErrorAndIgnoreNavigation };
};
