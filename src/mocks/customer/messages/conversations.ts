/*
 * Plays the customer's mailbox with the bank: it makes four conversations on first use, then
 * lists, reads and extends them in place. What is visible and what is unread is worked out from
 * timestamps at each call, so the bank's answer can be stored together with the customer's message
 * and appear later without a timer. A conversation needs a visible message before it can be
 * described as a thread.
 */
import type {
  CreateMessagePayload,
  CreateThreadPayload,
  MessageThread,
  ThreadMessage,
} from '~/api/types/messages';
import { assertExists } from '~/base/assertExists';
import { getDemoCustomer } from '~/mocks/customer/getDemoCustomer';
import { keep } from '~/mocks/customer/keep';
import {
  MOCK_AGREEMENT_COMBINED_KEY_BUSINESS_A,
  MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A,
  MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_B,
} from '~/mocks/stubs/agreements/mockAgreements';
import { DEMO_BRANCH, DemoAdvisor, getAdvisorName } from './advisors';
import { getUploadedFileName } from './attachments';
import { getBankTexts } from './bankTexts';
import { DemoCategory } from './categories';

type Conversation = Pick<
  MessageThread,
  'threadKey' | 'subject' | 'categoryId' | 'isPrivate' | 'advisorKey' | 'advisorBranchKey'
> & {
  readonly agreementCombinedKey: string;
  /** The oldest first. Answers of the bank can lie in the future: nobody sees them before. */
  readonly messages: ThreadMessage[];
  /** When the customer has last read them. */
  readAt: number;
};

const HOUR = 60 * 60 * 1000;
const ANSWER_TIME = 8000;

/**
 * One counter serves threads and messages: if the first four conversations come first, the keys
 * run thread-1, message-2, message-3, message-4, thread-5. A new thread may take its key before
 * those four exist, and sharing the counter keeps them apart.
 */
const getKeys = keep(() => ({ last: 0 }));
const createKey = (kind: string) => {
  const keys = getKeys();
  keys.last += 1;
  return `${kind}-${keys.last}`;
};

type Written = {
  readonly body: string;
  readonly time: number;
  readonly files?: readonly { readonly fileKey: string; readonly fileName: string }[];
  readonly byMe?: boolean;
};

/**
 * Appends to the conversation's own array, so whoever holds the conversation sees the message at
 * once. The author's name is stored as text and does not follow a later change of names.
 */
const addMessage = (
  { threadKey, advisorKey, messages }: Conversation,
  { body, time, files = [], byMe = false }: Written,
) => {
  const createdTimestamp = new Date(time).toISOString();
  const message: ThreadMessage = {
    messageKey: createKey('message'),
    threadKey,
    body,
    createdByMe: byMe,
    createdByName: byMe ? getDemoCustomer().fullName : getAdvisorName(advisorKey),
    createdTimestamp,
    attachments: files.map(({ fileKey, fileName }) => ({
      attachmentKey: fileKey,
      filename: fileName,
      createdTimestamp,
    })),
  };
  messages.push(message);
  return message;
};

/**
 * With readAt at 0, each visible message of the bank counts as unread until a later time is set.
 */
const startConversation = (facts: Omit<Conversation, 'threadKey' | 'messages' | 'readAt'>) => ({
  ...facts,
  threadKey: createKey('thread'),
  messages: [],
  readAt: 0,
});

const createConversations = (): Conversation[] => {
  const now = Date.now();
  const { loan, card, savings, credit } = getBankTexts();
  const aboutLoan = startConversation({
    subject: loan.subject,
    categoryId: DemoCategory.LOANS,
    isPrivate: false,
    advisorKey: DemoAdvisor.OWN,
    agreementCombinedKey: MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A,
  });
  addMessage(aboutLoan, { body: loan.question, time: now - 30 * HOUR, byMe: true });
  addMessage(aboutLoan, { body: loan.answer, time: now - 28 * HOUR });
  addMessage(aboutLoan, {
    body: loan.offer,
    time: now - 2 * HOUR,
    files: [{ fileKey: 'offer', fileName: loan.offerFile }],
  });

  const aboutCard = startConversation({
    subject: card.subject,
    categoryId: DemoCategory.CARDS,
    isPrivate: true,
    advisorBranchKey: DEMO_BRANCH,
    agreementCombinedKey: MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A,
  });
  addMessage(aboutCard, {
    body: card.question,
    time: now - 220 * HOUR,
    files: [{ fileKey: 'receipt', fileName: card.receiptFile }],
    byMe: true,
  });
  addMessage(aboutCard, { body: card.answer, time: now - 196 * HOUR });
  addMessage(aboutCard, { body: card.thanks, time: now - 195 * HOUR, byMe: true });

  const aboutSavings = startConversation({
    subject: savings.subject,
    categoryId: DemoCategory.SAVINGS,
    isPrivate: false,
    advisorKey: DemoAdvisor.PARTNER,
    agreementCombinedKey: MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_B,
  });
  addMessage(aboutSavings, { body: savings.question, time: now - 500 * HOUR, byMe: true });
  addMessage(aboutSavings, { body: savings.answer, time: now - 480 * HOUR });

  const aboutCredit = startConversation({
    subject: credit.subject,
    categoryId: DemoCategory.ACCOUNTS,
    isPrivate: false,
    advisorKey: DemoAdvisor.COMPANY,
    agreementCombinedKey: MOCK_AGREEMENT_COMBINED_KEY_BUSINESS_A,
  });
  addMessage(aboutCredit, { body: credit.question, time: now - 50 * HOUR, byMe: true });
  addMessage(aboutCredit, { body: credit.answer, time: now - 26 * HOUR });

  // Falls between messages of the bank: the loan offer (2 hours old) and the credit answer (26
  // hours) are newer and begin as unread, while the loan answer (28 hours) is already read.
  const yesterday = now - 27 * HOUR;
  // The copies get their own readAt but share the message arrays filled above.
  return [aboutLoan, aboutCard, aboutSavings, aboutCredit].map((conversation) => ({
    ...conversation,
    readAt: yesterday,
  }));
};

const getConversations = keep(createConversations);

const getConversation = (threadKey: string) =>
  assertExists(
    getConversations().find((conversation) => conversation.threadKey === threadKey),
    'Expected a thread of the demo',
  );

const getTime = ({ createdTimestamp }: ThreadMessage) => Date.parse(createdTimestamp);

/**
 * A message due at this very millisecond is visible, so one that was just written shows at once.
 */
const getVisibleMessages = ({ messages }: Conversation) =>
  messages.filter((message) => getTime(message) <= Date.now());

/**
 * The customer's own messages do not count, nor do answers that are still to come.
 */
const countUnread = (conversation: Conversation) =>
  getVisibleMessages(conversation).filter(
    (message) => !message.createdByMe && getTime(message) > conversation.readAt,
  ).length;

const describe = (conversation: Conversation): MessageThread => {
  const { threadKey, subject, categoryId, isPrivate, advisorKey, advisorBranchKey } = conversation;
  const messages = getVisibleMessages(conversation);
  const first = assertExists(messages[0]);
  const last = assertExists(messages.at(-1));
  // An advisor or branch key that is missing is left out of the reply, not set to undefined.
  return {
    threadKey,
    subject,
    categoryId,
    isPrivate,
    ...(advisorKey && { advisorKey }),
    ...(advisorBranchKey && { advisorBranchKey }),
    readOnly: false,
    createdByName: first.createdByName,
    createdTimestamp: first.createdTimestamp,
    hasAttachments: messages.some(({ attachments }) => attachments.length > 0),
    hasUnreadMessages: countUnread(conversation) > 0,
    lastMessageAuthor: last.createdByName,
    lastMessageBody: last.body,
    lastMessageDateTime: last.createdTimestamp,
  };
};

/** The newest first. */
export const listThreads = (agreements: readonly string[]) =>
  getConversations()
    .filter(({ agreementCombinedKey }) => agreements.includes(agreementCombinedKey))
    .map(describe)
    .sort((a, b) => Date.parse(b.lastMessageDateTime) - Date.parse(a.lastMessageDateTime));

/**
 * Counts messages, not threads. At the start, the first private agreement and the first company's
 * give 1 each and the second private one gives 0.
 */
export const countUnreadMessages = (agreements: readonly string[]) =>
  getConversations()
    .filter(({ agreementCombinedKey }) => agreements.includes(agreementCombinedKey))
    .reduce((count, conversation) => count + countUnread(conversation), 0);

/** Who asks for the messages of a thread has read them. */
export const readMessages = (threadKey: string) => {
  const conversation = getConversation(threadKey);
  // An answer still to come has a later time than this, so it counts as unread once it appears,
  // even if the thread was read while it was pending.
  conversation.readAt = Date.now();
  return getVisibleMessages(conversation);
};

/**
 * Stores the customer's message and the bank's standard answer in one go. Both start from the same
 * now, so the answer becomes visible 8000 ms after the message. Only the customer's message is
 * returned.
 */
const write = (conversation: Conversation, body: string, fileKeys: readonly string[]) => {
  const now = Date.now();
  const message = addMessage(conversation, {
    body,
    time: now,
    files: fileKeys.map((fileKey) => ({ fileKey, fileName: getUploadedFileName(fileKey) })),
    byMe: true,
  });
  addMessage(conversation, { body: getBankTexts().reply, time: now + ANSWER_TIME });
  return message;
};

export const createMessage = ({ threadKey, body, fileKeys }: CreateMessagePayload) =>
  write(getConversation(threadKey), body, fileKeys);

export const createThread = ({ messageBody, fileKeys, ...facts }: CreateThreadPayload) => {
  const conversation = startConversation(facts);
  getConversations().push(conversation);
  // Has to come before describe, which needs a visible first message. The bank's answer is not due
  // yet, so the new thread normally shows the customer's own text as its last message.
  write(conversation, messageBody, fileKeys);
  return describe(conversation);
};
