import { useState } from 'react';

const nothing: ReadonlySet<string> = new Set();

/** Which entries of a list the customer has chosen. What is no longer listed doesn't count. */
export const useSelection = <Item>(items: readonly Item[], getKey: (item: Item) => string) => {
  const [keys, setKeys] = useState(nothing);
  return {
    selected: items.filter((item) => keys.has(getKey(item))),
    isSelected: (item: Item) => keys.has(getKey(item)),
    toggle: (key: string) =>
      setKeys((previous) => {
        const next = new Set(previous);
        return next.delete(key) ? next : next.add(key);
      }),
    select: (chosen: readonly Item[]) => setKeys(new Set(chosen.map(getKey))),
    clear: () => setKeys(nothing),
  };
};
