/** The back end sends records with missing fields: they can't be shown, nor acted on. */
export const keepComplete = <Item extends object>(
  records: readonly { readonly [Key in keyof Item]?: Item[Key] }[] | undefined,
  required: readonly (keyof Item)[],
): readonly Item[] =>
  (records ?? []).filter((record): record is Item =>
    required.every((key) => record[key] !== undefined),
  );
