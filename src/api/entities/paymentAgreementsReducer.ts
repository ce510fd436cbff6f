import type { PaymentAgreement } from '~/api/types/paymentAgreements';
import { createEntityReducer } from './createEntityReducer';

const collection = createEntityReducer<PaymentAgreement>(
  'paymentAgreements',
  'paymentAgreementCombinedKey',
);

export const paymentAgreementsReducer = collection.reducer;
export const paymentAgreementsActions = collection.actions;
