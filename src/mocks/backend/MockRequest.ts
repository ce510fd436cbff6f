import type { AxiosRequestConfig } from 'axios';

/** A request as it reaches the mock back end; a body is JSON text. */
export type MockRequest = AxiosRequestConfig<unknown>;

/** Status, body and headers. */
export type MockReply = [status: number, body?: unknown, headers?: Record<string, string>];

export type ReplyToRequest = (request: MockRequest) => MockReply | Promise<MockReply>;
