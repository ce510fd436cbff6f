import type { AxiosError } from 'axios';
import { createHttpErrorMapper, createHttpErrorParser } from './httpErrors';
import { VyxApiError } from './VyxApiError';
import { VyxApiErrorCode, vyxApiErrorMessages } from './VyxApiErrorCode';

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/** Only the bank names what has gone wrong. */
export const parseBodyCode = (body: unknown): string | undefined => {
  if (!isRecord(body) || typeof body.code !== 'string' || !body.code) {
    return undefined;
  }
  const subCode = isRecord(body.extensions) ? body.extensions.subCode : undefined;
  return subCode ? `${body.code}:${subCode}` : body.code;
};

const parseCode = createHttpErrorParser((error: AxiosError) => {
  if (error.response?.status === 401) {
    return VyxApiErrorCode.UNAUTHORIZED_HTTP401;
  }
  if (error.response?.status === 503) {
    return VyxApiErrorCode.SERVICE_UNAVAILABLE_HTTP503;
  }
  if (error.config?.url?.includes('api/tink')) {
    return VyxApiErrorCode.TINK;
  }
  return parseBodyCode(error.response?.data);
});

export const vyxApiErrorMapper = createHttpErrorMapper((error) => {
  const code = parseCode(error);
  return new VyxApiError(vyxApiErrorMessages[code] ?? error.message, code, error);
});
