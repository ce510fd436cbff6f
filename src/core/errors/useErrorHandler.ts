import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';
import { isLaterFailure } from '~/api/provider/queryClient';
import { isObject } from '~/base/helpers/values';
import {
  type ErrorConfig,
  type ErrorConfigFactory,
  isErrorConfigFactory,
} from './ErrorHandlerActions';
import {
  getWeight,
  leadsOn,
  NAVIGATE_TO_POST_COMPANY_SELECTOR,
  resolveErrorConfig,
  SUPPRESS_ERROR_CONFIG,
} from './errorConfigs';
import { useDispatchError } from './useDispatchError';

const reported = new WeakMap<object, number>();

/** Screens that share a query find the same error in it, also those that open later. */
const isNews = (error: unknown, config: ErrorConfig | undefined) => {
  if (!isObject(error)) {
    return true;
  }
  const weight = getWeight(config);
  const isHeavier = weight > (reported.get(error) ?? 0);
  if (isHeavier) {
    reported.set(error, weight);
  }
  return isHeavier;
};

/** What leads on would take away what the customer sees, or has begun, for the sake of a read that can wait. */
const getConfig = (error: unknown, config?: ErrorConfig | ErrorConfigFactory) => {
  const fullConfig = isErrorConfigFactory(config)
    ? config
    : { ...NAVIGATE_TO_POST_COMPANY_SELECTOR, ...config };
  return isLaterFailure(error) && leadsOn(resolveErrorConfig(error, fullConfig))
    ? SUPPRESS_ERROR_CONFIG
    : fullConfig;
};

/**
 * Reports the error of a query, once, when it appears. While the query still has its earlier answer, an
 * error that would lead on is tracked only. While another scene lies over this one, it waits.
 *
 * Who changes something at the bank awaits that, and reports a failure with `useDispatchError`: a
 * mutation's `error` is that of the last change only, and reaches nobody who has left the scene.
 */
export const useErrorHandler = (error: unknown, config?: ErrorConfig | ErrorConfigFactory) => {
  const dispatchError = useDispatchError();
  const navigation = useContext(NavigationContext);
  const previousError = useRef<unknown>(undefined);
  const stopWaiting = useRef<() => void>(undefined);

  useEffect(() => {
    if (error === previousError.current) {
      return;
    }
    previousError.current = error;
    stopWaiting.current?.();
    if (!error) {
      return;
    }
    const fullConfig = getConfig(error, config);
    const report = () => {
      if (!isErrorConfigFactory(fullConfig)) {
        fullConfig.onError?.(error);
      }
      if (isNews(error, resolveErrorConfig(error, fullConfig))) {
        dispatchError(error, fullConfig);
      }
    };
    if (!navigation || navigation.isFocused() || !leadsOn(resolveErrorConfig(error, fullConfig))) {
      report();
      return;
    }
    // OK would take away what lies over the scene, such as a payment begun while the bank was slow.
    stopWaiting.current = navigation.addListener('focus', () => {
      stopWaiting.current?.();
      report();
    });
  }, [error, config, dispatchError, navigation]);

  useEffect(() => () => stopWaiting.current?.(), []);
};
