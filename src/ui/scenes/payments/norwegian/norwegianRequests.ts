import { assertExists } from '~/base/assertExists';
import { toDateTimeString } from '~/base/helpers/dates';
import { cleanAccountNumberAndClearningNumberFromAccountNumberNO } from '~/ui/scenes/payment-agreements/shared/cleanAccountNumberNO';
import type { PaymentNOExternalFormValues } from './PaymentNOExternalFormValues';

export const getReceiverAccount = ({ giroNumberNO = '' }: PaymentNOExternalFormValues) => {
  const { accountNumberCleaned, clearingNumberCleaned } =
    cleanAccountNumberAndClearningNumberFromAccountNumberNO(giroNumberNO);
  return { accountNumber: accountNumberCleaned, clearingNumber: clearingNumberCleaned };
};

export const getCommonFields = ({
  accountFrom = '',
  amount,
  transactionNoteSender,
}: PaymentNOExternalFormValues) => ({
  accountCombinedKey: accountFrom,
  amount,
  transactionNoteSender,
});

export const getDate = ({ transferDate }: PaymentNOExternalFormValues) =>
  toDateTimeString(assertExists(transferDate));

/** By which the receiver may collect its bills from now on. */
export const getAgreement = (values: PaymentNOExternalFormValues) => ({
  creditor: getReceiverAccount(values),
  debitor: values.accountFrom ?? '',
  kid: assertExists(values.kid),
  amountLimit: values.amountLimit,
  notifications: false,
});
