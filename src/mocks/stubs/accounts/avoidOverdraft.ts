import type {
  ListAvailableCoverageAccountsResponse,
  ListAvoidOverdraftAgreementsResponse,
  SweepAgreement,
  TarnAccount,
} from '~/api/types/accounts';
import { assertIsDefined } from '~/base/errors/errors';
import type { MockRequest } from '~/mocks/backend/MockRequest';
import { readFromUrl } from '~/mocks/backend/readFromUrl';
import {
  MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A,
  MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_B,
} from '~/mocks/stubs/agreements/mockAgreements';
import { signingBundleOperationStub } from '~/mocks/stubs/signing/signingBundleOperationStub';
import { findMockAccount, getMockAccountsFromAgreement } from './listAccountsResponse';

/** The other accounts under the same agreement. */
export const listAvailableCoverageAccountsResponseStub = (
  _parameters: unknown,
  request: MockRequest,
): ListAvailableCoverageAccountsResponse => {
  const protectedAccount = findMockAccount(
    readFromUrl(request, 'LIST_AVAILABLE_COVERAGE_ACCOUNTS', '[ACCOUNT_COMBINED_KEY]'),
  );
  const accounts =
    protectedAccount && getMockAccountsFromAgreement(protectedAccount.agreementCombinedKey);
  return { accounts: (accounts ?? []).filter((account) => account !== protectedAccount) };
};

export const referToAccount = (account: TarnAccount | undefined) => {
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
  protectedAccount: referToAccount(protectedAccount),
  coverageAccounts: [referToAccount(coverageAccount)],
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
