/*
 * Answers requests about payments still to come: the list for an account, the parts of a collected
 * posting, the details, edits and deletions. The planned movements of the demo customer are the
 * state they share, and a movement's key serves as the payment's key throughout. Rows are made by
 * toFuturePayment, for the list as well as for the parts of a collection. An edit or a deletion is
 * handed to changeWhenSigned as a function, together with the operation it belongs to.
 */
import { Country } from '~/api/types/Country';
import {
  FutureScheduledPaymentDetailsType,
  SigningOperationReceiptItemType,
} from '~/api/types/enums';
import {
  type EditFutureGiroPaymentPayload,
  type EditFutureMoneyTransferPayload,
  type FuturePayment,
  type FuturePaymentKeyPayload,
  FuturePaymentPermissions,
  FuturePaymentType,
  type ListFuturePaymentsPayload,
  type ListFuturePaymentsResponse,
} from '~/api/types/futurePayments';
import { OutboxPaymentStatus, type SigningOperationReceiptItem } from '~/api/types/signing';
import { assertExists } from '~/base/assertExists';
import { dateUtc, toDateTimeString } from '~/base/helpers/dates';
import { findAccount, getAccount } from '~/mocks/customer/accounts';
import { getDemoCountry } from '~/mocks/customer/demoCountry';
import {
  changeFutureMovement,
  findFutureMovement,
  getCollectedMovements,
  getFutureMovements,
  removeFutureMovement,
} from '~/mocks/customer/futurePayments';
import { getDemoCustomer } from '~/mocks/customer/getDemoCustomer';
import { addAmounts, type DatedMovement, type MovementWay } from '~/mocks/customer/movements';
import {
  deleteFuturePaymentResponseStub,
  editFutureMoneyTransferResponseStub,
} from '~/mocks/stubs/futurePayments/futurePaymentChanges';
import { getFuturePaymentDetailsResponse } from '~/mocks/stubs/futurePayments/futurePaymentDetails';
import { money } from '~/mocks/stubs/kit/amounts';
import { listFuturePaymentCombinedPostingsResponseStub } from '~/mocks/stubs/transactions/combinedPostings';
import { describeFuturePayment } from './futurePaymentDetails';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';
import { changeWhenSigned } from './signedChanges';
import { createGiroData } from './transactionDetails';

/**
 * The inner type is filled for scheduled payments only and stays undefined for the others, which
 * toFuturePayment relies on when it sets the permissions.
 */
type Kind = Pick<FuturePayment, 'paymentType' | 'scheduledPaymentType'>;

const {
  SCHEDULED_PAYMENT,
  BS_AGREEMENT,
  AUTO_GIRO,
  REGULAR_PAYMENT,
  REPEATING_PENSION,
  RESERVATION,
} = FuturePaymentType;
const Type = FutureScheduledPaymentDetailsType;

const scheduled = (scheduledPaymentType: FutureScheduledPaymentDetailsType): Kind => ({
  paymentType: SCHEDULED_PAYMENT,
  scheduledPaymentType,
});

/** Each country collects its regular bills in its own way. */
const getBillKind = (): Kind => {
  switch (getDemoCountry()) {
    case Country.NO:
      return scheduled(Type.AVTALE_GIRO);
    case Country.SE:
      return { paymentType: AUTO_GIRO };
    default:
      return { paymentType: BS_AGREEMENT };
  }
};

/**
 * The cases have to match those of describeFuturePayment, or a row would name another type than
 * the details opened from it. A new kind of way therefore needs a case in both.
 */
const getKind = ({ way }: DatedMovement): Kind => {
  switch (way.kind) {
    case 'bill':
      return getBillKind();
    case 'standingOrder':
      return { paymentType: way.isPension ? REPEATING_PENSION : REGULAR_PAYMENT };
    case 'reservation':
      return { paymentType: RESERVATION };
    case 'transfer':
      return scheduled(Type.MONEY_TRANSFER);
    case 'slip':
      return scheduled(Type.GIRO_PAYMENT);
    case 'abroad':
      return scheduled(Type.FOREIGN_TRANSFER);
    case 'income':
      return scheduled(Type.PRE_NOTIFICATION);
    case 'collection':
      return scheduled(Type.COMBINED_POSTING);
    default:
      return scheduled(Type.SCHEDULED_PAYMENT);
  }
};

/** What the customer has ordered can be changed until its day. */
const changeableTypes: readonly (string | undefined)[] = [
  Type.MONEY_TRANSFER,
  Type.GIRO_PAYMENT,
  Type.FOREIGN_TRANSFER,
  Type.AVTALE_GIRO,
];

export const toFuturePayment = (
  accountCombinedKey: string,
  movement: DatedMovement,
): FuturePayment => {
  const kind = getKind(movement);
  const accountAmount = money(movement.value, getDemoCustomer().currency);
  // A kind without an inner type gives undefined, which isn't in the list. So a Norwegian bill,
  // AVTALE_GIRO, can be edited and rejected, while a Swedish one, AUTO_GIRO, can only be viewed.
  const isChangeable = changeableTypes.includes(kind.scheduledPaymentType);
  return {
    ...kind,
    futurePaymentCombinedKey: movement.key,
    accountCombinedKey,
    paymentDate: movement.date,
    creationDate: dateUtc().format('YYYY-MM-DD'),
    paymentText: movement.text,
    accountAmount,
    originalAmount: accountAmount,
    nativeAmount: accountAmount,
    transactionType: '',
    isCombinedPosting: movement.way.kind === 'collection',
    externalReferences: movement.externalReferences,
    permissions: isChangeable
      ? [FuturePaymentPermissions.EDIT, FuturePaymentPermissions.REJECT]
      : [FuturePaymentPermissions.VIEW],
  };
};

/** With what each payment leaves on the account, if those before it are made. */
export const listFuturePayments: MakeReply = () =>
  replyFromRequest(
    ({ accountCombinedKey }: ListFuturePaymentsPayload): ListFuturePaymentsResponse => {
      // The balance is carried from one payment to the next, so the movements must be walked
      // through in their order. Starting from 1000, payments of -200 and -300 leave 800 and 500.
      // An account that isn't found starts from 0.
      let balance = findAccount(accountCombinedKey)?.accountBalance.balance.decimalValue ?? 0;
      const payments = getFutureMovements(accountCombinedKey).map((movement, sortingKey) => {
        balance = addAmounts(balance, movement.value);
        const accountBalance = money(balance, getDemoCustomer().currency);
        return { ...toFuturePayment(accountCombinedKey, movement), accountBalance, sortingKey };
      });
      // Norwegian banks have a list of their own for reservations.
      const hasReservations = getDemoCountry() !== Country.NO;
      // The filter comes after the balances have been worked out. In Norway a reservation is
      // therefore left out of the list but still counts in the balances after it, and the sorting
      // keys may skip a number, such as 0 and 2.
      return {
        futurePayments: payments.filter(
          ({ paymentType }) => hasReservations || paymentType !== RESERVATION,
        ),
      };
    },
  );

export const listFutureCombinedPostings: MakeReply = () =>
  replyFromRequest(({ futurePaymentCombinedKey }: FuturePaymentKeyPayload) => {
    const collection = findFutureMovement(futurePaymentCombinedKey);
    // An unknown key and a payment that isn't a collection both get the stub's reply instead of an
    // error.
    if (collection?.movement.way.kind !== 'collection') {
      return listFuturePaymentCombinedPostingsResponseStub();
    }
    const { accountCombinedKey, movement } = collection;
    // The parts are told as belonging to the account on which the collection was found.
    return {
      combinedPostings: getCollectedMovements(movement).map((part) =>
        toFuturePayment(accountCombinedKey, part),
      ),
    };
  });

export const getFuturePaymentDetails: MakeReply = (delay) =>
  replyFromRequest(({ futurePaymentCombinedKey }: FuturePaymentKeyPayload) => {
    const planned = findFutureMovement(futurePaymentCombinedKey);
    // A key that no planned movement has is answered with the stub's details.
    return planned
      ? describeFuturePayment(planned.accountCombinedKey, planned.movement)
      : getFuturePaymentDetailsResponse();
  }, delay);

/**
 * One shape for edits of both money transfers and giro payments. The day may come as transferDate
 * or paymentDate, and the giro fields may be missing, so the functions below have to handle their
 * absence.
 */
type Edit = Omit<EditFutureMoneyTransferPayload, 'transferDate'> &
  Partial<EditFutureMoneyTransferPayload & EditFutureGiroPaymentPayload>;

const changeWay = (way: MovementWay, edit: Edit): MovementWay => {
  const { creditAccount, giroNumber, kid, ocr, advisText } = edit;
  if (way.kind === 'transfer') {
    // The new account is laid over the old receiver, so fields it doesn't have stay as they were,
    // and without a creditAccount nothing changes.
    const to = { ...way.to, ...creditAccount };
    // The stored name belongs to the old account number. When 111 is changed to 222, the receiver
    // is called 222, since the old name would point to the wrong one.
    const name = to.accountNumber === way.to.accountNumber ? way.to.name : to.accountNumber;
    return { ...way, to: { ...to, name }, message: edit.transactionNoteReceiver ?? way.message };
  }
  // Without any of them, it is only about the amount and the day.
  if (way.kind === 'slip' && (giroNumber || ocr || advisText)) {
    // A slip without data of its own starts from what its key gives, which is where the giro type
    // comes from, as the edit isn't asked for it. The old giro number stays if none is sent, while
    // kid, ocr and advisText are taken from the edit as they come, even when missing.
    const { giroData = createGiroData(edit.futurePaymentCombinedKey) } = way;
    const { giroType } = giroData;
    return {
      ...way,
      giroData: {
        giroType,
        giroNumber: giroNumber ?? giroData.giroNumber,
        kid: kid || undefined,
        ocr,
        advisText,
      },
    };
  }
  return way;
};

/** What is left out stays; a payment whose text is deleted is called after its receiver. */
const changeText = ({ text, way }: DatedMovement, { transactionNoteSender }: Edit) => {
  const receiver = way.kind === 'transfer' ? way.to.name : 'creditor' in way && way.creditor;
  // A new note wins. A deleted one gives the receiver's name, or the old text when the kind of
  // payment has no receiver to name, and a note that wasn't sent leaves the old text.
  return transactionNoteSender || (transactionNoteSender === '' && receiver) || text;
};

/**
 * Takes the edit first and the movement later, so that changeFutureMovement can be given the
 * function that remains. The amount is stored as money going out whatever its sign: 250 and -250
 * both become -250. If neither date is sent, the movement keeps its own.
 */
const applyEdit =
  (edit: Edit) =>
  (movement: DatedMovement): DatedMovement => ({
    ...movement,
    value: -Math.abs(edit.amount),
    date: toDateTimeString(edit.transferDate ?? edit.paymentDate ?? movement.date),
    text: changeText(movement, edit),
    way: changeWay(movement.way, edit),
  });

const findGiroNumber = (
  { futurePaymentCombinedKey }: Edit,
  way: MovementWay | undefined,
): string | undefined => {
  // The sources are those the details use: the stored data or the key for a slip, and the
  // creditor's name for a bill. Other kinds have no giro number.
  switch (way?.kind) {
    case 'slip':
      return (way.giroData ?? createGiroData(futurePaymentCombinedKey)).giroNumber;
    case 'bill':
      return createGiroData(way.creditor).giroNumber;
    default:
      return undefined;
  }
};

/** Names the receiver also when the change is only about the amount, the day or the texts. */
const createReceiptItem = (edit: Edit): SigningOperationReceiptItem => {
  const { accountName, accountNumber, clearingNumber } = getAccount(edit.accountCombinedKey);
  const way = findFutureMovement(edit.futurePaymentCombinedKey)?.movement.way;
  // A new receiver in the edit goes before the stored one. Whether there is one decides the rest
  // of the receipt: with it the item is a money transfer that names an account, without it a giro
  // that names a number instead.
  const to = edit.creditAccount ?? (way?.kind === 'transfer' ? way.to : undefined);
  const type = to
    ? SigningOperationReceiptItemType.MONEYTRANSFER
    : SigningOperationReceiptItemType.GIRO;
  return {
    isSuccess: true,
    type,
    executionResult: {
      type,
      status: OutboxPaymentStatus.APPROVED,
      from: { accountName, bankAccountNumber: { accountNumber, clearingNumber } },
      to: to && { accountNumber: to.accountNumber, clearingNumber: to.clearingNumber },
      giroNumber: to ? undefined : (edit.giroNumber ?? findGiroNumber(edit, way)),
      nativeAmount: money(edit.amount, getDemoCustomer().currency),
    },
  };
};

export const editFuturePayment: MakeReply = () =>
  replyFromRequest((edit: Edit) => {
    const reply = editFutureMoneyTransferResponseStub();
    // The change is tied to the first operation alone, and the others are returned as they were. A
    // missing or empty list leaves operation undefined, which assertExists has to catch.
    const [operation, ...others] = reply.bundleOperationsToApprove ?? [];
    const { futurePaymentCombinedKey, accountCombinedKey } = edit;
    const change = () =>
      changeFutureMovement(futurePaymentCombinedKey, accountCombinedKey, applyEdit(edit));
    // The receipt item is an argument, so it is made before changeWhenSigned is entered. It reads
    // the stored payment as it is when the edit arrives and takes the new values from the edit
    // itself.
    const signed = changeWhenSigned(assertExists(operation), change, createReceiptItem(edit));
    return { ...reply, bundleOperationsToApprove: [signed, ...others] };
  });

export const deleteFuturePayment: MakeReply = () =>
  replyFromRequest(({ futurePaymentCombinedKey }: FuturePaymentKeyPayload) =>
    changeWhenSigned(deleteFuturePaymentResponseStub(), () =>
      removeFutureMovement(futurePaymentCombinedKey),
    ),
  );
