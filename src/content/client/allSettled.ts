export const SettledResponseStatus = {
  FULFILLED: 'Fulfilled',
  REJECTED: 'Rejected',
} as const;
export type SettledResponseStatus =
  (typeof SettledResponseStatus)[keyof typeof SettledResponseStatus];

export type SettledResponse<Value> =
  | { status: typeof SettledResponseStatus.FULFILLED; value: Value }
  | { status: typeof SettledResponseStatus.REJECTED };

/** Never fails: the outcomes stand in the order of the promises, without the reasons of failures. */
export const allSettled = <Value>(
  promises: readonly Promise<Value>[],
): Promise<SettledResponse<Value>[]> =>
  Promise.all(
    promises.map((promise) =>
      promise.then(
        (value) => ({ status: SettledResponseStatus.FULFILLED, value }),
        () => ({ status: SettledResponseStatus.REJECTED }),
      ),
    ),
  );
