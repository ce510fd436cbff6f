import { isHttpError } from '~/api/errors/httpErrors';
import { VyxApiError } from '~/api/errors/VyxApiError';
import { isObjectWithProperty } from '~/base/helpers/values';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';

/** Shows the lender's own words where it refuses a calculation. */
export const useTKErrorHandler = () => {
  const dispatchError = useDispatchError();
  return async (error: unknown) => {
    if (!(error instanceof VyxApiError) || !isHttpError(error.origin)) {
      dispatchError(error, NO_ACTION_ERROR_CONFIG);
      return;
    }
    const body = error.origin.response?.data;
    const title = isObjectWithProperty(body, 'title') ? body.title : undefined;
    dispatchError(error, {
      icon: 'warning',
      modalMessage: typeof title === 'string' ? title : undefined,
      omitDetails: true,
    });
  };
};
