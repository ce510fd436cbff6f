import type { CustomerPaymentLimits } from '~/api/types/customerPreferences';
import type { RootState } from '~/app/store/rootReducer';
import { createAction } from '~/base/createAction';

const SET_PAYMENT_LIMITS = 'customer-payment-limits-reducer/SET_PAYMENT_LIMITS';

export const CustomerPaymentLimitsReducerActions = {
  set: (paymentLimits: CustomerPaymentLimits) =>
    createAction(SET_PAYMENT_LIMITS, { paymentLimits }),
};

export type CustomerPaymentLimitsState = CustomerPaymentLimits | null;

export const deprecatedCustomerPaymentLimitsReducer = (
  state: CustomerPaymentLimitsState = null,
  action: ReturnType<typeof CustomerPaymentLimitsReducerActions.set>,
): CustomerPaymentLimitsState =>
  action.type === SET_PAYMENT_LIMITS ? action.paymentLimits : state;

export const customerPaymentLimitsSelector = {
  paymentLimits: (state: RootState) => state.entities.customerPaymentLimits,
};
