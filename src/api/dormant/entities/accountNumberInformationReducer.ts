import { createEntityReducer } from '~/api/entities/createEntityReducer';

export type AccountNumberInformation = { accountNumber: string };

const collection = createEntityReducer<AccountNumberInformation>(
  'accountNumberInformation',
  'accountNumber',
);

export const accountNumberInformationReducer = collection.reducer;
export const accountNumberInformationActions = collection.actions;
