import type {
  ListAvailableCoverageAccountsResponse,
  ListAvoidOverdraftAgreementsResponse,
  SweepAgreement,
  TarnAccount,
} from '~/api/types/accounts';
import { CurrencyCode } from '~/api/types/CurrencyCode';
import { assertIsDefined } from '~/app/errors/errors';
import {
  MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A,
  MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_B,
} from '~/mocks/stubs/agreements/mockAgreements';
import { amount } from '~/mocks/stubs/kit/amounts';
import { createFakerInstance } from '~/mocks/stubs/kit/FakeData';
import { signingBundleOperationStub } from '~/mocks/stubs/signing/signingBundleOperationStub';
import { accountStub } from './accountStub';
import { getMockAccountsFromAgreement } from './listAccountsResponse';

const coverageFake = createFakerInstance();

const createDecimalDescription = () => amount(coverageFake.whole(0, 5_000_000));

export const listAvailableCoverageAccountsResponseStub =
  (): ListAvailableCoverageAccountsResponse => ({
    accounts: Array.from({ length: coverageFake.whole(1, 12) }, () =>
      accountStub(
        {
          accountCombinedKey: coverageFake.uuid(),
          sortingKey: 1,
          accountBalance: {
            balance: createDecimalDescription(),
            balanceDisposable: createDecimalDescription(),
            currencyCode: CurrencyCode.DKK,
          },
          favoriteMark: coverageFake.coin(),
        },
        coverageFake,
      ),
    ),
  });

const refer = (account: TarnAccount | undefined) => {
  assertIsDefined(account, 'Expected mocked accounts');
  const { accountCombinedKey, accountNumber, clearingNumber, accountName } = account;
  return {
    account: accountCombinedKey,
    bankAccountNumber: { accountNumber, clearingNumber },
    accountName,
  };
};

const createAgreement = (
  sweepAgreement: string,
  [protectedAccount, coverageAccount]: readonly TarnAccount[],
): SweepAgreement => ({
  sweepAgreement,
  protectedAccount: refer(protectedAccount),
  coverageAccounts: [refer(coverageAccount)],
});

export const listAvoidOverdraftAgreementsResponseStub =
  (): ListAvoidOverdraftAgreementsResponse => {
    const first = getMockAccountsFromAgreement(MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A);
    const second = getMockAccountsFromAgreement(MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_B);
    assertIsDefined(first);
    assertIsDefined(second);
    return {
      reverseSweeps: [
        {
          agreement: MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A,
          sweepAgreements: [
            createAgreement('abc1', first.slice(0, 2)),
            createAgreement('abc2', first.slice(2, 4)),
          ],
        },
        {
          agreement: MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_B,
          sweepAgreements: [createAgreement('abc3', second)],
        },
      ],
    };
  };

export const createAvoidOverdraftAgreementResponseStub = () => signingBundleOperationStub();
export const editAvoidOverdraftAgreementResponseStub = () => signingBundleOperationStub();
export const deleteAvoidOverdraftAgreementResponseStub = () => signingBundleOperationStub();
