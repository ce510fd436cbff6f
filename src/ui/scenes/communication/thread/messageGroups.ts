import { getBankDay } from '~/api/queries/payments/bankClock';
import type { ThreadMessage } from '~/api/types/messages';
import { getDateInstance } from '~/base/helpers/dates';
import { useIntl } from '~/content/formatting/useIntl';
import { messageKeyMap } from './MessageKeyMap';

/** The place of a message in its group; the first one is the newest. */
export const MessageItemAlignment = {
  FIRST: 'first',
  CENTER: 'center',
  LAST: 'last',
  SINGLE: 'single',
} as const;
export type MessageItemAlignment = (typeof MessageItemAlignment)[keyof typeof MessageItemAlignment];

/** A row of the conversation. */
export type MessageListItem = {
  readonly message: ThreadMessage;
  readonly alignment: MessageItemAlignment;
  readonly key: number;
  /** The day at the bank of the group's newest message. */
  readonly date: string;
};

const getDay = ({ createdTimestamp }: ThreadMessage) =>
  createdTimestamp ? getBankDay(getDateInstance(createdTimestamp)) : '';

const belongTogether = (a: ThreadMessage, b: ThreadMessage) =>
  a.createdByName === b.createdByName && getDay(a) === getDay(b);

/** What one author has written on one day without being interrupted, the newest first. */
export const groupsMessageList = (messages: readonly ThreadMessage[]) => {
  const sorted = messages.toSorted(
    (a, b) =>
      Number(getDateInstance(b.createdTimestamp)) - Number(getDateInstance(a.createdTimestamp)),
  );
  const groups: [ThreadMessage, ...ThreadMessage[]][] = [];
  for (const message of sorted) {
    const group = groups.at(-1);
    const previous = group?.at(-1);
    if (group && previous && belongTogether(message, previous)) {
      group.push(message);
    } else {
      groups.push([message]);
    }
  }
  return groups;
};

const getAlignment = (index: number, count: number) => {
  if (count === 1) {
    return MessageItemAlignment.SINGLE;
  }
  if (index === 0) {
    return MessageItemAlignment.FIRST;
  }
  return index === count - 1 ? MessageItemAlignment.LAST : MessageItemAlignment.CENTER;
};

export const createMessageList = (
  groups: ReturnType<typeof groupsMessageList>,
  formatLongDate: (date: string) => string,
): readonly MessageListItem[] =>
  groups.flatMap((group) => {
    const date = formatLongDate(getDay(group[0]));
    return group.map((message, index) => ({
      message,
      alignment: getAlignment(index, group.length),
      key: messageKeyMap.get(message.messageKey),
      date,
    }));
  });

/** The rows of a conversation, the newest first. */
export const useMessageGroups = (messages: readonly ThreadMessage[] | undefined) => {
  const { formatLongDate } = useIntl();
  if (!messages) {
    return [];
  }
  messageKeyMap.add(messages);
  return createMessageList(groupsMessageList(messages), formatLongDate);
};
