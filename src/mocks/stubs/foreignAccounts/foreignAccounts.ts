import { CurrencyCode } from '~/api/types/CurrencyCode';
import {
  CostType,
  type ListSwiftAccountTransactionsResponse,
  type PayFromAccountAbroadValidation,
  type SwiftAccountHeader,
  type SwiftPosting,
} from '~/api/types/foreignTransfers';
import {
  BundleAuthorizationPermission,
  BundleAuthorizationStatus,
  type SigningBundleOperation,
} from '~/api/types/signing';
import { createFakerInstance, type FakeData } from '~/mocks/stubs/kit/FakeData';

const createBundle = (): SigningBundleOperation => ({
  agreement: '',
  uri: createFakerInstance().uuid(),
  permissions: [BundleAuthorizationPermission.APPROVE],
  status: BundleAuthorizationStatus.CREATED,
});

export const takeHomeFromAccountAbroadResponseStub = createBundle;
export const payFromAccountAbroadResponseStub = createBundle;

export const validatePayFromAccountAbroadResponseStub = ({
  foreignTransfer,
}: Pick<PayFromAccountAbroadValidation, 'foreignTransfer'>): PayFromAccountAbroadValidation => ({
  foreignTransfer,
  errors: [],
  options: {
    costType: [{ value: CostType.SHARED, isDefault: true }],
    blacklistedCountries: [],
    currencyCode: [{ value: CurrencyCode.USD }, { value: CurrencyCode.EUR }],
  },
  rules: { isIban: true, bankCode: { isRequired: false, isEnabled: true } },
});

const listSwiftAccountTransactionsPosting = (fake: FakeData): SwiftPosting => ({
  listOwnerText: fake.pickSome([fake.word(), fake.words(3), fake.words(5)]),
  ownerReference: String(fake.whole(1_000_000_000, 9_000_000_000)),
  stmntAmt: Math.trunc(fake.decimal(100_000, 1_000_000)),
  suppliedText: fake.sentence(),
  typeId: fake.pick(['NTRF', 'BNK', 'EXT']),
  valueDate: fake.recent().toDateString(),
});

export const listSwiftAccountTransactionsResponseStub =
  (): ListSwiftAccountTransactionsResponse => {
    const fake = createFakerInstance();
    const date = fake.recent().toDateString();
    const balance = Math.trunc(fake.decimal(5000, 100_000));
    return {
      agreementCombinedKey: fake.uuid(),
      swiftAccount: fake.accountName(),
      currencyCode: fake.currencyCode(),
      openBalance: balance,
      openBalanceDate: date,
      closingBalance: balance,
      closingAvailBalance: balance,
      closingBalanceDate: date,
      closingAvailBalanceDate: date,
      postings: Array.from({ length: fake.whole(5, 15) }, () =>
        listSwiftAccountTransactionsPosting(fake),
      ),
    };
  };

export const listSwiftAccountHeadersResponseStub = ({
  agreementCombinedKeys,
}: {
  agreementCombinedKeys: readonly string[];
}): { headers: SwiftAccountHeader[] } => {
  const fake = createFakerInstance();
  const headers = Array.from({ length: fake.whole(1, 10) }, () => ({
    agreementCombinedKey: fake.pick(agreementCombinedKeys) ?? '',
    swiftAccount: fake.digits(10),
    receptionTimeStamp: '2022-11-24T12:13:10.007Z',
    currencyCode: CurrencyCode.DKK,
    closingBalance: 500,
  }));
  return { headers };
};
