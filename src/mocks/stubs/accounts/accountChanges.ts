import type {
  ChangeNemKontoPayload,
  CreateAccountProcessStatusResponse,
  CreateAccountResponse,
  GiroNumberAccount,
  ValidateAccountNumberResponse,
} from '~/api/types/accounts';
import { CreateAccountProcessStatus } from '~/api/types/enums';
import {
  BundleAuthorizationPermission,
  BundleAuthorizationStatus,
  type SigningBundleOperation,
} from '~/api/types/signing';
import { createFakerInstance } from '~/mocks/stubs/kit/FakeData';
import { stub } from '~/mocks/stubs/kit/stub';
import { signingBundleOperationStub } from '~/mocks/stubs/signing/signingBundleOperationStub';

const nemKontoFake = createFakerInstance();

export const updateAccountFavoriteMarkResponseStub = () => ({});
export const updateAccountNameResponseStub = () => ({});

export const setTransactionLimitResponseStub = () => signingBundleOperationStub();

const giroNumberAccountStub = stub<GiroNumberAccount>((fake) => ({
  account: fake.word(),
  accountCombinedKey: fake.uuid(),
  agreementCombinedKey: fake.uuid(),
  giroNumber: String(fake.whole(1_000_000, 6_000_000)),
}));

export const listGiroNumberAccountsResponseStub = (): GiroNumberAccount[] => {
  const fake = createFakerInstance();
  return Array.from({ length: 4 }, () => giroNumberAccountStub({}, fake));
};

export const validateAccountNumberResponseStub = (): ValidateAccountNumberResponse => ({
  name: createFakerInstance().accountName(),
  kidFormats: [{ length: 10, modulus: 10 }],
  isValid: true,
  isAvtaleGiroSupported: true,
  isKidRequired: true,
});

export const changeNemKontoResponseStub = ({
  accountCombinedKey,
}: ChangeNemKontoPayload): SigningBundleOperation => ({
  uri: nemKontoFake.uuid(),
  agreement: accountCombinedKey,
  status: BundleAuthorizationStatus.WAITING_FOR_SIGNING,
  permissions: [BundleAuthorizationPermission.DELETE, BundleAuthorizationPermission.APPROVE],
});

export const createAccountResponseStub = (): CreateAccountResponse => ({ processId: '123' });

export const createAccountProcessStatusResponseStub = (): CreateAccountProcessStatusResponse => ({
  status: CreateAccountProcessStatus.READY,
});

/** Every hand-over to an outside service gets this address. */
export const bankGiroDepositSsoCredentialsResponseStub = () => ({ uri: 'urn:demo:single-sign-on' });
