/*
 * Makes threads and messages, and remembers which messages belong to which thread. Listing a
 * thread fills the cache on the first request, and a reply is added to the same cache, so that the
 * next listing shows it. The single stubs keep no state; the cache and the generator of message
 * keys live as long as the module.
 */
import type {
  CreateMessagePayload,
  ListMessagesResponse,
  ListThreadsResponse,
  MessageThread,
  ThreadMessage,
} from '~/api/types/messages';
import { MOCK_USER_INFORMATION_FULL_NAME } from '~/mocks/stubs/agreements/mockAgreements';
import { createFakerInstance } from '~/mocks/stubs/kit/FakeData';
import { acceptableMockNames } from '~/mocks/stubs/kit/sampleValues';
import { stub } from '~/mocks/stubs/kit/stub';
import { ALLOWED_FILE_EXTENSIONS_MOCK } from './communicationAttachments';

const LAST_DAY = '2021-04-01';
const ADVISOR_KEY = 'ZGVtby1hZHZpc29yLWNvbWJpbmVkLWtleS1vZi10aGUtdGFybi1iYW5rLTAwMDAx';

export const messageStub = stub<ThreadMessage>((fake, overrides) => {
  const threadKey = fake.uuid();
  const messageKey = fake.uuid();
  // Settled before the record, because the author's name depends on it. With `??` an override of
  // false counts as an answer and is not drawn anew.
  const createdByMe = overrides.createdByMe ?? fake.coin();
  const createdTimestamp = String(fake.past(1, LAST_DAY));
  return {
    threadKey,
    messageKey,
    createdByMe,
    createdTimestamp,
    createdByName: createdByMe ? MOCK_USER_INFORMATION_FULL_NAME : fake.fullName(),
    body: fake.sentence(),
    attachments: Array.from({ length: fake.whole(0, 3) }, () => ({
      attachmentKey: fake.uuid(),
      createdTimestamp,
      filename: `${fake.adjective()}${fake.pick(ALLOWED_FILE_EXTENSIONS_MOCK)}`,
    })),
    ...overrides,
  };
});

export const threadStub = stub<MessageThread>((fake, overrides) => {
  const threadKey = fake.uuid();
  const createdTimestamp = fake.past(1, LAST_DAY).toISOString();
  // Serves as creator and as last author, so the two agree unless an override changes one of them.
  const createdByName = fake.pick(acceptableMockNames);
  const thread = {
    threadKey,
    createdTimestamp,
    createdByName,
    subject: fake.words(),
    categoryId: fake.whole(1, 100),
    hasUnreadMessages: fake.coin(),
    hasAttachments: fake.coin(),
    lastMessageDateTime: fake.past(1, LAST_DAY).toISOString(),
    lastMessageAuthor: createdByName,
    lastMessageBody: fake.paragraph(),
    readOnly: fake.coin(),
    isPrivate: fake.coin(),
  };
  // One draw for both advisor fields: either both hold the key or both are undefined.
  const advisorKey = fake.pick([ADVISOR_KEY, undefined]);
  return { ...thread, advisorKey, advisorBranchKey: advisorKey, ...overrides };
});

/** Nine times the same thread. */
export const threadListStub = () => Array.from({ length: 9 }, () => threadStub());

export const listThreadsResponse = stub<ListThreadsResponse>((_fake, overrides) => ({
  threads: threadListStub(),
  ...overrides,
}));

export const createThreadResponse = threadStub;

/** Threads keep their messages, and what the customer writes, for as long as the app runs. */
class MessageCache {
  /**
   * Messages by thread key, oldest entry first in the order they were added. The lists are
   * replaced, never changed in place.
   */
  readonly map = new Map<string, readonly ThreadMessage[]>();
  readonly #fake = createFakerInstance();

  getMessages(threadKey: string): readonly ThreadMessage[] {
    // A thread not seen before gets 1 to 20 messages. They share the generator of the cache, as
    // otherwise all would be alike.
    const messages =
      this.map.get(threadKey) ??
      Array.from({ length: this.#fake.whole(1, 20) }, () => messageStub({ threadKey }, this.#fake));
    // Without this the next request would draw other messages for the same thread.
    this.map.set(threadKey, messages);
    return messages;
  }

  addMessage(message: ThreadMessage, threadKey: string) {
    // A new list, so that one handed out earlier does not grow. A thread that was never listed
    // starts with this message alone and gets no drawn ones later.
    this.map.set(threadKey, [...(this.map.get(threadKey) ?? []), message]);
  }
}

/**
 * Listing and replying must use this one instance, or replies would not show up.
 */
export const stubMessageCache = new MessageCache();

export const listMessagesResponse = ({
  threadKey,
}: {
  threadKey: string;
}): ListMessagesResponse => ({ messages: stubMessageCache.getMessages(threadKey) });

const keyFake = createFakerInstance(43);

export const createMessageResponse = (
  payload: CreateMessagePayload & { readonly threadKey: string },
): ThreadMessage => {
  // The order matters: the fields after the payload win over it, so a reply is always the
  // customer's own and dated now. What the payload lacks comes from the stub.
  const message = messageStub({
    ...payload,
    // Lists are keyed by it: two replies with one key would hide each other.
    messageKey: keyFake.uuid(),
    createdTimestamp: new Date().toISOString(),
    createdByMe: true,
  });
  stubMessageCache.addMessage(message, payload.threadKey);
  return message;
};
