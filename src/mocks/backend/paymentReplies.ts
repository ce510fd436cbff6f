import {
  PaymentItemDetailsType,
  PaymentItemSource,
  SigningOperationReceiptItemType,
} from '~/api/types/enums';
import {
  DeletePaymentItemStatus,
  type DeletePaymentItemsPayload,
  type DeletePaymentItemsResponse,
  type ListPaymentItemsPayload,
  type ListPaymentItemsResponse,
  type OutboxItem,
  OutboxItemPermission,
  OutboxType,
  type PaymentItemDetails,
} from '~/api/types/paymentItems';
import {
  type CreateGiroPaymentRequest,
  type CreateMoneyTransferRequest,
  PaymentAction,
} from '~/api/types/payments';
import {
  type ApprovableSigningBundleOperations,
  OutboxPaymentStatus,
  type SigningOperationReceiptItem,
} from '~/api/types/signing';
import { getAccount } from '~/mocks/customer/accounts';
import { getDemoCustomer } from '~/mocks/customer/getDemoCustomer';
import {
  carryOut,
  getCreditAccount,
  getOutbox,
  getPaymentDay,
  getRequest,
  isBetweenOwnAccounts,
  isSignedAlready,
  type OrderedPayment,
  putIntoOutbox,
  takeFromOutbox,
  type WaitingPayment,
} from '~/mocks/customer/outbox';
import { saveReceiver } from '~/mocks/customer/receivers';
import { money } from '~/mocks/stubs/kit/amounts';
import { signingBundleOperationStub } from '~/mocks/stubs/signing/signingBundleOperationStub';
import { getPaymentLimit } from './customerReplies';
import { toSavedReceiver } from './foreignTransferChecks';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';
import { readFromUrl } from './readFromUrl';
import { changeWhenSigned } from './signedChanges';

const refuse = (subCode: string): never => {
  throw { body: { code: 'EB00999', extensions: { subCode } } };
};

const getDuplicateCode = (payment: OrderedPayment) => {
  if ('abroad' in payment) {
    return 'KSOB155E';
  }
  return 'transfer' in payment ? 'KSOP651E' : 'KSOP665E';
};

const saveReceiverOf = (payment: OrderedPayment) => {
  const { receiverId: id, receiverName: name, updateReceiver } = getRequest(payment);
  if (!updateReceiver || !name) {
    return;
  }
  if ('abroad' in payment) {
    saveReceiver({ id, name, foreignTransfer: toSavedReceiver(payment.abroad.foreignTransfer) });
  } else if ('slip' in payment) {
    saveReceiver({ id, name, giroPayment: { giroData: payment.slip.giroData } });
  } else {
    const { accountNumber: number, clearingNumber } = payment.transfer.creditAccount;
    saveReceiver({ id, name, moneyTransfer: { creditAccount: { number, clearingNumber } } });
  }
};

const createReceiptItem = (payment: OrderedPayment): SigningOperationReceiptItem => {
  const { accountCombinedKey, amount } = getRequest(payment);
  const { accountName } = getAccount(accountCombinedKey);
  const nativeAmount = money(amount, getDemoCustomer().currency);
  const result = { status: OutboxPaymentStatus.COMPLETED, from: { accountName }, nativeAmount };
  return 'slip' in payment
    ? {
        isSuccess: true,
        type: SigningOperationReceiptItemType.GIRO,
        executionResult: { ...result, giroNumber: payment.slip.giroData.giroNumber },
      }
    : {
        isSuccess: true,
        type: SigningOperationReceiptItemType.MONEYTRANSFER,
        executionResult: { ...result, to: getCreditAccount(payment) },
      };
};

/** Until it is signed, a payment waits in the outbox; one that is saved for later stays there. */
export const answerOrder = (payment: OrderedPayment): ApprovableSigningBundleOperations => {
  const { action, amount, acceptDuplicate } = getRequest(payment);
  if (!acceptDuplicate && isSignedAlready(payment)) {
    refuse(getDuplicateCode(payment));
  }
  if (!isBetweenOwnAccounts(payment) && amount > getPaymentLimit()) {
    refuse('KSOB113E');
  }
  saveReceiverOf(payment);
  const { key } = putIntoOutbox(payment);
  return {
    outboxCombinedKey: key,
    bundleOperationsToApprove:
      action === PaymentAction.SAVE
        ? []
        : [
            changeWhenSigned(
              signingBundleOperationStub(),
              () => carryOut(key),
              createReceiptItem(payment),
            ),
          ],
  };
};

export const createMoneyTransfer: MakeReply = () =>
  replyFromRequest((transfer: CreateMoneyTransferRequest) => answerOrder({ transfer }));

export const createGiroPayment: MakeReply = () =>
  replyFromRequest((slip: CreateGiroPaymentRequest) => answerOrder({ slip }));

const getStatus = ({ refusal, isHalfSigned }: WaitingPayment) => {
  if (refusal) {
    return OutboxPaymentStatus.REJECTED;
  }
  return isHalfSigned
    ? OutboxPaymentStatus.WAITING_FOR_2ND_SIGNING
    : OutboxPaymentStatus.WAITING_FOR_SIGNING;
};
const toOutboxItem = (payment: WaitingPayment): OutboxItem => {
  const { key, agreementCombinedKey } = payment;
  const { accountCombinedKey, amount, transactionNoteSender, receiverName, externalReferences } =
    getRequest(payment);
  const { accountNumber, clearingNumber } = getAccount(accountCombinedKey);
  const order = { debitAccount: { accountNumber, clearingNumber }, transactionNoteSender };
  const originalAmount = money(amount, getDemoCustomer().currency);
  return {
    outboxCombinedKey: key,
    agreementCombinedKey,
    outboxStatus: getStatus(payment),
    outboxType: OutboxType.OBXT,
    dueDate: getPaymentDay(payment),
    permissions: payment.isHalfSigned
      ? [OutboxItemPermission.DELETE]
      : Object.values(OutboxItemPermission),
    originalAmount,
    nativeAmount: originalAmount,
    externalReferences,
    ...('slip' in payment
      ? {
          giroPayment: {
            ...order,
            creditorName: receiverName,
            giroNumber: payment.slip.giroData.giroNumber,
          },
        }
      : { accountToAccount: { ...order, creditAccount: getCreditAccount(payment) } }),
  };
};

export const listPaymentItems: MakeReply = () =>
  replyFromRequest(
    ({ agreements }: ListPaymentItemsPayload): ListPaymentItemsResponse => ({
      items: getOutbox()
        .filter(({ agreementCombinedKey }) => agreements.includes(agreementCombinedKey))
        .map((payment) => ({
          id: payment.key,
          paymentItemCombinedKey: payment.key,
          itemSource: PaymentItemSource.OUTBOX,
          dateSortingKey: getPaymentDay(payment),
          outboxItem: toOutboxItem(payment),
        })),
    }),
  );

export const getPaymentItem: MakeReply = () =>
  replyFromRequest((_, request): PaymentItemDetails => {
    const key = readFromUrl(request, 'GET_PAYMENT_ITEM', '[PAYMENT_ITEM_COMBINED_KEY]');
    const payment = getOutbox().find((waiting) => waiting.key === key);
    if (!payment) {
      throw { statusCode: 404 };
    }
    const itemSource = PaymentItemSource.OUTBOX;
    const { currency, fullName } = getDemoCustomer();
    const details = {
      outboxCombinedKey: key,
      currencyCode: currency,
      rejectedReason: payment.refusal,
      signingInformation: { creator: { name: fullName } },
    };
    if ('abroad' in payment) {
      const { currencyCode, ...otherDetails } = details;
      const foreignTransfer = {
        ...otherDetails,
        ...payment.abroad.foreignTransfer,
        outboxCombinedKey: key,
      };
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
            moneyTransfer: { ...details, ...payment.transfer },
          },
        }
      : {
          itemSource,
          item: {
            type: PaymentItemDetailsType.GIRO_PAYMENT,
            giroPayment: { ...details, ...payment.slip },
          },
        };
  });

export const deletePaymentItems: MakeReply = () =>
  replyFromRequest(
    ({ items }: DeletePaymentItemsPayload): DeletePaymentItemsResponse => ({
      items: items.map((paymentItemCombinedKey) => ({
        paymentItemCombinedKey,
        status: takeFromOutbox(paymentItemCombinedKey)
          ? DeletePaymentItemStatus.SUCCESS
          : DeletePaymentItemStatus.IGNORED,
      })),
    }),
  );
