import type { AxiosInstance } from 'axios';
import MockAdapter from 'axios-mock-adapter';

/** Milliseconds that the bank's servers take to answer in the demo. */
export const BACK_END_DELAY = 200;

/**
 * Takes the place of the instance's transport: none of its requests reaches the network any more.
 * A second adapter replaces the first one with all its replies.
 */
export const createMockAdapter = (instance: AxiosInstance, delayResponse = 0): MockAdapter => {
  const adapter = new MockAdapter(instance, { delayResponse });
  // The adapter would remember every request, with tokens and bodies, for as long as the demo runs.
  adapter.history.push = () => 0;
  return adapter;
};
