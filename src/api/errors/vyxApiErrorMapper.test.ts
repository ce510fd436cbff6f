import { AxiosError, AxiosHeaders, type InternalAxiosRequestConfig } from 'axios';
import { UnknownError } from './UnknownError';
import { vyxApiErrorMapper } from './vyxApiErrorMapper';

type Failure = { url?: string; status?: number; body?: unknown; code?: string; logId?: string };

const createHttpError = ({ url = '/api/accounts', status, body, code, logId }: Failure) => {
  const config: InternalAxiosRequestConfig = { url, headers: new AxiosHeaders() };
  const response = status && {
    config,
    status,
    statusText: '',
    data: body,
    headers: logId ? { 'vyx-logid': logId } : {},
  };
  return new AxiosError('Request failed', code, config, {}, response || undefined);
};

describe('a failed back-end call', () => {
  it.each<[string, Failure, string, string]>([
    [
      'names the real cause of a wrapped code',
      { status: 400, body: { code: 'EB00999', extensions: { subCode: 'KSOP651E' } } },
      'EB00999:KSOP651E',
      'Duplicate payment detected',
    ],
    [
      'takes an empty sub-code for none',
      { status: 400, body: { code: 'EB0', extensions: { subCode: '' } } },
      'EB0',
      'Giro Payment. Creditor Card SE. Ocr Number or message is missing.',
    ],
    [
      'keeps a code that the app does not know',
      { status: 500, body: { code: 'EB77' } },
      'EB77',
      'Request failed',
    ],
    ['survives a malformed body', { status: 500, body: { code: 7 } }, 'UNKNOWN', 'Request failed'],
    [
      'puts 401 before all else',
      { url: '/api/tink/v1', status: 401, body: { code: 'EB0' } },
      'HTTP401',
      'Unauthorized',
    ],
    [
      'puts a failing aggregator before the body',
      { url: '/api/tink/v1', status: 400, body: { code: 'EB0' } },
      'TINK',
      'A Tink related error occured',
    ],
    ['knows a time-out', { code: 'ECONNABORTED' }, 'TIMEOUT', 'Request failed'],
    ['knows no other network failure', { code: 'ERR_NETWORK' }, 'UNKNOWN', 'Request failed'],
  ])('%s', (_, failure, code, message) => {
    expect(vyxApiErrorMapper(createHttpError(failure))).toMatchObject({
      code,
      message,
      statusCode: failure.status ?? 0,
      url: failure.url ?? '/api/accounts',
    });
  });

  it('tells support where to look', () => {
    expect(String(vyxApiErrorMapper(createHttpError({ status: 503 })))).toBe(
      'VyxApiError (HTTP503): Service unavailable\nHttp Status: 503\nUrl: /api/accounts\nLogId: n/a',
    );
    expect(vyxApiErrorMapper(createHttpError({ status: 500, logId: 'log-1' })).logId).toBe('log-1');
  });

  it('leaves other failures their own message', () => {
    const origin = new TypeError('not a function');
    expect(() => vyxApiErrorMapper(origin)).toThrow(new UnknownError('not a function', origin));
  });
});
