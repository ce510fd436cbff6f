import type { Action } from 'redux';
import { all, put } from 'typed-redux-saga';

export type OneOrMoreActions = Action | readonly Action[];

export function* putAll(actions: OneOrMoreActions) {
  yield* all(([] as Action[]).concat(actions).map((action) => put(action)));
}
