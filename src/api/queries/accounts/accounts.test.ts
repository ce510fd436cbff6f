import type { TarnAccountHolder } from '~/api/types/accountHolders';
import type { TarnAccount } from '~/api/types/accounts';
import { filterAccountsByAccountHolder } from './accountGroups';
import { sortAccounts } from './sortAccounts';

const names = (accounts: readonly { accountName: string }[]) =>
  accounts.map(({ accountName }) => accountName).join(' ');

test.each([
  [
    'position: other banks first, accounts without a place last',
    [
      { accountName: 'three', sortingKey: 3 },
      { accountName: 'none', sortingKey: 0 },
      { accountName: 'one', sortingKey: 1 },
      { accountName: 'other' },
    ],
    undefined,
    'other one three none',
  ],
  [
    'equal positions: by name as written',
    [
      { accountName: 'a', sortingKey: 1 },
      { accountName: 'B', sortingKey: 1 },
    ],
    undefined,
    'B a',
  ],
  [
    'another path: upper and lower case alike',
    [{ accountName: 'b' }, { accountName: 'A' }],
    'accountName',
    'A b',
  ],
])('accounts are sorted by %s', (_name, accounts, path, expected) => {
  expect(names(sortAccounts<{ accountName: string; sortingKey?: number }>(accounts, path))).toBe(
    expected,
  );
});

test('accounts are listed holder after holder, without those of others', () => {
  const createAccount = (accountName: string, agreementCombinedKey: string) =>
    ({ accountName, agreementCombinedKey, ownerList: [], sortingKey: 1 }) as unknown as TarnAccount;
  const createHolder = (selfServiceAgreement: string) =>
    ({ selfServiceAgreement, type: 'private' }) as TarnAccountHolder;
  const accounts = [
    createAccount('b', 'second'),
    createAccount('c', 'first'),
    createAccount('a', 'first'),
    createAccount('d', 'unselected'),
  ];
  const holders = [createHolder('first'), createHolder('second')];
  expect(names(filterAccountsByAccountHolder(accounts, holders))).toBe('a c b');
});
