import type { Action, Reducer } from 'redux';

type OptimisticTypes<AnyAction extends Action> = {
  BEGIN: string;
  COMMIT: string;
  REVERT: string;
  /** Which optimistic change an action belongs to. */
  identifier: (action: AnyAction) => string;
};

/**
 * Lets a reducer show a change before the back end has accepted it. A revert brings back the state
 * as it was at the change's first begin, whatever else has changed since.
 */
export const optimist = <State, AnyAction extends Action>(
  reducer: Reducer<State, AnyAction>,
  { BEGIN, COMMIT, REVERT, identifier }: OptimisticTypes<AnyAction>,
): Reducer<State, AnyAction> => {
  const snapshots = new Map<string, State>();

  return (state, action) => {
    switch (action.type) {
      case BEGIN: {
        const id = identifier(action);
        if (state !== undefined && !snapshots.has(id)) {
          snapshots.set(id, state);
        }
        return reducer(state, { ...action });
      }
      case COMMIT:
        snapshots.delete(identifier(action));
        return reducer(state, { ...action });
      case REVERT: {
        const id = identifier(action);
        const snapshot = snapshots.get(id);
        snapshots.delete(id);
        return reducer(snapshot, action);
      }
      default:
        return reducer(state, action);
    }
  };
};
