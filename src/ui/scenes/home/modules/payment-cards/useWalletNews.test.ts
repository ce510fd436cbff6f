import { isApplePayUnused, isPendingOnDevice } from './useWalletNews';

const apple = 'APPLE_PAY';
const google = 'GOOGLE_PAY';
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

test.each([
  ['PENDING', apple, 'Karens iPhone', true],
  ['PENDING', apple, 'Karens iPad', false],
  ['ACTIVE', apple, 'Karens iPhone', false],
  ['PENDING', google, 'Karens iPhone', false],
] as const)(
  'a token %s in %s on %s waits on this phone: %s',
  (status, type, deviceName, expected) => {
    const tokens = [{ status, type, deviceName, tokenId: '1', walletId: '2' }];
    expect(isPendingOnDevice({ tokens }, 'Karens iPhone')).toBe(expected);
  },
);
