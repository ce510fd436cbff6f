import { useEffect, useRef } from 'react';
import {
  type ErrorConfig,
  type ErrorConfigFactory,
  isErrorConfigFactory,
} from './ErrorHandlerActions';
import { NAVIGATE_TO_POST_COMPANY_SELECTOR } from './errorConfigs';
import { useDispatchError } from './useDispatchError';

/** Reports the error of a query or mutation, once, when it appears. */
export const useErrorHandler = (error: unknown, config?: ErrorConfig | ErrorConfigFactory) => {
  const dispatchError = useDispatchError();
  const previousError = useRef<unknown>(undefined);

  useEffect(() => {
    if (error === previousError.current) {
      return;
    }
    previousError.current = error;
    if (!error) {
      return;
    }
    if (isErrorConfigFactory(config)) {
      dispatchError(error, config);
    } else {
      config?.onError?.(error);
      dispatchError(error, { ...NAVIGATE_TO_POST_COMPANY_SELECTOR, ...config });
    }
  }, [error, config, dispatchError]);
};
