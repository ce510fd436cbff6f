import type { AxiosError, AxiosInstance, AxiosRequestConfig } from 'axios';
import { isHttpError } from '~/api/errors/httpErrors';
import { type ConsoleLogger, createLogger } from '~/base/createLogger';
import { maskQuery, maskText, maskValues } from './maskValues';

const describeRequest = ({ method = 'get', baseURL = '', url = '' }: AxiosRequestConfig) =>
  `${method.toUpperCase()} ${baseURL}${maskQuery(url)}`;

/** An error of the HTTP client holds its whole request: only these members are free of secrets. */
const describeError = (error: unknown) =>
  isHttpError(error)
    ? { message: error.message, code: error.code, status: error.response?.status }
    : { name: error instanceof Error ? error.name : typeof error };

const readRawResponse = (error: AxiosError): unknown => {
  const request: unknown = error.request;
  return typeof request === 'object' && request !== null && 'responseText' in request
    ? request.responseText
    : undefined;
};

/** Masking goes through the whole of an answer, so it waits until somebody reads the log. */
const maskLater = (value: unknown) => ({ toJSON: () => maskValues(value) });

/** Logs every exchange of the instance, without a single value that was sent or received. */
export const setupLogInterceptor = (
  httpInstance: AxiosInstance,
  loggerOrName: ConsoleLogger | string = 'Network',
): void => {
  const logger = typeof loggerOrName === 'string' ? createLogger(loggerOrName) : loggerOrName;

  httpInstance.interceptors.request.use(
    (config) => {
      const content = maskLater(config.data ?? config.params);
      logger.log(describeRequest(config), content, maskLater({ ...config.headers }));
      return config;
    },
    (error) => {
      logger.error('Request error', describeError(error));
      return Promise.reject(error);
    },
  );

  httpInstance.interceptors.response.use(
    (response) => {
      const { status, data, config } = response;
      logger.log(`Response (${maskQuery(config.url || 'n/a')})`, status, maskLater(data));
      return response;
    },
    (error) => {
      logger.error('Response error', describeError(error));
      if (isHttpError(error)) {
        try {
          const rawResponse = readRawResponse(error);
          logger.error(typeof rawResponse === 'string' ? maskText(rawResponse) : 'No response');
        } catch (reason) {
          logger.warn('Unable to log reponse', describeError(reason));
        }
      }
      return Promise.reject(error);
    },
  );
};
