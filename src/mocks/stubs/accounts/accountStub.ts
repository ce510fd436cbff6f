import { type AccountOwner, AccountRestriction, type TarnAccount } from '~/api/types/accounts';
import { ProductType } from '~/api/types/enums';
import type { DecimalDescription } from '~/api/types/money';
import { toDateTimeString } from '~/base/helpers/dates';
import { amount } from '~/mocks/stubs/kit/amounts';
import { getLocalCurrency } from '~/mocks/stubs/kit/localCurrency';
import { BIC_CODE, CLEARING_NUMBER, END_OF_2017 } from '~/mocks/stubs/kit/sampleValues';
import { stub } from '~/mocks/stubs/kit/stub';

export const accountOwnerStub = stub<AccountOwner>((fake, overrides) => ({
  equalToUserLoggedOn: true,
  customerKey: 'sample',
  customerType: 'layout privat',
  isPrimaryOwner: true,
  name: fake.fullName(),
  ownershipPercentage: 1,
  ...overrides,
}));

type KnownBalance = {
  readonly balance: DecimalDescription;
  readonly balanceDisposable: DecimalDescription;
  readonly currencyCode: string;
};

/** The demo's bank can always tell the balances. */
export type AccountWithKnownBalances = TarnAccount & {
  readonly accountBalance: KnownBalance;
  readonly nativeBalance: KnownBalance;
};

export const accountStub = stub<AccountWithKnownBalances>((fake, overrides) => {
  const accountNumber = String(fake.whole(1_000_000_000, 9_999_999_999));
  const accountName = fake.accountName();
  const balance = amount(fake.whole(-100_000, 5_000_000));
  return {
    accountNumber,
    accountCombinedKey: fake.uuid(),
    accountName,
    productType: ProductType.DPAR,
    productName: 'anfordringskonto',
    accountRestriction: AccountRestriction.WITHDRAW,
    accountBalance: { balance, balanceDisposable: balance, currencyCode: getLocalCurrency() },
    nativeBalance: {
      balance,
      balanceDisposable: balance,
      currencyCode: getLocalCurrency(),
      conversionRate: amount(100),
    },
    agreementCombinedKey: fake.uuid(),
    creditLimitAmount: fake.whole(0, 5_000_000),
    ownerList: [accountOwnerStub()],
    bicCode: BIC_CODE,
    clearingNumber: CLEARING_NUMBER,
    accountClearingNumber: CLEARING_NUMBER,
    lastPosting: toDateTimeString(fake.past(1, END_OF_2017)),
    favoriteMark: true,
    sortingKey: 1,
    accountPermissions: {
      creditAllowed: true,
      debitAllowed: true,
      overdraftAllowed: false,
      requestAllowed: true,
    },
    isSaxoAccount: false,
    ...overrides,
  };
});
