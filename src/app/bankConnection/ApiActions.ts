import { createAction } from '~/base/createAction';

export const CLEAR_CACHE = 'api-actions/CLEAR_CACHE';

export const ApiActions = {
  /** Forgets every answer of the back end. For a logout: after the tokens are gone. */
  clearCache: () => createAction(CLEAR_CACHE),
};
