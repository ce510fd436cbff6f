import { formatOnce } from './formatOnce';
import { type ActivityFormats, useActivityFormats } from './useActivityFormats';

/** Turns records into rows, each once. */
export const useItemFormatter = <Source extends object, Item>(
  createItem: (source: Source, formats: ActivityFormats) => Item,
) => {
  const formats = useActivityFormats();
  return formatOnce((source: Source) => createItem(source, formats));
};
