import { AxiosError, type AxiosResponseTransformer, type InternalAxiosRequestConfig } from 'axios';
import { withoutNulls } from '~/base/helpers/values';
import type { RequestConfiguration } from './RequestConfiguration';

const isPage = (body: unknown) => typeof body === 'string' && /^\s*</.test(body);

/**
 * What the bank has answered, or why it refuses, without its nulls. Where it has nothing to list, it may
 * write null, or nothing at all.
 */
export const readAnswer: AxiosResponseTransformer = function (
  this: InternalAxiosRequestConfig & Pick<RequestConfiguration, 'answers'>,
  body,
  _headers,
  status = 200,
) {
  const isRefusal = status >= 300;
  if (!isRefusal && this.answers !== 'page' && isPage(body)) {
    // Some server on the way has answered, and nobody knows whether the bank has got the request.
    throw new AxiosError('A page came in place of an answer', undefined, this);
  }
  return !isRefusal && this.answers === 'list' ? withoutNulls(body || []) : withoutNulls(body);
};
