import axios, { type AxiosError, type AxiosResponse } from 'axios';
import { GlobalErrorCode } from './GlobalErrorCode';
import { UnknownError } from './UnknownError';

export const isHttpError = (value: unknown): value is AxiosError => axios.isAxiosError(value);
export const isHttpClientError = isHttpError;

export const isHttpResponse = (value: unknown): value is AxiosResponse =>
  typeof value === 'object' && value !== null && Object.hasOwn(value, 'config');
export const isHttpClientResponse = isHttpResponse;

export const isTimeoutError = (error: { readonly code?: unknown }) => error.code === 'ECONNABORTED';

const getGlobalCode = (error: AxiosError): GlobalErrorCode => {
  if (error.code === GlobalErrorCode.OFFLINE) {
    return GlobalErrorCode.OFFLINE;
  }
  return !error.response && isTimeoutError(error)
    ? GlobalErrorCode.TIMEOUT
    : GlobalErrorCode.UNKNOWN;
};

export const createHttpErrorParser =
  (parseCode: (error: AxiosError) => string | undefined) =>
  (error: AxiosError): string =>
    parseCode(error) ?? getGlobalCode(error);

/** Maps a failed call to an error of our own; any other failure is raised as `UnknownError`. */
export const createHttpErrorMapper =
  <T>(mapError: (error: AxiosError) => T) =>
  (failure: unknown): T => {
    if (!isHttpError(failure)) {
      const message = failure instanceof Error ? failure.message : String(failure);
      throw new UnknownError(message, failure);
    }
    return mapError(failure);
  };

export const fail = (message: string): never => {
  throw new Error(message);
};
