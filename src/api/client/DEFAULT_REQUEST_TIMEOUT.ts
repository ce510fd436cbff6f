/** Milliseconds for each attempt of a request. */
export const DEFAULT_REQUEST_TIMEOUT = 60_000;
