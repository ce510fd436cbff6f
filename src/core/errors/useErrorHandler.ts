import { useEffect, useRef } from 'react';
import { isObject } from '~/base/helpers/values';
import {
  type ErrorConfig,
  type ErrorConfigFactory,
  isErrorConfigFactory,
} from './ErrorHandlerActions';
import { leadsOn, NAVIGATE_TO_POST_COMPANY_SELECTOR, resolveErrorConfig } from './errorConfigs';
import { useDispatchError } from './useDispatchError';

/** How much was made of an error: tracked only, a dialog to close, or one that leads on. */
const reported = new WeakMap<object, 1 | 2 | 3>();

/** Screens that share a query find the same error in it, also those that open later. */
const isNews = (error: unknown, config: ErrorConfig | undefined) => {
  if (!isObject(error)) {
    return true;
  }
  const weight = config?.suppress ? 1 : leadsOn(config) ? 3 : 2;
  const isHeavier = weight > (reported.get(error) ?? 0);
  if (isHeavier) {
    reported.set(error, weight);
  }
  return isHeavier;
};

/**
 * Reports the error of a query or mutation, once, when it appears. Only for what the screen can't do
 * without: while a query still has an earlier answer, leave it out.
 */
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
    const isFactory = isErrorConfigFactory(config);
    if (!isFactory) {
      config?.onError?.(error);
    }
    const fullConfig = isFactory ? config : { ...NAVIGATE_TO_POST_COMPANY_SELECTOR, ...config };
    if (isNews(error, resolveErrorConfig(error, fullConfig))) {
      dispatchError(error, fullConfig);
    }
  }, [error, config, dispatchError]);
};
