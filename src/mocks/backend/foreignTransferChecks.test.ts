import type { ForeignTransfer } from '~/api/types/foreignTransfers';
import { checkForeignTransfer } from './foreignTransferChecks';

const complete: ForeignTransfer = {
  amount: 100,
  currencyCode: 'EUR',
  messageToPayee: 'Rent',
  recipient: {
    accountNumber: 'DE89 3704 0044 0532 0130 00',
    name: 'Ann',
    address: ['Street 1'],
    countryCode: 'DE',
  },
};
const toAccount = (accountNumber: string, bank?: object): ForeignTransfer => ({
  ...complete,
  recipient: { ...complete.recipient, accountNumber, bank },
});

test.each<[string, ForeignTransfer, string[]]>([
  ['a complete transfer', complete, []],
  ['an IBAN with a wrong digit', toAccount('DE89370400440532013001'), ['recipient.accountNumber']],
  [
    'a number without a bank',
    toAccount('12345'),
    ['recipient.bank.name', 'recipient.bank.address'],
  ],
  ['a number with a BIC', toAccount('12345', { bicSwift: 'OHBKGB2L' }), []],
  ['a number with a bank', toAccount('12345', { name: 'Old', address: ['City'] }), []],
  [
    'an empty one',
    {},
    [
      'amount',
      'recipient.accountNumber',
      'recipient.name',
      'recipient.address',
      'recipient.countryCode',
      'messageToPayee',
    ],
  ],
])('%s misses the right fields', (_, transfer, fields) => {
  expect(checkForeignTransfer(transfer).errors.map(({ field }) => field)).toEqual(fields);
});
