import type {
  ListCustomerAccountsPayload,
  ListCustomerAccountsResponse,
  SwiftAccount,
} from '~/api/types/accounts';
import { listSelfServiceAgreementsResponse } from '~/mocks/stubs/agreements/listSelfServiceAgreementsResponse';
import { MOCK_AGREEMENTS } from '~/mocks/stubs/agreements/mockAgreements';
import { amount } from '~/mocks/stubs/kit/amounts';
import { createFakerInstance } from '~/mocks/stubs/kit/FakeData';
import { getLocalCurrency } from '~/mocks/stubs/kit/localCurrency';
import {
  type AccountWithKnownBalances,
  accountOwnerStub,
  accountStub,
  swiftAccountStub,
} from './accountStub';

const fake = createFakerInstance();

const makeList = <T>(count: number, make: () => T) => Array.from({ length: count }, make);

const createDecimalDescription = () => amount(fake.whole(0, 5_000_000));

const getOwnerName = (key: string) =>
  listSelfServiceAgreementsResponse.selfServiceList.find(
    ({ agreementCombinedKey }) => agreementCombinedKey === key,
  )?.primaryOwnerName;

/** Made once, so that the demo customer keeps the same accounts for as long as the app runs. */
const accounts: ReadonlyMap<string, readonly AccountWithKnownBalances[]> = new Map(
  MOCK_AGREEMENTS.map((agreementCombinedKey) => [
    agreementCombinedKey,
    makeList(fake.whole(1, 12), () =>
      accountStub(
        {
          agreementCombinedKey,
          accountCombinedKey: fake.uuid(),
          ownerList: [accountOwnerStub({ name: getOwnerName(agreementCombinedKey) })],
          sortingKey: 1,
          accountBalance: {
            balance: createDecimalDescription(),
            balanceDisposable: createDecimalDescription(),
            currencyCode: getLocalCurrency(),
          },
          favoriteMark: fake.coin(),
        },
        fake,
      ),
    ),
  ]),
);

const swiftAccounts: ReadonlyMap<string, readonly SwiftAccount[]> = new Map(
  MOCK_AGREEMENTS.map((agreementCombinedKey) => [
    agreementCombinedKey,
    makeList(fake.whole(3, 12), () => swiftAccountStub({ agreementCombinedKey }, fake)),
  ]),
);

export const getMockAccountsFromAgreement = (agreementCombinedKey: string) =>
  accounts.get(agreementCombinedKey);

export const findMockAccount = (accountCombinedKey: string) =>
  [...accounts.values()]
    .flat()
    .find((account) => account.accountCombinedKey === accountCombinedKey);

export const getMockSwiftAccountsFromAgreement = (agreementCombinedKey: string) =>
  swiftAccounts.get(agreementCombinedKey);

export const listAccountsResponse = (
  input?: ListCustomerAccountsPayload,
): ListCustomerAccountsResponse => {
  const agreements = input?.selfServiceAgreement
    ? [input.selfServiceAgreement.agreementCombinedKey]
    : MOCK_AGREEMENTS;
  return {
    accountList: agreements.flatMap((key) => accounts.get(key) ?? []),
    otherAccountList: agreements.flatMap((key) => swiftAccounts.get(key) ?? []),
  };
};
