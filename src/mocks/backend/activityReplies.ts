import type {
  ListTransactionCombinedPostingsPayload,
  ListTransactionsPayload,
  TarnTransaction,
  UpdateTransactionReconciliationStatusPayload,
} from '~/api/types/transactions';
import { assertExists } from '~/base/assertExists';
import { createFakerInstance } from '~/mocks/stubs/kit/FakeData';
import {
  listCombinedPostingsResponseStub,
  updateTransactionReconciliationStatusResponseStub,
} from '~/mocks/stubs/transactions/combinedPostings';
import { transactionDetailStub } from '~/mocks/stubs/transactions/transactionDetailStub';
import { transactionDetailsOf } from '~/mocks/stubs/transactions/transactionDetailsOf';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';
import { readFromUrl } from './readFromUrl';
import {
  createCollectedTransactions,
  createTransactionHistory,
  createTransactionsReply,
} from './transactionHistory';

// Each account keeps its history, and details agree with the row that leads to them.
const histories = new Map<string, TarnTransaction[]>();

export const openHistory = (accountCombinedKey: string) => {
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

/** The payments of a collection are kept beside the histories, so that they have details too. */
const openCollection = (booking: TarnTransaction) => {
  const key = assertExists(booking.combinedPostingIdentifier);
  const collected = histories.get(key) ?? createCollectedTransactions(booking);
  histories.set(key, collected);
  return collected;
};

export const listCombinedPostings: MakeReply = () =>
  replyFromRequest((input: ListTransactionCombinedPostingsPayload) => {
    const booking = openHistory(input.accountCombinedKey).find(
      ({ combinedPostingIdentifier: identifier }) => identifier === input.combinedPostingIdentifier,
    );
    return booking
      ? {
          combinedPostings: openCollection(booking).map((transaction) => ({
            ...transaction,
            id: transaction.transactionCombinedKey,
            postingAmount: transaction.transactionAmount,
          })),
        }
      : listCombinedPostingsResponseStub(input);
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
    const fake = createFakeFor(transactionCombinedKey);
    const listed = findTransaction(transactionCombinedKey);
    if (listed) {
      return transactionDetailsOf(listed, fake);
    }
    const details = transactionDetailStub({}, fake);
    return { ...details, commonData: { ...details.commonData, transactionCombinedKey } };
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
    return updateTransactionReconciliationStatusResponseStub();
  });
