import { createEntityReducer } from '~/api/entities/createEntityReducer';

export type AgreementForBatchPayment = { agreementCombinedKey: string };

const collection = createEntityReducer<AgreementForBatchPayment>(
  'agreements-for-batch-payment',
  'agreementCombinedKey',
);

export const agreementsForBatchPaymentReducer = collection.reducer;
export const agreementsForBatchPaymentActions = collection.actions;
