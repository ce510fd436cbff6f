import type { TarnAccount } from '~/api/types/accounts';
import { assertIsDefined } from '~/base/errors/errors';
import { signingBundleOperationStub } from '~/mocks/stubs/signing/signingBundleOperationStub';

export const referToAccount = (account: TarnAccount | undefined) => {
  assertIsDefined(account, 'Expected mocked accounts');
  const { accountCombinedKey, accountNumber, clearingNumber, accountName } = account;
  return {
    account: accountCombinedKey,
    bankAccountNumber: { accountNumber, clearingNumber },
    accountName,
  };
};

export const createAvoidOverdraftAgreementResponseStub = () => signingBundleOperationStub();
export const editAvoidOverdraftAgreementResponseStub = () => signingBundleOperationStub();
export const deleteAvoidOverdraftAgreementResponseStub = () => signingBundleOperationStub();
