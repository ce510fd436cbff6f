import type { VyxApi } from '~/api/client/VyxApi';

type FakeCall = {
  readonly operation: string;
  readonly args: readonly unknown[];
  readonly succeed: (answer?: unknown) => void;
  readonly fail: (error: unknown) => void;
};

/** A back end that answers each call when, and as, the test says. */
export const createFakeVyxApi = () => {
  const calls: FakeCall[] = [];
  const vyxApi = new Proxy({} as VyxApi, {
    get:
      (_target, operation) =>
      (...args: unknown[]) =>
        new Promise((succeed, fail) => {
          calls.push({ operation: String(operation), args, succeed, fail });
        }),
  });
  const nextCall = () => {
    const call = calls.shift();
    if (!call) {
      throw new Error('The back end was not called');
    }
    return call;
  };
  return { vyxApi, calls, nextCall };
};

/** Lets everything run that waits for nothing but answers already given. */
export const settle = () => new Promise<void>((resolve) => setTimeout(resolve, 0));
