import { getBankDay } from '~/api/queries/payments/bankClock';
import { PaymentItemDetailsType, PaymentItemSource } from '~/api/types/enums';
import {
  DeletePaymentItemStatus,
  type DeletePaymentItemsPayload,
  type DeletePaymentItemsResponse,
  type FilePaymentItem,
  type ListPaymentItemsPayload,
  type ListPaymentItemsResponse,
  type OutboxItem,
  OutboxItemPermission,
  OutboxType,
  type PaymentItem,
  type PaymentItemDetails,
  type RejectedPayment,
  RejectedPaymentPermission,
  RejectedPaymentStatus,
  RejectedPaymentType,
  type ScanAndPayItem,
  ScanPayPermission,
  ScanPayVoucherStatus,
} from '~/api/types/paymentItems';
import { FilePaymentPermission } from '~/api/types/paymentsFiles';
import { OutboxPaymentStatus } from '~/api/types/signing';
import { getAccount } from '~/mocks/customer/accounts';
import { getDemoCustomer } from '~/mocks/customer/getDemoCustomer';
import {
  getAmounts,
  getCreditAccount,
  getOutbox,
  getPaymentDay,
  getRequest,
  takeFromOutbox,
  type WaitingPayment,
} from '~/mocks/customer/outbox';
import {
  areFilesInOutbox,
  type DemoPaymentFile,
  getPaymentFiles,
  removePaymentFile,
} from '~/mocks/customer/paymentFiles';
import { takePendingAgreement } from '~/mocks/customer/pendingAgreements';
import { findCreditorName } from '~/mocks/customer/receivers';
import { getDemoFileAddress } from '~/platform/demoFiles/getDemoFileAddress';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';
import { findPendingAgreementDetails, listPendingAgreements } from './pendingAgreementReplies';
import { readFromUrl } from './readFromUrl';

const getState = (payment: WaitingPayment) => {
  const { APPROVE, EDIT, DELETE } = OutboxItemPermission;
  if (payment.isHalfSigned) {
    return { outboxStatus: OutboxPaymentStatus.WAITING_FOR_2ND_SIGNING, permissions: [DELETE] };
  }
  if (getPaymentDay(payment) < getBankDay()) {
    return { outboxStatus: OutboxPaymentStatus.EXPIRED, permissions: [EDIT, DELETE] };
  }
  return {
    outboxStatus: payment.refusal
      ? OutboxPaymentStatus.REJECTED
      : OutboxPaymentStatus.WAITING_FOR_SIGNING,
    permissions: [APPROVE, EDIT, DELETE],
  };
};

const toOutboxItem = (payment: WaitingPayment): OutboxItem => {
  const { key, agreementCombinedKey } = payment;
  const { accountCombinedKey, transactionNoteSender, receiverName, externalReferences } =
    getRequest(payment);
  const { accountNumber, clearingNumber } = getAccount(accountCombinedKey);
  const order = { debitAccount: { accountNumber, clearingNumber }, transactionNoteSender };
  return {
    outboxCombinedKey: key,
    agreementCombinedKey,
    ...getState(payment),
    outboxType: 'abroad' in payment ? OutboxType.OUFP : OutboxType.OBXT,
    dueDate: getPaymentDay(payment),
    ...getAmounts(payment),
    externalReferences,
    ...('slip' in payment
      ? {
          giroPayment: {
            ...order,
            creditorName: receiverName || findCreditorName(payment.slip.giroData.giroNumber),
            giroNumber: payment.slip.giroData.giroNumber,
          },
        }
      : { accountToAccount: { ...order, creditAccount: getCreditAccount(payment) } }),
  };
};

const toScannedBill = (payment: WaitingPayment): ScanAndPayItem => {
  const { amount, receiverName } = getRequest(payment);
  return {
    permissions: Object.values(ScanPayPermission),
    status: ScanPayVoucherStatus.UNPAID,
    type: PaymentItemDetailsType.GIRO_PAYMENT,
    voucher: {
      id: payment.key,
      recipientName: receiverName,
      totalAmount: amount,
      currencyCode: getDemoCustomer().currency,
      transferDate: getPaymentDay(payment),
      imageUrl: getDemoFileAddress('picture.png'),
    },
  };
};

const getRejectedType = (payment: WaitingPayment) => {
  if ('abroad' in payment) {
    return RejectedPaymentType.FOREIGN_TRANSFER;
  }
  return 'slip' in payment ? RejectedPaymentType.GIRO_PAYMENT : RejectedPaymentType.MONEY_TRANSFER;
};

const toReturnedPayment = (payment: WaitingPayment): RejectedPayment => {
  const { key, agreementCombinedKey, refusal } = payment;
  const { accountCombinedKey, transactionNoteSender, receiverName } = getRequest(payment);
  const { accountNumber, clearingNumber } = getAccount(accountCombinedKey);
  return {
    id: key,
    agreementCombinedKey,
    paymentDate: `${getPaymentDay(payment)}T00:00:00Z`,
    ownText: transactionNoteSender,
    debitAccount: { accountNumber, clearingNumber },
    receiver: { name: receiverName, ...('slip' in payment ? {} : getCreditAccount(payment)) },
    paymentType: getRejectedType(payment),
    originalAmount: getAmounts(payment).originalAmount,
    // What may have been carried out must not be sent again.
    ...(refusal
      ? {
          status: RejectedPaymentStatus.REJECTED,
          permissions: Object.values(RejectedPaymentPermission),
        }
      : {
          status: RejectedPaymentStatus.NO_ANSWER_EXT,
          permissions: [RejectedPaymentPermission.DELETE],
        }),
  };
};

const toFileItem = (file: DemoPaymentFile): FilePaymentItem => ({
  id: file.operationId,
  paymentItemCombinedKey: file.operationId,
  itemSource: PaymentItemSource.PAYMENTS_FILE,
  dateSortingKey: file.createdTimestamp,
  paymentsFile: {
    ...file,
    paymentsFileKey: file.operationId,
    agreementCombinedKey: file.agreement,
    fileName: file.fileName ?? '',
    permissions: [FilePaymentPermission.VIEW, FilePaymentPermission.DELETE],
  },
});

const toPaymentItem = (payment: WaitingPayment): PaymentItem => {
  const { key, source } = payment;
  const common = {
    id: key,
    paymentItemCombinedKey: key,
    dateSortingKey: getPaymentDay(payment),
  };
  switch (source) {
    case PaymentItemSource.SCAN_PAY:
      return { ...common, itemSource: source, scanAndPayItem: toScannedBill(payment) };
    case PaymentItemSource.REJECTED_PAYMENT:
      return { ...common, itemSource: source, rejectedPaymentItem: toReturnedPayment(payment) };
    default:
      return {
        ...common,
        itemSource: PaymentItemSource.OUTBOX,
        outboxItem: toOutboxItem(payment),
      };
  }
};

export const listPaymentItems: MakeReply = () =>
  replyFromRequest(
    ({ agreements }: ListPaymentItemsPayload): ListPaymentItemsResponse => ({
      items: [
        ...getOutbox()
          .filter(({ agreementCombinedKey }) => agreements.includes(agreementCombinedKey))
          .map(toPaymentItem),
        ...listPendingAgreements(agreements),
        ...getPaymentFiles()
          .filter(({ agreement }) => areFilesInOutbox() && agreements.includes(agreement))
          .map(toFileItem),
      ],
    }),
  );

export const getPaymentItem: MakeReply = () =>
  replyFromRequest((_, request): PaymentItemDetails => {
    const key = readFromUrl(request, 'GET_PAYMENT_ITEM', '[PAYMENT_ITEM_COMBINED_KEY]');
    const agreement = findPendingAgreementDetails(key);
    if (agreement) {
      return agreement;
    }
    if (getPaymentFiles().some(({ operationId }) => operationId === key)) {
      return { itemSource: PaymentItemSource.PAYMENTS_FILE, item: {} };
    }
    const payment = getOutbox().find((waiting) => waiting.key === key);
    if (!payment) {
      throw { statusCode: 404 };
    }
    const itemSource = payment.source ?? PaymentItemSource.OUTBOX;
    const voucher =
      itemSource === PaymentItemSource.SCAN_PAY ? toScannedBill(payment).voucher : undefined;
    const { currency, fullName } = getDemoCustomer();
    // An order that has replaced another one still names that one's key.
    const details = {
      outboxCombinedKey: key,
      rejectedReason: payment.refusal,
      signingInformation: { creator: { name: fullName } },
    };
    if ('abroad' in payment) {
      const foreignTransfer = { ...payment.abroad.foreignTransfer, ...details };
      return {
        itemSource,
        item: { type: PaymentItemDetailsType.FOREIGN_TRANSFER, foreignTransfer },
      };
    }
    return 'transfer' in payment
      ? {
          itemSource,
          item: {
            type: PaymentItemDetailsType.MONEY_TRANSFER,
            moneyTransfer: { ...payment.transfer, ...details },
          },
        }
      : {
          itemSource,
          item: {
            type: PaymentItemDetailsType.GIRO_PAYMENT,
            voucher,
            giroPayment: { currencyCode: currency, ...payment.slip, ...details },
          },
        };
  });

export const deletePaymentItems: MakeReply = () =>
  replyFromRequest(
    ({ items }: DeletePaymentItemsPayload): DeletePaymentItemsResponse => ({
      items: items.map((paymentItemCombinedKey) => ({
        paymentItemCombinedKey,
        status:
          (takeFromOutbox(paymentItemCombinedKey) ??
          takePendingAgreement(paymentItemCombinedKey) ??
          removePaymentFile(paymentItemCombinedKey))
            ? DeletePaymentItemStatus.SUCCESS
            : DeletePaymentItemStatus.IGNORED,
      })),
    }),
  );
