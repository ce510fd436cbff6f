import { useIntl } from '~/content/formatting/useIntl';
import {
  isRecurringTransferAccountDescriptor,
  type RecurringTransferRecipient,
} from './RecurringTransferRecipient';

/** The lines that tell who is paid. */
export const useCreateRecipientTextGroup = () => {
  const { formatAccountAndClearingNumber } = useIntl();
  return (recipient?: RecurringTransferRecipient): string[] => {
    if (!recipient) {
      return [];
    }
    const name = isRecurringTransferAccountDescriptor(recipient)
      ? recipient.bankName
      : recipient.accountName;
    const { accountNumber, accountClearingNumber = '' } = recipient;
    const number = formatAccountAndClearingNumber(accountNumber, accountClearingNumber);
    return name ? [name, number] : [number];
  };
};
