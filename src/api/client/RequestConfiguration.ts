import type { AxiosRequestConfig } from 'axios';

export type CacheOptions = {
  /** The call may be answered from the response cache, and its response is stored there. */
  cache?: boolean;
  /** Lifetime of the stored response in milliseconds; without it, it lasts until a clearing. */
  cacheTimeout?: number;
  /** A call identical to one in flight joins that one. */
  debounce?: boolean;
  /** The whole response cache is cleared when the call ends, also when it fails. */
  bustCache?: boolean;
  /** When the call began, counted in clearings of the response cache; set by the client. */
  cacheGeneration?: number;
};

export type RequestConfiguration = Omit<AxiosRequestConfig, 'headers'> &
  CacheOptions & {
    /** Merged over the client's own headers; an absent value removes the header. */
    headers?: Readonly<Record<string, string | undefined>>;
    /** Sends the body as the only member, of this name, of another record. */
    bodyName?: string;
    /** The address with the names of its values, for reports: those may be a customer's numbers. */
    urlTemplate?: string;
    /** What comes back, if it is no record. */
    answers?: 'list' | 'page';
    /** Sends no access token, and leaves a 401 to the caller. */
    skipAuth?: boolean;
  };
