import type { GetCustomerPaymentLimitsResponse } from '~/api/types/customerPreferences';
import { getLocalCurrency } from '~/mocks/stubs/kit/localCurrency';

export const getCustomerPaymentLimitsResponse: GetCustomerPaymentLimitsResponse = {
  getCustomerPaymentLimitsResponse: {
    responseHeader: { requestId: '37125cdd-87e6-4054-879d-b0475a11cfee', responseCode: 0 },
    currencyCode: getLocalCurrency(),
    paymentLimit: 6000,
  },
};
