import { createCardNumberSegments, getFormattedExpirationDate } from './paymentCardTexts';
import { sortPaymentCards } from './sortPaymentCards';

test.each([
  ['517014xxxxxx8531', '5170 14•• •••• 8531'],
  ['517014XXXXXX8531', '5170 14•• •••• 8531'],
  ['517014xxxxxxxxx8531', '5170 14•• •••• •••8 531'],
  ['', ''],
])('the number %s is shown as %s', (masked, shown) => {
  expect(createCardNumberSegments(masked).join(' ')).toBe(shown);
});

test('a card expires in a month, if the bank has said when', () => {
  expect(getFormattedExpirationDate('2029-03-15T12:00:00')).toBe('03/29');
  expect(getFormattedExpirationDate(undefined)).toBe('');
});

test("the customer's own cards come first, each group in the order of the agreements", () => {
  const cards = [
    { id: '1', agreementCombinedKey: 'A', userIsCardOwner: false },
    { id: '2', agreementCombinedKey: 'A', userIsCardOwner: true },
    { id: '3', agreementCombinedKey: 'B', userIsCardOwner: true },
    { id: '4', agreementCombinedKey: 'B' },
    { id: '5', agreementCombinedKey: 'unknown', userIsCardOwner: true },
  ];
  expect(sortPaymentCards(['B', 'A'], cards).map(({ id }) => id)).toEqual([
    '5',
    '3',
    '2',
    '4',
    '1',
  ]);
});
