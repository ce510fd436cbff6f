import type { DescriptionEntry } from '~/ui/components/description/DescriptionEntry';

type Entries = DescriptionEntry | readonly DescriptionEntry[] | undefined;

/** A key without a row adds nothing, one that is named twice adds its row twice. */
export const rowsInOrder = (
  rows: Readonly<Record<string, Entries>>,
  order: readonly string[] = Object.keys(rows),
): readonly DescriptionEntry[] =>
  order.flatMap((key) => (Object.hasOwn(rows, key) && rows[key]) || []);
