import type { DescriptionListItem } from '~/ui/components/description/detailsBuilder';

/** Lines up lists of rows: each gets all terms, in one order. */
export const createDescriptionListTableColumns = (
  lists: readonly (readonly DescriptionListItem[])[],
  placeholder = '-',
): readonly (readonly DescriptionListItem[])[] => {
  const terms = [...new Set(lists.flat().map(({ term }) => term))];
  return lists.map((rows) =>
    terms.map((term) => rows.find((row) => row.term === term) ?? { term, detail: placeholder }),
  );
};
