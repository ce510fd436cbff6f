import { CostType, TransferPriority, TransferType } from '~/api/types/foreignTransfers';
import type { FutureForeignTransfer } from '~/api/types/futurePayments';
import { getLabelMapping } from '~/content/labels/getLabelMapping';
import {
  type DetailFormats,
  type DetailLabels,
  type DetailRow,
  getSigningRows,
  withoutEmpty,
} from './detailFormats';

const transferTypeLabels: Readonly<Record<TransferType, string>> = {
  [TransferType.EURO_TRANSFER]: 'futureDetailsTransferTypeEuroTransfer',
  [TransferType.OTHER_TRANSFER]: 'futureDetailsTransferTypeOtherTransfer',
};
const transferPriorityLabels: Readonly<Record<TransferPriority, string>> = {
  [TransferPriority.ORDINARY]: 'futureDetailsTransferPriorityOrdinary',
  [TransferPriority.URGENT]: 'futureDetailsTransferPriorityUrgent',
};
const costTypeLabels: Readonly<Record<CostType, string>> = {
  [CostType.RECEIVERPAYS]: 'futureDetailsCostTypeReceiverPays',
  [CostType.SENDERPAYS]: 'futureDetailsCostTypeSenderPays',
  [CostType.SHARED]: 'futureDetailsCostTypeShared',
};

const getFirstRows = (transfer: FutureForeignTransfer, formats: DetailFormats): DetailRow[] => {
  const { accountAmount, originalAmount } = transfer;
  return [
    ['futureDetailsPaymentDate', formats.date(transfer.transferDate)],
    ['futureDetailsCreatedDate', formats.date(transfer.createdDate)],
    [
      'futureDetailsOriginalAmount',
      accountAmount?.currencyCode !== originalAmount?.currencyCode &&
        formats.amountWithCode(originalAmount),
    ],
    ['futureDetailsPreliminaryAmount', formats.amountWithCode(accountAmount)],
  ];
};

const getLastRows = (transfer: FutureForeignTransfer, labels: DetailLabels): DetailRow[] => {
  const { transferType, transferPriority, costType, paymentCode } = transfer;
  return [
    ...getSigningRows(transfer.signingInformation),
    ['futureDetailsMessageToReceiver', transfer.messageToPayee],
    ['futureDetailsForeignNote', transfer.foreignNote],
    ['futureDetailsTransactionText', transfer.ownText],
    ['futureDetailsBankReference', transfer.bankReference],
    [
      'futureDetailsTransferType',
      transferType && labels[transferTypeLabels[transferType]],
      Boolean(transferType),
    ],
    [
      'futureDetailsTransferPriority',
      transferPriority && labels[transferPriorityLabels[transferPriority]],
      Boolean(transferPriority),
    ],
    [
      'futureDetailsPaymentCode',
      paymentCode && getLabelMapping(labels.futureDetailsPaymentCodes, paymentCode),
    ],
    ['futureDetailsPaymentCodeMessage', transfer.paymentCodeMessage],
    ['futureDetailsCostType', costType && labels[costTypeLabels[costType]], Boolean(costType)],
    ['futureDetailsOwnText', transfer.ownText],
  ];
};

type Bank = NonNullable<FutureForeignTransfer['recipient']>['bank'];

const describeBank = (bank: Bank) =>
  bank?.name && withoutEmpty([bank.name, ...(bank.address ?? []), bank.countryCode]);

export const getOutgoingForeignTransferRows = (
  transfer: FutureForeignTransfer,
  formats: DetailFormats,
  labels: DetailLabels,
): DetailRow[] => {
  const { debitorAccount, recipient } = transfer;
  const bank = recipient?.bank;
  return [
    ...getFirstRows(transfer, formats),
    [
      'futureDetailsDebitorAccountNumber',
      debitorAccount && formats.accountWithName(debitorAccount),
    ],
    ['futureDetailsCreditorCountryCode', recipient?.countryCode],
    ['futureDetailsRecipient', recipient?.name && [recipient.name, ...(recipient.address ?? [])]],
    ['futureDetailsBicSwift', bank?.bicSwift],
    ['futureDetailsCreditorAccountNumber', recipient?.accountNumber],
    ['futureDetailsRecipientBankName', describeBank(bank)],
    ['futureDetailsRecipientBankCode', bank?.bankCode],
    ...getLastRows(transfer, labels),
  ];
};

export const getIncomingForeignTransferRows = (
  transfer: FutureForeignTransfer,
  formats: DetailFormats,
  labels: DetailLabels,
): DetailRow[] => {
  const { creditorAccount, senderNameAndAddress1, senderNameAndAddress2 } = transfer;
  const bank = transfer.sender?.bank;
  return [
    ...getFirstRows(transfer, formats),
    ['futureDetailsBicSwift', bank?.bicSwift],
    [
      'futureDetailsCreditorAccountNumber',
      creditorAccount && [creditorAccount.accountNumber, creditorAccount.accountName ?? ''],
    ],
    [
      'futureDetailsSenderNameAndAddress',
      senderNameAndAddress1 && withoutEmpty([senderNameAndAddress1, senderNameAndAddress2]),
    ],
    ['futureDetailsSenderBank', describeBank(bank)],
    ['futureDetailsSenderBankCode', bank?.bankCode],
    ...getLastRows(transfer, labels),
  ];
};
