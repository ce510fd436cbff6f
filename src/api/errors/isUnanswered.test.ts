import { AxiosError, AxiosHeaders } from 'axios';
import { isUnanswered } from './isUnanswered';
import { vyxApiErrorMapper } from './vyxApiErrorMapper';

const createError = (status?: number, data?: unknown, code?: string) => {
  const config = { headers: new AxiosHeaders() };
  const response = status && { config, status, statusText: '', data, headers: {} };
  return vyxApiErrorMapper(new AxiosError('Failed', code, config, {}, response || undefined));
};

it.each([
  ['ran out of time', createError(undefined, undefined, 'ECONNABORTED'), true],
  ['lost its connection', createError(undefined, undefined, 'ERR_NETWORK'), true],
  ['was given up by a server on the way', createError(504, '<html>'), true],
  ['was refused with a code', createError(500, { code: 'EB0' }), false],
  ['was refused without a code', createError(400), false],
  ['came while the bank is closed', createError(503, { code: 'EB9' }), false],
  ['met a closed door on the way', createError(503, '<html>'), true],
  ['came without a session', createError(401), false],
  ['was never sent', new Error('No account'), false],
])('whether the bank may have carried out a request that %s', (_, error, isPossible) => {
  expect(isUnanswered(error)).toBe(isPossible);
});
