/** One row of a list of details. */
export type DescriptionListItem = {
  readonly term: string;
  /** A list is drawn as one line for each element, without the empty ones. */
  readonly detail: string | readonly string[];
  /** Identifies the row within its list. */
  readonly dataAttr?: string;
};

type Row<Arguments extends readonly unknown[]> =
  DescriptionListItem | ((...values: Arguments) => DescriptionListItem);

const makeRow = <Arguments extends readonly unknown[]>(
  row: Row<Arguments>,
  ...values: Arguments
) => (typeof row === 'function' ? row(...values) : row);

type DetailsBuilder = {
  add: (row: DescriptionListItem) => DetailsBuilder;
  /** Adds nothing for an absent, empty or false value, nor for zero. */
  addIf: <Value>(value: Value, row: Row<[value: NonNullable<Value>]>) => DetailsBuilder;
  /** Elements without a value are left out; a fixed row is added once for every element. */
  addEachIf: <Value>(
    values: readonly Value[] | undefined,
    row: Row<[value: NonNullable<Value>, index: number]>,
  ) => DetailsBuilder;
  details: () => DescriptionListItem[];
};

/** Assembles the rows of a screen of details, one test for each row. */
export const detailsBuilder = (): DetailsBuilder => {
  const rows: DescriptionListItem[] = [];
  const builder: DetailsBuilder = {
    add: (row) => {
      rows.push(row);
      return builder;
    },
    addIf: (value, row) => {
      if (value) {
        rows.push(makeRow(row, value));
      }
      return builder;
    },
    addEachIf: (values, row) => {
      values?.forEach((value, index) => {
        if (value || typeof row !== 'function') {
          rows.push(makeRow(row, value as NonNullable<typeof value>, index));
        }
      });
      return builder;
    },
    details: () => rows,
  };
  return builder;
};
