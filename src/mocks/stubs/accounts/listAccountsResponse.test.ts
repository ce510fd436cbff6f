import {
  MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A,
  MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_B,
  MOCK_AGREEMENTS,
} from '~/mocks/stubs/agreements/mockAgreements';
import { getMockAccountsFromAgreement, listAccountsResponse } from './listAccountsResponse';

const countAccounts = (key: string) => getMockAccountsFromAgreement(key)?.length;

test('the private agreements have the accounts that other replies name', () => {
  expect(countAccounts(MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A)).toBeGreaterThanOrEqual(4);
  expect(countAccounts(MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_B)).toBeGreaterThanOrEqual(2);
});

test('accounts are listed for one agreement, for all, and for an unknown one', () => {
  const [first] = MOCK_AGREEMENTS;
  const one = listAccountsResponse({ selfServiceAgreement: { agreementCombinedKey: first } });
  const all = listAccountsResponse({});
  expect(one.accountList).toEqual(getMockAccountsFromAgreement(first));
  expect(all.accountList?.slice(0, one.accountList?.length)).toEqual(one.accountList);
  expect(new Set(all.accountList?.map((account) => account.agreementCombinedKey)).size).toBe(4);
  expect(listAccountsResponse({ selfServiceAgreement: { agreementCombinedKey: 'other' } })).toEqual(
    { accountList: [], otherAccountList: [] },
  );
});
