import { SecurityType } from '~/api/types/securities';
import type { Merchant } from '~/api/types/transactions';
import { getSecurityLogoUrl, getTransactionLogoUrl, type TransactionWithLogo } from './logoUrls';

const template = 'https://logos.invalid/[PAYMENT_TYPE]/[CATEGORY_ID]/[MERCHANT_ID]?size=[SIZE]';
const getPath = (url: string) => new URL(url).pathname;
const shop = (id: string, categoryCode = '7512') =>
  ({ merchant: { id, categoryCode } as Merchant }) as const;

test.each<[string, TransactionWithLogo, string]>([
  ['a card payment', { transactionType: 'CARD', cardDetails: shop('1') }, '/CARD/7512/1'],
  ['a transfer', { transactionType: 'TRANSFER' }, '/TRANSFER/-/-'],
  ['no type', { transactionType: '' }, '/UNKNOWN/-/-'],
  [
    'details',
    { commonData: { valueDate: '2024-01-01', transactionType: 'CARD' }, cardData: shop('2') },
    '/CARD/7512/2',
  ],
  [
    'two merchants',
    { transactionType: 'CARD', cardData: shop('2'), cardDetails: shop('1') },
    '/CARD/7512/1',
  ],
  ['another bank', { id: '9', transactionType: 'CARD', cardDetails: shop('1') }, '/UNKNOWN/-/-'],
  [
    'a merchant that names another address',
    { transactionType: 'CARD', cardDetails: shop('../../a?b#c', '..') },
    '/CARD/-/..%2F..%2Fa%3Fb%23c',
  ],
])('the logo of %s', (_name, transaction, path) => {
  expect(getPath(getTransactionLogoUrl(template, transaction))).toBe(path);
});

test('the logo of a security', () => {
  expect(getPath(getSecurityLogoUrl(template, 'DK1', SecurityType.SHARE))).toBe('/SHARE/-/DK1');
  expect(getPath(getSecurityLogoUrl(template, undefined, undefined))).toBe('/UNKNOWN_SECURITY/-/-');
});
