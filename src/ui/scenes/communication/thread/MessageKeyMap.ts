import type { ThreadMessage } from '~/api/types/messages';
import { assertExists } from '~/base/assertExists';

type Key = Pick<ThreadMessage, 'messageKey'>;

/**
 * Numbers the rows of message lists. A message that the customer has just sent keeps its number when
 * the bank's copy takes its place, so its row stays as it is.
 */
export class MessageKeyMap {
  private counter = 0;
  private readonly map = new Map<string, number>();

  add(messages: Key | readonly Key[]) {
    for (const { messageKey } of [messages].flat()) {
      if (!this.map.has(messageKey)) {
        this.counter += 1;
        this.map.set(messageKey, this.counter);
      }
    }
  }

  get(messageKey: string) {
    return assertExists(this.map.get(messageKey), `No get value for messageKey: ${messageKey}`);
  }

  replace(oldMessage: Key, newMessage: Key) {
    const { messageKey } = oldMessage;
    const number = assertExists(
      this.map.get(messageKey),
      `No replace value for messageKey: ${messageKey}`,
    );
    this.map.delete(messageKey);
    this.map.set(newMessage.messageKey, number);
  }
}

export const messageKeyMap = new MessageKeyMap();
