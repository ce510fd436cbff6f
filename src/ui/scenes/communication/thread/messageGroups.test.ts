import type { ThreadMessage } from '~/api/types/messages';
import { getAlignmentForAttachments } from './bubbles/bubbleCorners';
import { MessageKeyMap, messageKeyMap } from './MessageKeyMap';
import { createMessageList, groupsMessageList } from './messageGroups';

const write = (messageKey: string, createdByName: string, createdTimestamp = '') =>
  ({ messageKey, createdByName, createdTimestamp }) as ThreadMessage;

const listRows = (messages: readonly ThreadMessage[]) => {
  messageKeyMap.add(messages);
  return createMessageList(groupsMessageList(messages), (date) => date).map(
    ({ message, alignment, date }) => `${message.messageKey} ${alignment} ${date}`,
  );
};

test('what one author writes on one day at the bank is a group, the newest first', () => {
  const rows = listRows([
    write('A', 'Karen', '2026-12-01T10:00:00Z'),
    write('B', 'Karen', '2026-12-01T10:05:00Z'),
    write('C', 'Thomas', '2026-12-01T11:00:00Z'),
    write('D', 'Thomas', '2026-12-02T00:30:00+01:00'),
    write('E', 'Thomas', '2026-12-02T09:00:00Z'),
    write('F', 'Karen', '2026-12-02T09:01:00Z'),
  ]);
  expect(rows).toEqual([
    'F single 2026-12-02',
    'E first 2026-12-02',
    'D last 2026-12-02',
    'C single 2026-12-01',
    'B first 2026-12-01',
    'A last 2026-12-01',
  ]);
});

test('a message without a date stands by itself', () => {
  expect(listRows([write('A', 'Karen', '2026-12-01T10:00:00Z'), write('B', 'Karen')])).toEqual([
    'A single 2026-12-01',
    'B single ',
  ]);
});

test('a message keeps its number when the bank’s copy takes its place', () => {
  const keys = new MessageKeyMap();
  keys.add([{ messageKey: 'a' }, { messageKey: 'b' }]);
  keys.replace({ messageKey: 'b' }, { messageKey: 'c' });
  keys.add([{ messageKey: 'a' }, { messageKey: 'c' }, { messageKey: 'd' }]);
  expect(['a', 'c', 'd'].map((key) => keys.get(key))).toEqual([1, 2, 3]);
  expect(() => keys.get('b')).toThrow();
});

test.each([
  [1, 0, 'single', false, 'single'],
  [1, 0, 'single', true, 'first'],
  [2, 0, 'first', true, 'center'],
  [2, 1, 'first', true, 'first'],
  [2, 1, 'last', false, 'center'],
] as const)('of %i attachments, number %i of a %s message (text: %s) is %s', (...row) => {
  const [count, index, alignment, hasMessage, expected] = row;
  expect(getAlignmentForAttachments(count, index, alignment, hasMessage)).toBe(expected);
});
