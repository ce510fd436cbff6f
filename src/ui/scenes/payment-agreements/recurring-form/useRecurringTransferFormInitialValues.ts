import { useRecurringTransferDetails } from '~/api/queries/paymentAgreements/useRecurringTransferDetails';
import { useBankInformation } from '~/api/queries/payments/useBankInformation';
import { readAnew } from '~/api/queries/readAnew';
import type { TarnAccount } from '~/api/types/accounts';
import type { RecurringTransferDetails } from '~/api/types/paymentAgreements';
import type { RecurringTransferPayload } from '../recurring/RecurringTransferPayload';
import type { RecurringTransferRecipient } from '../shared/RecurringTransferRecipient';
import { findFrequency, type RecurringTransferFormValues } from './recurringTransferValues';

/** One of the customer's accounts, or one that only its bank's name describes. */
const useRecipient = (accounts: readonly TarnAccount[], details?: RecurringTransferDetails) => {
  const { accountNumber = '', clearingNumber = '' } = details?.creditor?.bankAccountNumber ?? {};
  const ownAccount = accounts.find(
    (account) =>
      account.accountNumber === accountNumber && account.clearingNumber === clearingNumber,
  );
  const { data, error } = useBankInformation(
    details && !ownAccount ? { clearingNumber } : undefined,
  );
  const recipient: RecurringTransferRecipient | undefined =
    ownAccount ??
    (data && {
      accountNumber,
      accountClearingNumber: clearingNumber,
      bankName: data.bankName,
      userInput: true,
    });
  return { recipient, error };
};

/** What the transfer is now; nothing for a new one. */
export const useRecurringTransferFormInitialValues = (
  accounts: readonly TarnAccount[],
  { paymentAgreementCombinedKey, nextPaymentDate }: RecurringTransferPayload,
) => {
  const { data, isLoading, error } = useRecurringTransferDetails(
    paymentAgreementCombinedKey ? { paymentAgreementCombinedKey } : undefined,
    readAnew,
  );
  const { recipient, error: recipientError } = useRecipient(accounts, data);
  const initialValues: Partial<RecurringTransferFormValues> | undefined = data && {
    amount: data.amount?.amount?.decimalValue,
    sender: accounts.find(
      ({ accountCombinedKey }) => accountCombinedKey === data.debitorAccountCombinedKey,
    ),
    recipient,
    firstPaymentDate: nextPaymentDate,
    lastPaymentDate: data.lastPaymentDate,
    frequency: findFrequency(data.paymentFrequency),
    transactionNoteReceiver: data.messageToReceiver,
    transactionNoteSender: data.transactionText,
  };
  return { initialValues, isLoading, error: error ?? recipientError };
};
