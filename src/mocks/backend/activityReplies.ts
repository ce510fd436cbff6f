import { FutureScheduledPaymentDetailsType } from '~/api/types/enums';
import {
  type FuturePayment,
  type FuturePaymentKeyPayload,
  FuturePaymentPermissions,
  FuturePaymentType,
  type ListFuturePaymentsResponse,
} from '~/api/types/futurePayments';
import type {
  ListTransactionsPayload,
  TarnTransaction,
  UpdateTransactionReconciliationStatusPayload,
} from '~/api/types/transactions';
import { futurePaymentDetailsOf } from '~/mocks/stubs/futurePayments/futurePaymentDetailsOf';
import { createFakerInstance } from '~/mocks/stubs/kit/FakeData';
import { transactionDetailStub } from '~/mocks/stubs/transactions/transactionDetailStub';
import { replyFromRequest } from './mockReplies';
import { readFromUrl } from './readFromUrl';
import { callStub, type MakeReply } from './stubReplies';
import { createTransactionHistory, createTransactionsReply } from './transactionHistory';

// Each account keeps its history, and details agree with the row that leads to them.
const histories = new Map<string, TarnTransaction[]>();
const listedFuturePayments = new Map<string, FuturePayment>();

const openHistory = (accountCombinedKey: string) => {
  const history = histories.get(accountCombinedKey) ?? createTransactionHistory(accountCombinedKey);
  histories.set(accountCombinedKey, history);
  return history;
};

const findTransaction = (key: string) =>
  [...histories.values()]
    .flat()
    .find(({ transactionCombinedKey }) => transactionCombinedKey === key);

const changeTransaction = (key: string, fields: Partial<TarnTransaction>) => {
  for (const history of histories.values()) {
    const index = history.findIndex(({ transactionCombinedKey }) => transactionCombinedKey === key);
    const transaction = history[index];
    if (transaction) {
      history[index] = { ...transaction, ...fields };
    }
  }
};

export const listTransactions: MakeReply = () =>
  replyFromRequest((payload: ListTransactionsPayload) =>
    createTransactionsReply(openHistory(payload.accountCombinedKey))(payload),
  );

/** Another key may mean another kind of transaction. */
const createFakeFor = (key: string) => createFakerInstance(Number.parseInt(key, 36) || 0);

export const getTransactionDetails: MakeReply = () =>
  replyFromRequest((_, request) => {
    const transactionCombinedKey = readFromUrl(
      request,
      'GET_TRANSACTION_DETAILS',
      '[TRANSACTIONCOMBINEDKEY]',
    );
    const details = transactionDetailStub({}, createFakeFor(transactionCombinedKey));
    const listed = findTransaction(transactionCombinedKey);
    const known = listed && {
      transactionText: listed.transactionText,
      customizedText: listed.customizedText ?? '',
      transactionAmount: listed.transactionAmount,
      originalAmount: listed.originalAmount,
      bookingDate: listed.bookingDate,
    };
    return {
      ...details,
      commonData: { ...details.commonData, ...known, transactionCombinedKey },
    };
  });

type TextUpdate = {
  readonly updateTransactionDetailsRequest: {
    readonly transactionCombinedKey: string;
    readonly transactionText: string;
  };
};

export const updateTransactionText: MakeReply = () =>
  replyFromRequest(({ updateTransactionDetailsRequest: request }: TextUpdate) => {
    changeTransaction(request.transactionCombinedKey, { customizedText: request.transactionText });
    return {};
  });

export const updateReconciliationStatus: MakeReply = () =>
  replyFromRequest((input: UpdateTransactionReconciliationStatusPayload) => {
    changeTransaction(input.transactionCombinedKey, { isReconciled: input.reconciled });
    return callStub('updateTransactionReconciliationStatusResponseStub');
  });

const { MONEY_TRANSFER, GIRO_PAYMENT, FOREIGN_TRANSFER, AVTALE_GIRO } =
  FutureScheduledPaymentDetailsType;
const typesWithForm = [MONEY_TRANSFER, GIRO_PAYMENT, FOREIGN_TRANSFER, AVTALE_GIRO];

/** Only payments that the app has a form for can be changed, and these can be deleted too. */
const withForm = (payment: FuturePayment, index: number): FuturePayment =>
  payment.permissions.includes(FuturePaymentPermissions.EDIT)
    ? {
        ...payment,
        permissions: [...payment.permissions, FuturePaymentPermissions.REJECT],
        paymentType: FuturePaymentType.SCHEDULED_PAYMENT,
        scheduledPaymentType: typesWithForm[index % typesWithForm.length],
      }
    : payment;

export const listFuturePayments: MakeReply = () =>
  replyFromRequest((input) => {
    const reply = callStub<ListFuturePaymentsResponse>('listFuturePaymentsResponse', input);
    const futurePayments = reply.futurePayments?.map(withForm) ?? [];
    for (const payment of futurePayments) {
      listedFuturePayments.set(payment.futurePaymentCombinedKey, payment);
    }
    return { futurePayments };
  });

export const getFuturePaymentDetails: MakeReply = (delay) =>
  replyFromRequest(({ futurePaymentCombinedKey }: FuturePaymentKeyPayload) => {
    const listed = listedFuturePayments.get(futurePaymentCombinedKey);
    return listed ? futurePaymentDetailsOf(listed) : callStub('getFuturePaymentDetailsResponse');
  }, delay);
