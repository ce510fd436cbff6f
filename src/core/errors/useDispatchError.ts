import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { useIsSceneOpen } from '~/core/navigation/useIsSceneOpen';
import {
  type ErrorConfig,
  type ErrorConfigFactory,
  ErrorHandlerActions,
} from './ErrorHandlerActions';
import {
  NAVIGATE_BACK_ERROR_CONFIG,
  NAVIGATE_BACK_ERROR_MESSAGE,
  NO_ACTION_ERROR_CONFIG,
} from './errorConfigs';

type Config = ErrorConfig | ErrorConfigFactory;

/** Reports an error; without a configuration the default of the app area applies. */
export const useDispatchError = () => {
  const dispatch = useDispatch();
  // Screens name this function as a dependency of effects, also where the compiler doesn't run.
  return useCallback(
    (error: unknown, config?: Config) => {
      dispatch(ErrorHandlerActions.throwError(error, config));
    },
    [dispatch],
  );
};

/**
 * For screens whose caller waits for them: that the customer went back is no error. Any other closes
 * the screen, unless that has happened meanwhile.
 */
export const useDispatchErrorAndIgnoreNavigation = () => {
  const dispatchError = useDispatchError();
  const isOpen = useIsSceneOpen();
  const dispatchErrorAndIgnoreNavigation = (
    error: unknown,
    config: Config = isOpen() ? NAVIGATE_BACK_ERROR_CONFIG : NO_ACTION_ERROR_CONFIG,
  ) => {
    if (!(error instanceof Error && error.message === NAVIGATE_BACK_ERROR_MESSAGE)) {
      dispatchError(error, config);
    }
  };
  return { dispatchError, dispatchErrorAndIgnoreNavigation };
};
