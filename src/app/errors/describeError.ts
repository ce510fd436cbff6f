import type { AxiosError } from 'axios';
import { isHttpError } from '~/api/errors/httpErrors';
import { VyxApiError } from '~/api/errors/VyxApiError';
import { ApiError } from '~/base/errors/errors';
import { maskSecretsInText } from '~/base/errors/maskSecrets';

const toText = (body: unknown): string => {
  try {
    return JSON.stringify(body, null, 2);
  } catch {
    return String(body);
  }
};

export const extractHttpErrorData = ({ message, config, response }: AxiosError): string => {
  const body = response?.data;
  const hasBody = body !== undefined && body !== null && body !== '';
  return [
    message,
    `${config?.baseURL ?? ''}${config?.url ?? ''}`,
    ...(hasBody ? [toText(body)] : []),
  ].join('\n\n');
};

const describe = (error: unknown): string => {
  if (error instanceof VyxApiError && isHttpError(error.origin)) {
    return `${error.url} (${error.statusCode})\n\n${extractHttpErrorData(error.origin)}`;
  }
  if (error instanceof ApiError && isHttpError(error.originalError)) {
    return extractHttpErrorData(error.originalError);
  }
  return String(error);
};

/** What an error dialog shows under its details: for the bank's support, who may see no secrets. */
export const errorToString = (error: unknown): string => maskSecretsInText(describe(error));
