import { useCallback } from 'react';
import { useDispatch } from '~/base/appStoreHooks';
import {
  type ErrorConfig,
  type ErrorConfigFactory,
  ErrorHandlerActions,
} from './ErrorHandlerActions';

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
