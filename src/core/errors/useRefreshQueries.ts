import { queryClient } from '~/api/provider/queryClient';
import { NO_ACTION_ERROR_CONFIG } from './errorConfigs';
import { useDispatchError } from './useDispatchError';

/** For a pull on a list. The customer hears of a failure, or would take what is still shown for new. */
export const useRefreshQueries = (category: string) => {
  const dispatchError = useDispatchError();
  return () =>
    queryClient
      .invalidateQueries({ queryKey: [category] }, { throwOnError: true })
      .catch((error: unknown) => dispatchError(error, NO_ACTION_ERROR_CONFIG));
};
