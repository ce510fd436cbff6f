import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext } from 'react';
import { useDispatch } from '~/base/appStoreHooks';
import {
  type ErrorConfig,
  type ErrorConfigFactory,
  ErrorHandlerActions,
} from './ErrorHandlerActions';
import { NO_ACTION_ERROR_CONFIG } from './errorConfigs';

type Config = ErrorConfig | ErrorConfigFactory;

/**
 * Reports an error; without a configuration the default of the app area applies. That would lead
 * whoever has left the scene meanwhile away from what they have begun since: they are only told.
 */
export const useDispatchError = () => {
  const dispatch = useDispatch();
  const navigation = useContext(NavigationContext);
  // Screens name this function as a dependency of effects, also where the compiler doesn't run.
  return useCallback(
    (error: unknown, config?: Config) => {
      const hasLeft = navigation && !navigation.isFocused();
      const fallback = hasLeft ? NO_ACTION_ERROR_CONFIG : undefined;
      dispatch(ErrorHandlerActions.throwError(error, config ?? fallback));
    },
    [dispatch, navigation],
  );
};
