import { isPendingOnDevice } from './walletData';

test.each([
  ['PENDING', 'APPLE_PAY', 'Karens iPhone', 'Karens iPhone', true],
  ['PENDING', 'APPLE_PAY', 'Karens iPad', 'Karens iPhone', false],
  ['PENDING', 'APPLE_PAY', '', '', false],
  ['ACTIVE', 'APPLE_PAY', 'Karens iPhone', 'Karens iPhone', false],
  ['PENDING', 'GOOGLE_PAY', 'Karens iPhone', 'Karens iPhone', false],
] as const)(
  'a token %s in %s on "%s" waits on the phone "%s": %s',
  (status, type, deviceName, thisDevice, expected) => {
    const tokens = [{ status, type, deviceName, tokenId: '1', walletId: '2' }];
    expect(isPendingOnDevice({ tokens }, 'APPLE_PAY', thisDevice)).toBe(expected);
  },
);
