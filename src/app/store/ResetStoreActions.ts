import { createAction } from '~/base/createAction';

const RESET_STORE = 'reducers/RESET_STORE';

export const ResetStoreActions = {
  RESET_STORE,
  resetStore: () => createAction(RESET_STORE),
} as const;
