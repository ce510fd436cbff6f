import { useRecurringTransferDetails } from '~/api/queries/paymentAgreements/useRecurringTransferDetails';
import { useReadAnew } from '~/api/queries/readAnew';
import { useDebitAllowedAccounts } from '~/core/accountHolders/usePayableAccounts';
import type { RecurringTransferPayload } from '../recurring/RecurringTransferPayload';
import { useRecipient } from '../shared/useRecipient';
import { findFrequency, type RecurringTransferFormValues } from './recurringTransferValues';

/** What the transfer is now; nothing for a new one. */
export const useRecurringTransferFormInitialValues = ({
  paymentAgreementCombinedKey,
  nextPaymentDate,
}: RecurringTransferPayload) => {
  const { accounts, isLoading: areAccountsLoading } = useDebitAllowedAccounts();
  const { data, error } = useRecurringTransferDetails(
    paymentAgreementCombinedKey ? { paymentAgreementCombinedKey } : undefined,
    useReadAnew(),
  );
  const recipient = useRecipient(
    accounts,
    areAccountsLoading ? undefined : data?.creditor?.bankAccountNumber,
  );
  const initialValues: Partial<RecurringTransferFormValues> | undefined = data && {
    amount: data.amount?.amount?.decimalValue,
    currencyCode: data.amount?.currencyCode,
    sender: accounts.find(
      ({ accountCombinedKey }) => accountCombinedKey === data.debitorAccountCombinedKey,
    ),
    recipient,
    // As the customer has seen it in the list.
    firstPaymentDate: nextPaymentDate ?? data.nextPaymentDate,
    lastPaymentDate: data.lastPaymentDate,
    frequency: findFrequency(data.paymentFrequency),
    transactionNoteReceiver: data.messageToReceiver,
    transactionNoteSender: data.transactionText,
  };
  const isLoading = paymentAgreementCombinedKey !== undefined && !data;
  return { initialValues, isLoading, error: data ? undefined : error };
};
