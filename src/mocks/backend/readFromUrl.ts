import { getVariableFromEndpoint } from '~/api/client/urls';
import type { MockRequest } from './MockRequest';
import { type EndpointKey, tarnTestEndpoints } from './tarnTestEndpoints';

/** The value that stands in the request's path at the place of a placeholder ("[ID]"). */
export const readFromUrl = (
  request: MockRequest | undefined,
  key: EndpointKey,
  placeholder: `[${string}]`,
): string => {
  if (!request?.url) {
    throw new Error('Expected request URL');
  }
  return getVariableFromEndpoint(tarnTestEndpoints[key], placeholder, request.url);
};
