import { createEntityReducer } from './createEntityReducer';

export type AccountNumberInformation = { accountNumber: string };

const collection = createEntityReducer<AccountNumberInformation>(
  'accountNumberInformation',
  'accountNumber',
);

export const accountNumberInformationReducer = collection.reducer;
export const accountNumberInformationActions = collection.actions;
