import type { MockReply, MockRequest, ReplyToRequest } from './MockRequest';
import { replyFromRequest } from './mockReplies';
import { stubTable } from './stubTable';

/** Makes a route's reply, or its bare status, anew for each adapter. */
export type MakeReply = (delay?: number) => ReplyToRequest | number;

const findStub = (name: string): unknown => {
  const load = stubTable[name];
  if (!load) {
    throw { statusCode: 404, title: `Unable to find stub ${name}` };
  }
  return load()[name];
};

export const callStub = <Reply>(name: string, ...stubArguments: readonly unknown[]): Reply =>
  (findStub(name) as (...values: readonly unknown[]) => Reply)(...stubArguments);

/** The same record for every request: a constant, or what the stub gives the first time. */
export const fixed =
  (name: string): MakeReply =>
  (delay) => {
    let isMade = false;
    let body: unknown;
    return replyFromRequest(() => {
      if (!isMade) {
        const found = findStub(name);
        body = typeof found === 'function' ? found() : found;
        isMade = true;
      }
      return body;
    }, delay);
  };

type ToArguments = (input: never, request: MockRequest) => readonly unknown[];

export const withoutArguments: ToArguments = () => [];

/** Calls the stub for each request, with the request's input and the request itself. */
export const each =
  (name: string, toArguments: ToArguments = (input, request) => [input, request]): MakeReply =>
  (delay) =>
    replyFromRequest<never>(
      (input, request) => callStub(name, ...toArguments(input, request)),
      delay,
    );

/** The stub gives the whole reply, with its status. */
export const handler =
  (name: string): MakeReply =>
  () =>
  (request) =>
    callStub<MockReply | Promise<MockReply>>(name, request);

export const status =
  (code: number): MakeReply =>
  () =>
    code;
