/** Items whose key the order does not name come first. */
export const sortBySelfServiceAgreement = <Item>(
  order: readonly string[],
  items: readonly Item[],
  getKey: (item: Item) => string,
): Item[] =>
  [...items].sort((first, second) => order.indexOf(getKey(first)) - order.indexOf(getKey(second)));

export type Section<Item> = { title: string; data: Item[] };

/** Groups items by key. Keys that are whole numbers come first, by size; others as they occur. */
export const convertToSectionList = <Item>(
  getKey: (item: Item) => string | number,
  items: readonly Item[],
  getTitle: (key: string) => string = String,
): Section<Item>[] => {
  const groups: Record<string, Item[]> = Object.create(null);
  for (const item of items) {
    const key = getKey(item);
    groups[key] = [...(groups[key] ?? []), item];
  }
  return Object.entries(groups).map(([key, data]) => ({ title: getTitle(key), data }));
};
