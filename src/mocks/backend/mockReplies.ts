import type { MockRequest, ReplyToRequest } from './MockRequest';

/** What a stub can throw, to make its route answer an error. */
export type ErrorDescription = {
  readonly errorCode?: string;
  readonly title?: string;
  readonly statusCode?: number;
  /** Replaces the title as the reply's body. */
  readonly body?: unknown;
};

const unknownError = { errorCode: '', title: 'Unknown error', statusCode: 400, body: undefined };

const LOG_ID = '7d0f5c1e-3b64-4c6f-9a52-0e8d1b7a4f36';

const wait = (delay: number) => new Promise((resolve) => setTimeout(resolve, delay));

export const replyWith =
  (body: unknown, delay = 0): ReplyToRequest =>
  async () => {
    await wait(delay);
    return [200, body];
  };

/** An ordinary error has none of the described fields, so its message never reaches the reply. */
export const replyWithError = (error: ErrorDescription, delay = 0): ReplyToRequest => {
  const { errorCode, title, statusCode, body } = { ...unknownError, ...error };
  return async () => {
    await wait(delay);
    return [statusCode, body ?? { title: `${errorCode} ${title}`.trim() }, { 'vyx-logid': LOG_ID }];
  };
};

/** Builds each reply from the request's body, or from its query when it has none. */
export const replyFromRequest =
  <Input>(build: (input: Input, request: MockRequest) => unknown, delay = 0): ReplyToRequest =>
  async (request) => {
    const input: Input =
      typeof request.data === 'string' ? JSON.parse(request.data) : request.params;
    try {
      return await replyWith(build(input, request), delay)(request);
    } catch (error) {
      return replyWithError(error as ErrorDescription, delay)(request);
    }
  };
