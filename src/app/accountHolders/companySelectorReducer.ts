import type { AccountHolder } from '~/api/types/accountHolders';

export type CompanySelectorState = { selectedAccountHolders: readonly AccountHolder[] };

const initialState: CompanySelectorState = { selectedAccountHolders: [] };

export const companySelectorReducer = (state = initialState): CompanySelectorState => state;
