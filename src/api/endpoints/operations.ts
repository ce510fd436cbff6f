import { accountOperations } from './accountOperations';
import { aggregationAndProviderOperations } from './aggregationAndProviderOperations';
import { agreementAndInvoiceOperations } from './agreementAndInvoiceOperations';
import { cardAndLoanOperations } from './cardAndLoanOperations';
import { investmentOperations } from './investmentOperations';
import { messageOperations } from './messageOperations';
import type { OperationTypes } from './OperationTypes';
import { outboxAndSigningOperations } from './outboxAndSigningOperations';
import { paymentOperations } from './paymentOperations';
import { userOperations } from './userOperations';

type ListOperations = {
  [Name in keyof OperationTypes]: OperationTypes[Name] extends { answer: readonly unknown[] }
    ? Name
    : never;
}[keyof OperationTypes];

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
} satisfies Record<ListOperations, { answers: 'list' }>;
export type Operations = typeof operations;
