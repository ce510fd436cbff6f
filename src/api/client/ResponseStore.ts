import type { AxiosResponse } from 'axios';

export type StoredResponse = {
  readonly response: AxiosResponse;
  /** The last millisecond in which the response is served; without it, it lasts until a clearing. */
  readonly validThrough?: number;
};

type CallInFlight = {
  readonly verb: string | undefined;
  readonly generation: number;
  readonly outcome: Promise<AxiosResponse>;
};

let generation = 0;

/** Counts the clearings: a response that was asked for before the last one must not be stored. */
export const getCacheGeneration = (): number => generation;

/** By request key, for all instances of the app. */
export const callsInFlight = new Map<string, CallInFlight>();

export class ResponseStore {
  readonly #responses = new Map<string, StoredResponse>();

  constructor() {
    this.clear();
  }

  get(key: string): StoredResponse | undefined {
    return this.#responses.get(key);
  }

  set(key: string, entry: StoredResponse): void {
    this.#responses.set(key, entry);
  }

  /** For a change of customer: nobody joins a call of the former one either. */
  clear(): void {
    callsInFlight.clear();
    this.clearAfterWrite();
  }

  /** Calls in flight can still be joined, so that an order sent twice stays one order. */
  clearAfterWrite(): void {
    generation += 1;
    this.#responses.clear();
  }
}

export const getDefaultCacheAdapter = (): ResponseStore => new ResponseStore();
