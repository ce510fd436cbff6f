import { createEntityReducer } from '~/api/entities/createEntityReducer';

export type GiroNumberInformation = { giroNumber: string };

const collection = createEntityReducer<GiroNumberInformation>(
  'giroNumberInformation',
  'giroNumber',
);

export const giroNumberInformationReducer = collection.reducer;
export const giroNumberInformationActions = collection.actions;
