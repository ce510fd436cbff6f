/** The demo's customer has few of everything: here it repeats. */
export const repeat = (items, change, length = 1000) =>
  Array.from({ length }, (_, index) => ({
    ...items[index % items.length],
    ...change(index),
  }));
