import type { RequestConfiguration } from '~/api/client/RequestConfiguration';
import { VYXHeaderName } from '~/api/client/VYXHeaderName';
import { BaseError } from '~/base/errors/errors';
import { isHttpError } from './httpErrors';

const notAvailable = 'n/a';

/** A failed back-end call. */
export class VyxApiError extends BaseError {
  override readonly name = 'VyxApiError';
  readonly url: string;
  readonly statusCode: number;
  readonly logId: string;

  constructor(
    message: string,
    /** A `VyxApiErrorCode`, a `GlobalErrorCode` or any other code that the back end sent. */
    override readonly code: string,
    readonly origin: unknown,
  ) {
    super(message, code);
    const httpError = isHttpError(origin) ? origin : undefined;
    const logId = httpError?.response?.headers?.[VYXHeaderName.VYX_LOG_ID];
    const config: RequestConfiguration | undefined = httpError?.config;
    this.url = config?.urlTemplate || config?.url || notAvailable;
    this.statusCode = httpError?.response?.status ?? 0;
    this.logId = typeof logId === 'string' && logId ? logId : notAvailable;
  }

  override toString(): string {
    return [
      super.toString(),
      `Http Status: ${this.statusCode}`,
      `Url: ${this.url}`,
      `LogId: ${this.logId}`,
    ].join('\n');
  }
}
