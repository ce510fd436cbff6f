import { createEntityReducer } from './createEntityReducer';

export type PaymentAgreement = { paymentAgreementCombinedKey: string };

const collection = createEntityReducer<PaymentAgreement>(
  'paymentAgreements',
  'paymentAgreementCombinedKey',
);

export const paymentAgreementsReducer = collection.reducer;
export const paymentAgreementsActions = collection.actions;
