/**
 * A list of a thousand records grows by twenty at a time: each record is written once, and the row of
 * an unchanged record stays the same, so that it isn't drawn again.
 */
export const formatOnce = <Source extends object, Item>(
  format: (source: Source) => Item,
): ((source: Source) => Item) => {
  const items = new WeakMap<Source, Item>();
  return (source) => {
    const item = items.get(source) ?? format(source);
    items.set(source, item);
    return item;
  };
};
