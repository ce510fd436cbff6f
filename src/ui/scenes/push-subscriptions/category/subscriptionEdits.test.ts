import type {
  PushNotificationSubscriptionConfig,
  PushNotificationSubscriptionEntry,
} from '../subscriptionRecords';
import {
  addConfig,
  canSave,
  getChange,
  getShownConfigs,
  removeConfig,
  type SubscriptionEdits,
} from './subscriptionEdits';

const payments = (account: string, amounts: object): PushNotificationSubscriptionConfig => ({
  category: 'paymentNotification',
  accountCombinedKey: account,
  accountName: account,
  currencyCode: 'DKK',
  ...amounts,
});

const entry = (
  subscriptionId: string,
  config?: PushNotificationSubscriptionConfig,
): PushNotificationSubscriptionEntry => ({
  subscriptionId,
  config,
  subscriptionType: 'INCOMING_PAYMENTS_GREATER_THAN',
});

const saved = [
  entry('1', payments('A', { incomingPaymentsGreaterThan: 10 })),
  entry('2', payments('A', { outgoingPaymentsGreaterThan: 20 })),
  entry('3', payments('B', { incomingPaymentsGreaterThan: 30 })),
  entry('4'),
];
const untouched: SubscriptionEdits = { added: [], removed: [], isOn: true };
const cardB = payments('B', { incomingPaymentsGreaterThan: 30 });
const cardA = payments('A', { incomingPaymentsGreaterThan: 10, outgoingPaymentsGreaterThan: 20 });
const editedA = payments('A', { incomingPaymentsGreaterThan: 99, outgoingPaymentsGreaterThan: 20 });

test('an account has one card, which a change replaces and a removal brings back, then takes away', () => {
  expect(getShownConfigs(untouched, saved)).toEqual([cardB, cardA]);

  const edited = addConfig(untouched, editedA);
  expect(getShownConfigs(edited, saved)).toEqual([editedA, cardB]);

  const restored = removeConfig(edited, editedA);
  expect(getShownConfigs(restored, saved)).toEqual([cardB, cardA]);
  const removed = removeConfig(restored, getShownConfigs(restored, saved)[1]!);
  expect(getShownConfigs(removed, saved)).toEqual([cardB]);
});

test.each([
  ['a change', { ...untouched, added: [editedA] }, ['1', '2'], [editedA]],
  ['a removal', { ...untouched, removed: [cardB] }, ['3'], []],
  ['switching off', { ...untouched, added: [editedA], isOn: false }, ['1', '2', '3', '4'], []],
])('%s ends the subscriptions that it concerns', (_, edits, revoked, added) => {
  expect(getChange(edits, saved)).toEqual({ revoked, added });
});

test.each([
  // added, removed, isOn, had subscriptions, needs an account, can save
  [0, 0, true, true, true, false],
  [1, 0, true, true, true, true],
  [0, 1, true, true, true, true],
  [0, 0, false, true, true, true],
  [1, 0, false, false, true, false],
  [1, 0, true, false, true, true],
  [0, 0, true, false, true, false],
  [0, 0, true, false, false, true],
  [0, 0, true, true, false, false],
])('%i added, %i removed, on: %s, before: %s, for accounts: %s: can save %s', (...row) => {
  const [added, removed, isOn, hadSubscriptions, needsAccount, expected] = row;
  const edits = { added: Array(added).fill(cardA), removed: Array(removed).fill(cardB), isOn };
  expect(canSave(edits, hadSubscriptions, needsAccount)).toBe(expected);
});
