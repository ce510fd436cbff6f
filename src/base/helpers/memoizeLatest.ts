/** Remembers one result: equal arguments give back the same object, so that readers do not redraw. */
export const memoizeLatest = <Arguments extends unknown[], Result>(
  compute: (...args: Arguments) => Result,
): ((...args: Arguments) => Result) => {
  let latest: { args: Arguments; result: Result } | undefined;
  return (...args) => {
    if (
      latest?.args.length !== args.length ||
      !args.every((argument, index) => Object.is(argument, latest?.args[index]))
    ) {
      latest = { args, result: compute(...args) };
    }
    return latest.result;
  };
};
