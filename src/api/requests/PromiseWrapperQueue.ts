type PromiseWrapper = {
  readonly resolve?: (result: never) => void;
  readonly reject?: (error: unknown) => void;
};

/** The senders that wait for the outcome of the newest request of one type, in order of arrival. */
export class PromiseWrapperQueue {
  queue: PromiseWrapper[] = [];

  add(wrapper: PromiseWrapper): void {
    this.queue.push(wrapper);
  }

  reset(): void {
    this.queue = [];
  }

  // Workers receive these two as plain functions.

  readonly resolve = (result: unknown): void => {
    const waiting = this.queue;
    this.reset();
    for (const { resolve } of waiting) {
      // All senders of one type of request expect the same type of result.
      resolve?.(result as never);
    }
  };

  readonly reject = (error: unknown): void => {
    const waiting = this.queue;
    this.reset();
    for (const { reject } of waiting) {
      reject?.(error);
    }
  };
}
