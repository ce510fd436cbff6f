import type { TarnAccount } from '~/api/types/accounts';
import type { UpdatingEntity } from './collections';

export type AccountsState = {
  all: readonly TarnAccount[];
  byId: Record<string, TarnAccount>;
  allIds: readonly string[];
  updating: readonly UpdatingEntity[];
};

const initialState: AccountsState = { all: [], byId: {}, allIds: [], updating: [] };

export const accountsReducer = (state = initialState): AccountsState => state;
