import type MockAdapter from 'axios-mock-adapter';
import { templatePathToRegex } from '~/api/client/urls';
import { resetDemo } from '~/mocks/customer/keep';
import type { ReplyToRequest } from './MockRequest';
import { mockRoutes } from './mockRoutes';
import { type EndpointKey, tarnTestEndpoints } from './tarnTestEndpoints';

const registrations = {
  GET: 'onGet',
  POST: 'onPost',
  PUT: 'onPut',
  PATCH: 'onPatch',
  DELETE: 'onDelete',
} as const;

const toMatcher = (target: EndpointKey | RegExp) => {
  if (target instanceof RegExp) {
    return target;
  }
  const path = tarnTestEndpoints[target];
  return path.includes('[') ? templatePathToRegex(path) : path;
};

const replyNotFound: ReplyToRequest = ({ url = '' }) => {
  // biome-ignore lint/suspicious/noConsole: the logger writes nothing, and a developer needs this
  console.debug(`Could not find mock for: ${url}`);
  return [404, { error: `Unable to find mock for ${url}` }, { 'vyx-logid': url }];
};

/**
 * Lets the adapter answer as the bank's back end. It answers every request, so a reply that is
 * registered afterwards counts only where it replaces one with the same method and address. What a
 * visitor has changed before is forgotten.
 */
const mockVyxApi = (adapter: MockAdapter): void => {
  resetDemo();
  for (const [method, target, makeReply, options] of mockRoutes) {
    const route = adapter[registrations[method]](toMatcher(target));
    const register = options?.isOnce ? route.replyOnce : route.reply;
    register(makeReply(options?.delay));
  }
  adapter.onAny().reply(replyNotFound);
};

export default mockVyxApi;
