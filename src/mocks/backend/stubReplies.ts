import type { MockReply, MockRequest } from './MockRequest';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';

// Routes name their stubs inside functions: a stub's file is then loaded when it first answers.

/** Builds a reply from the request's input, and the request itself. */
type Stub = (input: never, request: MockRequest) => unknown;

/** The same record for every request. */
export const fixed =
  (makeBody: () => unknown): MakeReply =>
  (delay) => {
    let body: { readonly made: unknown } | undefined;
    return replyFromRequest(() => {
      body ??= { made: makeBody() };
      return body.made;
    }, delay);
  };

/** A new record for each request. */
export const each =
  (getStub: () => Stub): MakeReply =>
  (delay) =>
    replyFromRequest<never>((input, request) => getStub()(input, request), delay);

/** The stub gives the whole reply, with its status. */
export const handler =
  (getStub: () => (request: MockRequest) => MockReply | Promise<MockReply>): MakeReply =>
  () =>
  (request) =>
    getStub()(request);

export const status =
  (code: number): MakeReply =>
  () =>
    code;
