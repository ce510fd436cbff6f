/*
 * Searches, creates, changes and deletes the demo customer's saved receivers. New and changed
 * receivers pass through withPlainNumber first, so account numbers are saved as digits only. A
 * search filters by kind before it cuts out a page, so its totals count what was found and not all
 * receivers.
 */
import {
  type Receiver,
  type ReceiverPayload,
  ReceiverType,
  type SearchReceiversPayload,
} from '~/api/types/receivers';
import { getReceivers, saveReceiver } from '~/mocks/customer/receivers';
import type { MockRequest } from './MockRequest';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';
import { readFromUrl } from './readFromUrl';

/**
 * A type without an entry, such as ALL, does not filter at all.
 */
const kinds: Partial<Record<ReceiverType, keyof Receiver>> = {
  [ReceiverType.MONEY_TRANSFER]: 'moneyTransfer',
  [ReceiverType.GIRO_PAYMENT]: 'giroPayment',
  [ReceiverType.FOREIGN_TRANSFER]: 'foreignTransfer',
};

/** Some requests bring their paging in the query, and some everything. */
export const searchReceivers: MakeReply = () =>
  replyFromRequest((input: Partial<SearchReceiversPayload>, { params }: MockRequest) => {
    // The body wins over the query where both set a field, and a default applies where neither
    // does. Number() below evens out values that come as strings.
    const { receiverType = ReceiverType.ALL, page = 0, pageSize = 10 } = { ...params, ...input };
    const kind = kinds[receiverType as ReceiverType];
    const found = getReceivers().filter((receiver) => !kind || receiver[kind]);
    // Pages count from 0. With 23 found and a page size of 10, page 2 starts at index 20 and holds
    // the last three, and totalPages is 3.
    const first = Number(page) * Number(pageSize);
    return {
      content: found.slice(first, first + Number(pageSize)),
      page: Number(page),
      pageSize: Number(pageSize),
      totalCount: found.length,
      totalPages: Math.ceil(found.length / Number(pageSize)),
    };
  });

/** The app sends account numbers as the customer reads them. */
const withPlainNumber = (payload: ReceiverPayload): ReceiverPayload => {
  const { moneyTransfer } = payload;
  if (!moneyTransfer) {
    return payload;
  }
  const { creditAccount } = moneyTransfer;
  // Drops spaces, dots and other separators: "1234 56 789" becomes "123456789".
  const number = creditAccount.number.replace(/\D/g, '');
  return {
    ...payload,
    moneyTransfer: { ...moneyTransfer, creditAccount: { ...creditAccount, number } },
  };
};

export const createReceiver: MakeReply = () =>
  replyFromRequest((payload: ReceiverPayload) => saveReceiver(withPlainNumber(payload)));

export const updateReceiver: MakeReply = () =>
  replyFromRequest((payload: ReceiverPayload, request) => {
    // The id from the path is spread in last, so it wins over one in the payload.
    const id = Number(readFromUrl(request, 'UPDATE_RECEIVER', '[ID]'));
    return saveReceiver({ ...withPlainNumber(payload), id });
  });

export const deleteReceiver: MakeReply = () =>
  replyFromRequest((_, request) => {
    const id = Number(readFromUrl(request, 'DELETE_RECEIVER', '[ID]'));
    const receivers = getReceivers();
    const index = receivers.findIndex((receiver) => receiver.id === id);
    // An unknown id is passed over with the same empty reply. splice works in place, so deleting
    // relies on getReceivers handing out the stored list and not a copy.
    if (index >= 0) {
      receivers.splice(index, 1);
    }
    return {};
  });
