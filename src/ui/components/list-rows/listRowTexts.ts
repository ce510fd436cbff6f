type Text = string | undefined;

export type ListRowValue = Text | readonly Text[];

/** A list without entries is a value too: it shows nothing, not even the placeholder. */
export const hasValue = (value: ListRowValue) =>
  typeof value === 'object' && value !== null ? value.every(Boolean) : Boolean(value);

export const getValueLines = (value: ListRowValue, error?: string): string[] => {
  const lines = typeof value === 'object' && value !== null ? value : [value];
  return (error ? [error] : lines).filter((line): line is string => Boolean(line));
};

/** The lines that a record shows; an error stands in for all of them. */
export const getRecordLines = (
  textGroup: readonly Text[],
  numberOfLines: number,
  error?: string,
) => {
  const lines = getValueLines(textGroup);
  return {
    shownLines: error ? [error] : lines.slice(0, numberOfLines),
    hasMore: lines.length > numberOfLines,
  };
};
