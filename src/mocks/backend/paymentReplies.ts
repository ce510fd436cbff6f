/*
 * Takes orders for payments and turns them into something that can be signed. The same function
 * answers each kind: it checks for duplicates, limit and cover, saves the receiver, puts the
 * payment into the outbox and returns the operation whose signing carries it out. A failed check
 * throws before anything is stored, so a refused order leaves neither a receiver nor an outbox
 * item. The kind of a payment is told by which key it holds: transfer, slip or abroad.
 */
import { getBankDay } from '~/api/queries/payments/bankClock';
import { SigningOperationReceiptItemType } from '~/api/types/enums';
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
import {
  carryOut,
  getAmounts,
  getCreditAccount,
  getPaymentDay,
  getRequest,
  isBetweenOwnAccounts,
  isSignedAlready,
  type OrderedPayment,
  putIntoOutbox,
} from '~/mocks/customer/outbox';
import { saveReceiver } from '~/mocks/customer/receivers';
import { requireCover } from '~/mocks/customer/requireCover';
import { signingBundleOperationStub } from '~/mocks/stubs/signing/signingBundleOperationStub';
import { getPaymentLimit } from './customerReplies';
import { toSavedReceiver } from './foreignTransferChecks';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';
import { changeWhenSigned } from './signedChanges';

/**
 * Throws an object shaped like an error reply, not an Error, and so never returns. The client
 * shows both parts joined, as in "EB00999:KSOP651E".
 */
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
  // Nothing is saved unless the order asks for it and gives a name; an empty name counts as none.
  if (!updateReceiver || !name) {
    return;
  }
  if ('abroad' in payment) {
    saveReceiver({ id, name, foreignTransfer: toSavedReceiver(payment.abroad.foreignTransfer) });
  } else if ('slip' in payment) {
    saveReceiver({ id, name, giroPayment: { giroData: payment.slip.giroData } });
  } else {
    // A saved receiver calls the account number "number", where the transfer calls it
    // "accountNumber".
    const { accountNumber: number, clearingNumber } = payment.transfer.creditAccount;
    saveReceiver({ id, name, moneyTransfer: { creditAccount: { number, clearingNumber } } });
  }
};

const createReceiptItem = (payment: OrderedPayment): SigningOperationReceiptItem => {
  const { accountName } = getAccount(getRequest(payment).accountCombinedKey);
  const { nativeAmount } = getAmounts(payment);
  const result = { status: OutboxPaymentStatus.COMPLETED, from: { accountName }, nativeAmount };
  // A payment abroad has no slip, so it gets the receipt of a money transfer.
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
  const { action, accountCombinedKey, amount, acceptDuplicate } = getRequest(payment);
  if (!acceptDuplicate && isSignedAlready(payment)) {
    refuse(getDuplicateCode(payment));
  }
  // An amount of exactly the limit still passes, and moving money between own accounts is not
  // limited.
  if (!isBetweenOwnAccounts(payment) && amount > getPaymentLimit()) {
    refuse('KSOB113E');
  }
  // A saved payment, or one for after the current bank day, needs no cover yet. With 1000 to
  // dispose of, 1001 for today is refused, but the same amount for a later day goes through.
  if (action !== PaymentAction.SAVE && getPaymentDay(payment) <= getBankDay()) {
    requireCover(
      getAccount(accountCombinedKey).accountBalance.balanceDisposable.decimalValue,
      amount,
    );
  }
  saveReceiverOf(payment);
  // The key ties the signature to this outbox item. A saved payment gets one too, but nothing to
  // sign.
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
