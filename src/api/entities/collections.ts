// A collection is a list of records, each with one field that is its key. None of these changes
// what it is given.

const without = <Entity>(all: readonly Entity[], index: number) =>
  index < 0 ? [...all] : [...all.slice(0, index), ...all.slice(index + 1)];

export const allIds = <Entity>(all: readonly Entity[], keyField: keyof Entity): string[] =>
  all.map((entity) => String(entity[keyField]));

export const byId = <Entity>(
  all: readonly Entity[],
  keyField: keyof Entity,
): Record<string, Entity> =>
  Object.fromEntries(all.map((entity) => [String(entity[keyField]), entity]));

type Records<Entity> = {
  readonly all: readonly Entity[];
  readonly byId: Record<string, Entity>;
  readonly allIds: readonly string[];
};

export const withRecords = <Entity, State extends Records<Entity>>(
  state: State,
  all: readonly Entity[],
  keyField: keyof Entity,
): State => ({ ...state, all, byId: byId(all, keyField), allIds: allIds(all, keyField) });

/** Replaces the record of the same key, if there is one. */
export const updateCollection = <Entity>(
  all: readonly Entity[],
  entity: Entity,
  keyField: keyof Entity,
): Entity[] => {
  const index = all.findIndex((existing) => existing[keyField] === entity[keyField]);
  return index < 0
    ? [...all]
    : all.map((existing, position) => (position === index ? entity : existing));
};

export const deleteFromCollectionByKeyValue = <Entity>(
  all: readonly Entity[],
  keyValue: unknown,
  keyField: keyof Entity,
): Entity[] =>
  without(
    all,
    all.findIndex((existing) => existing[keyField] === keyValue),
  );

export const deleteFromCollection = <Entity>(
  all: readonly Entity[],
  entity: Entity,
  keyField: keyof Entity,
): Entity[] => deleteFromCollectionByKeyValue(all, entity[keyField], keyField);

/** A record of which an update is on its way to the back end. */
export type UpdatingEntity = { id: string; updatedProperties: readonly string[] };

export const isUpdatingSelector =
  () =>
  (state: { updating: readonly UpdatingEntity[] }, id: string, property?: string): boolean => {
    const entry = state.updating.find((updating) => updating.id === id);
    return !!entry && (property === undefined || entry.updatedProperties.includes(property));
  };
