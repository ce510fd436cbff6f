import { accountOperations } from './accountOperations';
import { aggregationAndProviderOperations } from './aggregationAndProviderOperations';
import { agreementAndInvoiceOperations } from './agreementAndInvoiceOperations';
import { cardAndLoanOperations } from './cardAndLoanOperations';
import { investmentOperations } from './investmentOperations';
import { messageOperations } from './messageOperations';
import { outboxAndSigningOperations } from './outboxAndSigningOperations';
import { paymentOperations } from './paymentOperations';
import { userOperations } from './userOperations';

export const operations = {
  ...accountOperations,
  ...paymentOperations,
  ...outboxAndSigningOperations,
  ...agreementAndInvoiceOperations,
  ...cardAndLoanOperations,
  ...investmentOperations,
  ...userOperations,
  ...messageOperations,
  ...aggregationAndProviderOperations,
};
export type Operations = typeof operations;
