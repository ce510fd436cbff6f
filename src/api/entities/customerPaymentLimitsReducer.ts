import type { CustomerPaymentLimits } from '~/api/types/customerPreferences';

export type CustomerPaymentLimitsState = CustomerPaymentLimits | null;

export const customerPaymentLimitsReducer = (
  state: CustomerPaymentLimitsState = null,
): CustomerPaymentLimitsState => state;
