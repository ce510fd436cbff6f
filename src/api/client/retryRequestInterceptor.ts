import axios, { type AxiosInstance, type AxiosRequestConfig } from 'axios';
import { isHttpError } from '~/api/errors/httpErrors';
import { type ConsoleLogger, createLogger } from '~/base/createLogger';
import { sleep } from '~/base/helpers/sleep';

const maximumRetries = 3;
const firstDelay = 100;

type RetryingConfig = AxiosRequestConfig & { readonly retries?: number };

/** No status means that no response came. */
const isWorthRetrying = (status: number | undefined) =>
  status === undefined || status < 200 || status === 429 || (status >= 500 && status < 600);

/** Sends a failed request again, with the same headers and request id. */
export const retryRequestInterceptor = ({
  httpInstance,
  logger = createLogger('retryRequestInterceptor'),
  httpMethodsToRetry = ['GET'],
}: {
  readonly httpInstance: AxiosInstance;
  readonly logger?: ConsoleLogger;
  /** Of the bank's client only reads: a payment could be made twice. */
  readonly httpMethodsToRetry?: readonly string[];
}): void => {
  httpInstance.interceptors.response.use(undefined, async (error: unknown) => {
    if (!isHttpError(error) || !error.config || axios.isCancel(error)) {
      throw error;
    }
    const config: RetryingConfig = error.config;
    const { retries = 0, method = 'get' } = config;
    if (
      retries >= maximumRetries ||
      !httpMethodsToRetry.includes(method.toUpperCase()) ||
      !isWorthRetrying(error.response?.status)
    ) {
      throw error;
    }
    logger.log('onRetryAttempt', { message: error.message, code: error.code });
    await sleep(firstDelay * 2 ** retries);
    // A record of its own: callers that shared the failed request share its configuration too.
    const nextAttempt: RetryingConfig = { ...config, retries: retries + 1 };
    return httpInstance.request(nextAttempt);
  });
};
