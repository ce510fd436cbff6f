/*
 * Checks when `isApplePayUnused` holds: there are cards, each is offered for Apple Pay, and none
 * is in it yet.
 */
import { isApplePayUnused } from './useWalletNews';

const apple = 'APPLE_PAY';
const google = 'GOOGLE_PAY';
/**
 * Derived from the function's parameter, so the test data follows its type.
 */
type Wallets = Parameters<typeof isApplePayUnused>[0][number]['enrollments'];

const createCard = (offered: Wallets, enrollments: Wallets) => ({
  inAppWallets: offered.map((type) => ({ type })),
  enrollments,
});

test.each([
  ['no card', [], false],
  ['cards for Apple Pay that are not in it', [createCard([apple], [google])], true],
  ['one card in it already', [createCard([apple], []), createCard([apple], [apple])], false],
  ['a card that it does not take', [createCard([apple], []), createCard([google], [])], false],
])('Apple Pay is promoted for %s: %s', (_, cards, expected) => {
  expect(isApplePayUnused(cards)).toBe(expected);
});
