import type { ReplyToRequest } from './MockRequest';
import type { EndpointKey } from './tarnTestEndpoints';

/** Makes a route's reply, or its bare status, anew for each adapter. */
export type MakeReply = (delay?: number) => ReplyToRequest | number;

export type MockRoute = readonly [
  method: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE',
  target: EndpointKey | RegExp,
  makeReply: MakeReply,
  options?: {
    /** Answers one request; the next one goes to the route after it. */
    readonly isOnce?: true;
    /** Milliseconds, beyond those of every answer. */
    readonly delay?: number;
  },
];
