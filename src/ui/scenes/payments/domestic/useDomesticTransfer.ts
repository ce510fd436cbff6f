import { useState } from 'react';
import { useEditFutureMoneyTransfer } from '~/api/queries/futurePayments/useEditFutureMoneyTransfer';
import { useCreateMoneyTransfer } from '~/api/queries/payments/useCreateMoneyTransfer';
import type { BankAccountNumber } from '~/api/types/accounts';
import type { CreateMoneyTransferRequest } from '~/api/types/payments';
import { assertExists } from '~/base/assertExists';
import { toDateTimeString } from '~/base/helpers/dates';
import { useIntl } from '~/content/formatting/useIntl';
import { useLookupTarnAccountSync } from '~/core/accountHolders/useLookupTarnAccount';
import { useDescribeReceipt } from '~/ui/scenes/payments/frame/useDescribeReceipt';
import {
  type PaymentRules,
  usePaymentSubmission,
} from '~/ui/scenes/payments/frame/usePaymentSubmission';
import type { DomesticTransferFormValues } from '~/ui/scenes/payments/internal/DomesticTransferFormValues';
import { getEditedText } from '~/ui/scenes/payments/internal/getEditedText';
import type { PaymentStackProps } from '~/ui/scenes/payments/internal/PaymentStackProps';
import { shouldUpdateReceiver } from '~/ui/scenes/payments/internal/paymentPanelRules';
import { PaymentDomesticTransferType } from '~/ui/scenes/payments/shared/PaymentDomesticTransferType';
import type { PaymentPayload } from '~/ui/scenes/payments/shared/PaymentPayload';
import type { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';

export type DomesticTransferOptions = Pick<
  PaymentStackProps,
  'openPanelCover' | 'showReceipt' | 'navigateToPanel'
> & { payload?: PaymentPayload };

type References = Pick<
  CreateMoneyTransferRequest,
  'creditorReference' | 'endToEndReference' | 'longAdvisText'
>;

/** How the banks of a country differ. */
type Variant<Values> = Pick<PaymentRules<Values>, 'prefersSignedReceipt'> & {
  /** Kinds of payments whose caller can say how the receiver was chosen. */
  openingTypes: readonly PaymentTransferType[];
  formatAccountNumber?: (accountNumber: string) => string;
  getReferences?: (values: Values, type: PaymentDomesticTransferType) => References;
  /** Whether the receiver of a payment to come can be changed. */
  canEditReceiver: boolean;
};

/** Sends a transfer from an own account to another account within the country. */
export const useDomesticTransfer = <Values extends DomesticTransferFormValues>(
  { payload, ...stack }: DomesticTransferOptions,
  {
    prefersSignedReceipt,
    openingTypes,
    formatAccountNumber = (accountNumber) => accountNumber,
    getReferences,
    canEditReceiver,
  }: Variant<Values>,
) => {
  const { mutateAsync: createMoneyTransfer } = useCreateMoneyTransfer();
  const { mutateAsync: editFutureMoneyTransfer } = useEditFutureMoneyTransfer();
  const { formatAccountAndClearingNumber } = useIntl();
  const findAccount = useLookupTarnAccountSync();
  const describeReceipt = useDescribeReceipt();
  const [domesticTransferType, setType] = useState<PaymentDomesticTransferType>(() =>
    payload?.type && openingTypes.includes(payload.type)
      ? (payload.domesticTransferType ?? PaymentDomesticTransferType.UNDETERMINED)
      : PaymentDomesticTransferType.UNDETERMINED,
  );

  const getCreditAccount = ({
    accountNumber = '',
    clearingNumber = '',
  }: Values): BankAccountNumber => ({ accountNumber, clearingNumber });

  const getCommonFields = (values: Values) => ({
    accountCombinedKey: values.accountFrom ?? '',
    amount: values.amount,
    transferDate: toDateTimeString(assertExists(values.transferDate)),
    transactionNoteReceiver: values.transactionNoteReceiver,
    transactionNoteSender: values.transactionNoteSender,
  });

  const submission = usePaymentSubmission<Values>({
    ...stack,
    payload,
    prefersSignedReceipt,
    createPayment: (values, mode) => {
      const { accountNumber, clearingNumber } = getCreditAccount(values);
      return createMoneyTransfer({
        ...mode,
        ...getCommonFields(values),
        creditAccount: { accountNumber: formatAccountNumber(accountNumber), clearingNumber },
        currencyCode: values.currencyCode,
        paymentSpeedOptions: values.moneyTransferPaymentSpeed,
        receiverId: values.receiverId,
        receiverName: values.name,
        updateReceiver: shouldUpdateReceiver(values.name),
        ...getReferences?.(values, domesticTransferType),
      });
    },
    editPayment: (values, futurePaymentCombinedKey) =>
      editFutureMoneyTransfer({
        ...getCommonFields(values),
        transactionNoteReceiver: getEditedText(
          values.transactionNoteReceiver,
          payload?.values?.transactionNoteReceiver,
        ),
        transactionNoteSender: getEditedText(
          values.transactionNoteSender,
          payload?.values?.transactionNoteSender,
        ),
        futurePaymentCombinedKey,
        ...(canEditReceiver &&
          values.accountNumber &&
          values.clearingNumber && { creditAccount: getCreditAccount(values) }),
      }),
    describeReceipt: (values) => {
      const { accountNumber, clearingNumber } = getCreditAccount(values);
      return describeReceipt({
        ...values,
        title:
          findAccount({ accountNumber, clearingNumber })?.accountName ??
          formatAccountAndClearingNumber(accountNumber, clearingNumber),
      });
    },
  });

  return {
    ...submission,
    domesticTransferType,
    setDomesticTransferType: (type: PaymentDomesticTransferType) => {
      setType(type);
      // Transfers between own accounts can't be saved, and have no switch to turn it off.
      if (type === PaymentDomesticTransferType.INTERNAL_ACCOUNT) {
        submission.onChangeSaveForLater(false);
      }
    },
  };
};
