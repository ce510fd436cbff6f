import type { AccountHolder } from './AccountHolder';

export type CompanySelectorState = { selectedAccountHolders: AccountHolder[] };

const initialState: CompanySelectorState = { selectedAccountHolders: [] };

export const companySelectorReducer = (state = initialState): CompanySelectorState => state;
