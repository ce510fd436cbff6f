import type { Action } from 'redux';
import { createAction } from '~/base/createAction';
import { memoizeLatest } from '~/base/helpers/memoizeLatest';
import {
  allIds,
  deleteFromCollectionByKeyValue,
  updateCollection,
  withRecords,
} from './collections';
import { hashContent } from './hashContent';

export type EntityState<Entity> = {
  all: readonly Entity[];
  byId: Record<string, Entity>;
  allIds: readonly string[];
  /** Keys of the records that each search brought, by the content of its arguments. */
  bySearchResult: Record<string, readonly string[]>;
};

export type SearchArguments = object;

/** Reducer, actions and selectors of a collection of server data that the store keeps. */
export const createEntityReducer = <Entity extends object>(
  actionPrefix: string,
  keyField: keyof Entity & string,
) => {
  const addType = `${actionPrefix}/ADD`;
  const updateType = `${actionPrefix}/UPDATE`;
  const deleteType = `${actionPrefix}/DELETE`;
  const clearType = `${actionPrefix}/CLEAR`;

  const actions = {
    addType,
    updateType,
    deleteType,
    clearType,
    add: (added: Entity | readonly Entity[], searchArguments?: SearchArguments) =>
      createAction(addType, {
        entities: ([] as Entity[]).concat(added),
        searchArguments,
      }),
    update: (entity: Entity) => createAction(updateType, { entity }),
    delete: (id: Entity[keyof Entity & string]) => createAction(deleteType, { id }),
    clear: () => createAction(clearType),
  };

  const initialState: EntityState<Entity> = { all: [], byId: {}, allIds: [], bySearchResult: {} };

  const add = (
    state: EntityState<Entity>,
    { entities, searchArguments }: ReturnType<typeof actions.add>,
  ) => {
    const incoming = new Set(entities.map((entity) => entity[keyField]));
    const kept = state.all.filter((entity) => !incoming.has(entity[keyField]));
    return {
      ...withRecords(state, [...kept, ...entities], keyField),
      bySearchResult: {
        ...state.bySearchResult,
        [hashContent(searchArguments ?? {})]: allIds(entities, keyField),
      },
    };
  };

  const reducer = (state = initialState, action: Action): EntityState<Entity> => {
    switch (action.type) {
      case addType:
        return add(state, action as ReturnType<typeof actions.add>);
      case updateType: {
        const { entity } = action as ReturnType<typeof actions.update>;
        return withRecords(state, updateCollection(state.all, entity, keyField), keyField);
      }
      case deleteType: {
        const { id } = action as ReturnType<typeof actions.delete>;
        return withRecords(
          state,
          deleteFromCollectionByKeyValue(state.all, id, keyField),
          keyField,
        );
      }
      case clearType:
        return initialState;
      default:
        return state;
    }
  };

  const makeBySearchResultSelector = () => {
    const select = memoizeLatest(
      (
        bySearchResult: EntityState<Entity>['bySearchResult'],
        records: EntityState<Entity>['byId'],
        searchArguments: SearchArguments | undefined,
      ) =>
        (bySearchResult[hashContent(searchArguments ?? {})] ?? [])
          .map((id) => records[id])
          .filter((entity) => entity !== undefined),
    );
    return (state: EntityState<Entity>, searchArguments?: SearchArguments): Entity[] =>
      select(state.bySearchResult, state.byId, searchArguments);
  };

  return { reducer, actions, selectors: { makeBySearchResultSelector } };
};
