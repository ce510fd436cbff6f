type Timer = ReturnType<typeof setTimeout>;

export type Debounced<Arguments extends unknown[]> = {
  (...args: Arguments): Timer | undefined;
  /** Drops a call that waits. */
  cancel(): void;
  /** Drops it, and every later call. */
  cancelForever(): void;
};

/** Waits until the calls pause, then makes the last of them. */
export const debounce = <Arguments extends unknown[]>(
  callback: (...args: Arguments) => void,
  wait: number,
): Debounced<Arguments> => {
  let timer: Timer | undefined;
  let isOver = false;

  const cancel = () => {
    clearTimeout(timer);
    timer = undefined;
  };

  const debounced = (...args: Arguments) => {
    if (isOver) {
      return undefined;
    }
    cancel();
    timer = setTimeout(() => {
      timer = undefined;
      callback(...args);
    }, wait);
    return timer;
  };

  const cancelForever = () => {
    cancel();
    isOver = true;
  };

  return Object.assign(debounced, { cancel, cancelForever });
};
