import { AxiosError, AxiosHeaders } from 'axios';
import { isRefusal } from './isRefusal';
import { isUnanswered } from './isUnanswered';
import { vyxApiErrorMapper } from './vyxApiErrorMapper';

const createError = (status?: number, data?: unknown, code?: string) => {
  const config = { headers: new AxiosHeaders() };
  const response = status && { config, status, statusText: '', data, headers: {} };
  return vyxApiErrorMapper(new AxiosError('Failed', code, config, {}, response || undefined));
};

it.each([
  ['ran out of time', createError(undefined, undefined, 'ECONNABORTED'), true, false],
  ['lost its connection', createError(undefined, undefined, 'ERR_NETWORK'), true, false],
  ['was given up by a server on the way', createError(504, '<html>'), true, false],
  ['was refused with a code', createError(500, { code: 'EB0' }), false, true],
  ['was refused without a code', createError(400), false, true],
  ['came while the bank is closed', createError(503, { code: 'EB9' }), false, false],
  ['met a closed door on the way', createError(503, '<html>'), true, false],
  ['came without a session', createError(401), false, false],
  ['came too often', createError(429), false, false],
  ['was never sent', new Error('No account'), false, false],
])('of a request that %s: may it be done, or is it wrong?', (_, error, isPossible, isWrong) => {
  expect([isUnanswered(error), isRefusal(error)]).toEqual([isPossible, isWrong]);
});
