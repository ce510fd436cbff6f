import { FutureScheduledPaymentDetailsType } from '~/api/types/enums';
import {
  type FuturePayment,
  type FuturePaymentKeyPayload,
  FuturePaymentPermissions,
  FuturePaymentType,
  type ListFuturePaymentsResponse,
} from '~/api/types/futurePayments';
import type { ListTransactionsResponse, TarnTransaction } from '~/api/types/transactions';
import { futurePaymentDetailsOf } from '~/mocks/stubs/futurePayments/futurePaymentDetailsOf';
import { createFakerInstance } from '~/mocks/stubs/kit/FakeData';
import { transactionDetailStub } from '~/mocks/stubs/transactions/transactionDetailStub';
import { replyFromRequest } from './mockReplies';
import { readFromUrl } from './readFromUrl';
import { callStub, type MakeReply } from './stubReplies';

// Lists are made up for each request. Details have to agree with the row that leads to them.
const listedTransactions = new Map<string, TarnTransaction>();
const listedFuturePayments = new Map<string, FuturePayment>();

export const listTransactions: MakeReply = () =>
  replyFromRequest((input) => {
    const reply = callStub<ListTransactionsResponse>('transactionsResponse', input);
    for (const transaction of reply.transactionList ?? []) {
      listedTransactions.set(transaction.transactionCombinedKey, transaction);
    }
    return reply;
  });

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
    const listed = listedTransactions.get(transactionCombinedKey);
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
    const { transactionCombinedKey, transactionText: customizedText } = request;
    const listed = listedTransactions.get(transactionCombinedKey);
    if (listed) {
      listedTransactions.set(transactionCombinedKey, { ...listed, customizedText });
    }
    return {};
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
