export type LabelMapping = { readonly key: string; readonly label: string };

/** The text for a code, whatever its letter case; the code itself where the bank has no text. */
export const getLabelMapping = (
  mappings: readonly LabelMapping[] | undefined,
  code: string | undefined,
) =>
  code ? mappings?.find(({ key }) => key.toLowerCase() === code.toLowerCase())?.label || code : '';
