import { createEntityReducer } from '~/api/entities/createEntityReducer';
import type { PaymentAgreement } from '~/api/types/paymentAgreements';

const collection = createEntityReducer<PaymentAgreement>(
  'paymentAgreements',
  'paymentAgreementCombinedKey',
);

export const paymentAgreementsReducer = collection.reducer;
export const paymentAgreementsActions = collection.actions;
