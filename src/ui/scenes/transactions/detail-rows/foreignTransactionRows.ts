import { ForeignTransferCostType } from '~/api/types/foreignTransfers';
import type { TransactionDetail } from '~/api/types/transactions';
import {
  type DetailFormats,
  type DetailLabels,
  type DetailRow,
  isCompleteAccount,
} from './detailFormats';

const costTypeLabels: Readonly<Record<ForeignTransferCostType, string>> = {
  [ForeignTransferCostType.NONE]: 'foreignTransferCostTypeNone',
  [ForeignTransferCostType.RECEIVER_PAYS]: 'foreignTransferCostTypeReceiverPays',
  [ForeignTransferCostType.SENDER_PAYS]: 'foreignTransferCostTypeSenderPays',
  [ForeignTransferCostType.SHARED]: 'foreignTransferCostTypeShared',
};

export const isOutgoing = ({ commonData }: TransactionDetail) =>
  (commonData.transactionAmount?.amount?.decimalValue ?? 0) < 0;

/** Then it is shown once, as the amount first ordered. */
export const isOriginalAmountRepeated = ({
  commonData,
  foreignTransferData,
}: TransactionDetail) => {
  const { originalAmount } = commonData;
  const ordered = foreignTransferData?.originallyOrderedAmount;
  return Boolean(
    ordered?.amount &&
      originalAmount?.amount &&
      ordered.currencyCode === originalAmount.currencyCode &&
      Math.abs(ordered.amount.decimalValue) === Math.abs(originalAmount.amount.decimalValue),
  );
};

export const getForeignTransactionRows = (
  detail: TransactionDetail,
  labels: DetailLabels,
  formats: DetailFormats,
): DetailRow[] => {
  const { amountWithCode, accountWithName } = formats;
  const { optionalData, foreignTransferData = {} } = detail;
  const choose = (outgoing: string, incoming: string) => (isOutgoing(detail) ? outgoing : incoming);
  const { costType, exchangeRateExternal } = foreignTransferData;
  const receivingAccount = optionalData?.receivingAccount;
  const feeLabel = choose(
    'foreignTransferFeeDeductedByBankOutgoing',
    'foreignTransferFeeDeductedByBankIncoming',
  );
  return [
    [
      choose('receiverAccountText', 'sendingAccountNumberText'),
      foreignTransferData.ibanAccountNumber || foreignTransferData.bbanAccountNumber,
    ],
    ['foreignTransferBIC', foreignTransferData.bic, true],
    [choose('receiverText', 'senderNameAndAddressText'), foreignTransferData.address, true],
    [
      choose('foreignTransferRecipientBank', 'foreignTransferSenderBank'),
      foreignTransferData.bankAddress,
      true,
    ],
    ['foreignTransferFeeCode', costType && labels[costTypeLabels[costType]], undefined, 'costType'],
    ['foreignNote', foreignTransferData.foreignNote],
    [
      'receiverAccountText',
      !isOutgoing(detail) &&
        isCompleteAccount(receivingAccount) &&
        accountWithName(receivingAccount),
    ],
    [
      choose('foreignTransferSettledAmountOutgoing', 'foreignTransferSettledAmountIncoming'),
      amountWithCode(foreignTransferData.settledAmount),
      undefined,
      'isOutgoingTransaction',
    ],
    [
      'foreignTransferOriginallyOrderedAmount',
      amountWithCode(foreignTransferData.originallyOrderedAmount),
    ],
    [
      'foreignTransferExchangeRateExternal',
      exchangeRateExternal &&
        formats.rate(exchangeRateExternal.decimalValue, exchangeRateExternal.noOfDecimals),
    ],
    [
      feeLabel,
      amountWithCode(foreignTransferData.feeDeductedByBank1),
      undefined,
      'feeDeductedByBank1',
    ],
    [
      feeLabel,
      amountWithCode(foreignTransferData.feeDeductedByBank2),
      undefined,
      'feeDeductedByBank2',
    ],
    [
      feeLabel,
      amountWithCode(foreignTransferData.feeDeductedByBank3),
      undefined,
      'feeDeductedByBank3',
    ],
    [
      feeLabel,
      amountWithCode(foreignTransferData.feeDeductedByBank4),
      undefined,
      'feeDeductedByBank4',
    ],
    ['foreignTransferFeeDeducted', amountWithCode(foreignTransferData.feeDeducted)],
    [
      'foreignTransferFeeDeductedAccountCurrency',
      amountWithCode(foreignTransferData.feeDeductedAccountCurrency),
    ],
    [
      'additionalInfo',
      foreignTransferData.hasAdditionalInfo && labels.foreignTransferHasAdditionalInfo,
    ],
  ];
};
