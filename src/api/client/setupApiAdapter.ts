import axios, {
  type AxiosAdapter,
  AxiosHeaders,
  type AxiosInstance,
  type AxiosResponse,
  type InternalAxiosRequestConfig,
  type RawAxiosHeaders,
} from 'axios';
import { createRequestKey } from './createRequestKey';
import type { CacheOptions } from './RequestConfiguration';
import {
  callsInFlight,
  getCacheGeneration,
  getDefaultCacheAdapter,
  type ResponseStore,
} from './ResponseStore';

type CachingConfig = InternalAxiosRequestConfig & CacheOptions;

type ApiAdapterOptions = {
  readonly getCacheAdapter?: () => ResponseStore;
  readonly disableCache?: boolean;
  readonly disableDebounce?: boolean;
};

/**
 * Parses a body here, once for everybody who shares the response: the HTTP client would parse it
 * again for each of them and turn a text like "0123" into a number.
 */
const parseOnce = (config: CachingConfig, response: AxiosResponse): AxiosResponse => {
  const headers = AxiosHeaders.from(response.headers as RawAxiosHeaders);
  for (const transform of [config.transformResponse ?? []].flat()) {
    response.data = transform.call(config, response.data, headers, response.status);
  }
  return response;
};

const answer = async (config: CachingConfig, outcome: AxiosResponse | Promise<AxiosResponse>) => {
  const response = await outcome;
  config.transformResponse = undefined;
  return response;
};

const findCallToJoin = (key: string, config: CachingConfig) => {
  const call = callsInFlight.get(key);
  // A path can have several verbs: a deletion must not be answered by a read.
  if (!config.debounce || call?.verb !== config.method) {
    return undefined;
  }
  const isRead = config.method === 'get' || config.cache;
  return isRead && call?.generation !== getCacheGeneration() ? undefined : call;
};

const storeResponse = (
  store: ResponseStore,
  key: string,
  { cacheTimeout }: CachingConfig,
  startTime: number,
  response: AxiosResponse,
) => {
  try {
    store.set(key, {
      response,
      validThrough: cacheTimeout ? startTime + cacheTimeout : undefined,
    });
  } catch (error) {
    // biome-ignore lint/suspicious/noConsole: the logger writes nothing, and this must be noticed
    console.warn('Unable to cache request:', error instanceof Error ? error.message : 'unknown');
  }
};

/** Puts the response cache before the instance's transport. */
export const setupApiAdapter = (
  httpInstance: AxiosInstance,
  {
    getCacheAdapter = getDefaultCacheAdapter,
    disableCache = false,
    disableDebounce = false,
  }: ApiAdapterOptions = {},
): void => {
  if (!httpInstance.defaults.adapter) {
    throw new Error('The response cache needs an HTTP instance with a transport');
  }
  const transport: AxiosAdapter = axios.getAdapter(httpInstance.defaults.adapter);
  const store = getCacheAdapter();

  httpInstance.defaults.adapter = async (config: CachingConfig) => {
    let key: string;
    try {
      key = createRequestKey(config);
    } catch {
      return transport(config);
    }

    const startTime = Date.now();
    const stored = store.get(key);
    const isValid = stored && startTime <= (stored.validThrough ?? startTime);
    if (!disableCache && config.cache && isValid) {
      return answer(config, stored.response);
    }
    const callToJoin = disableDebounce ? undefined : findCallToJoin(key, config);
    if (callToJoin) {
      return answer(config, callToJoin.outcome);
    }

    const generation = config.cacheGeneration ?? getCacheGeneration();
    const outcome = transport(config).then((response) => parseOnce(config, response));
    callsInFlight.set(key, { verb: config.method, generation, outcome });
    try {
      const response = await answer(config, outcome);
      const isWanted = (!disableCache && config.cache) || stored !== undefined;
      if (isWanted && generation === getCacheGeneration()) {
        storeResponse(store, key, config, startTime, response);
      }
      return response;
    } finally {
      const newest = callsInFlight.get(key);
      // Another verb, or the next customer, may have taken the place.
      if (newest?.verb === config.method && newest?.generation === generation) {
        callsInFlight.delete(key);
      }
      if (config.bustCache) {
        store.clearAfterWrite();
      }
    }
  };
};
