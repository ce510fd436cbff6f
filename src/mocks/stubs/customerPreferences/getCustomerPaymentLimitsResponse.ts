import { CurrencyCode } from '~/api/types/CurrencyCode';
import type { GetCustomerPaymentLimitsResponse } from '~/api/types/customerPreferences';

export const getCustomerPaymentLimitsResponse: GetCustomerPaymentLimitsResponse = {
  getCustomerPaymentLimitsResponse: {
    responseHeader: { requestId: '37125cdd-87e6-4054-879d-b0475a11cfee', responseCode: 0 },
    currencyCode: CurrencyCode.DKK,
    paymentLimit: 6000,
  },
};
