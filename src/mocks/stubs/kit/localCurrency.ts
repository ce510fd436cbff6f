import type { CurrencyCode } from '~/api/types/CurrencyCode';
import { getDemoCustomer } from '~/mocks/customer/getDemoCustomer';

/** Of the country that the demo shows: the currency of its customer's accounts and payments. */
export const getLocalCurrency = (): CurrencyCode => getDemoCustomer().currency;
