/*
 * Makes the customer's accounts at other banks. The list spreads fifteen accounts over the first
 * five credential ids, which come from the credentials stub, so that accounts and connections can
 * be matched by id. Each account starts from a set of fixed fields, then gets its drawn values and
 * last the overrides.
 */
import type { ListTinkAccountsResponse, RawTinkAccount } from '~/api/types/tink';
import { createFakerInstance } from '~/mocks/stubs/kit/FakeData';
import { getLocalCurrency } from '~/mocks/stubs/kit/localCurrency';
import { stub } from '~/mocks/stubs/kit/stub';
import { credentialIds } from './tinkCredentials';

/**
 * The const assertion keeps each value as a literal type instead of string.
 */
export const TinkAccountType = {
  CHECKING: 'CHECKING',
  SAVINGS: 'SAVINGS',
  INVESTMENT: 'INVESTMENT',
  MORTGAGE: 'MORTGAGE',
  CREDIT_CARD: 'CREDIT_CARD',
  LOAN: 'LOAN',
  PENSION: 'PENSION',
  OTHER: 'OTHER',
  EXTERNAL: 'EXTERNAL',
} as const;

export const TinkAccountSubType = {
  MORTGAGE: 'MORTGAGE',
  BLANCO: 'BLANCO',
  MEMBERSHIP: 'MEMBERSHIP',
  VEHICLE: 'VEHICLE',
  LAND: 'LAND',
  STUDENT: 'STUDENT',
  OTHER: 'OTHER',
} as const;

/** Sent by the aggregator, but of no use to the app. */
const unusedFields = {
  accountExclusion: 'AGGREGATION',
  closed: false,
  details: {
    interest: 0,
    nextDayOfTermsChange: 0,
    numMonthsBound: 0,
    type: TinkAccountSubType.OTHER,
  },
  excluded: null,
  favored: null,
  flags: JSON.stringify(['MANDATE']),
  identifiers: JSON.stringify(['se://9999111111111111']),
  ownership: 0,
  transferDestinations: [
    {
      balance: 0,
      displayAccountNumber: '900100-1',
      displayBankName: null,
      matchesMultiple: null,
      name: 'Fyrkilde Hjælpefond',
      type: TinkAccountType.EXTERNAL,
      uri: 'se-pg://9001001',
    },
  ],
  currencyCode: getLocalCurrency(),
};

export const tinkAccountStub = stub<RawTinkAccount>((fake, overrides) => {
  // The bounds keep the number at ten digits, with no leading zero to lose.
  const accountNumber = String(fake.whole(1_000_000_000, 9_999_999_999));
  // Used twice: as the plain balance and, with scale 0, as the unscaled value, so -2500 means
  // -2500 whole units in both. An override of balance alone doesn't reach
  // currencyDenominatedBalance; pass both to keep them equal.
  const balance = fake.whole(-100_000, 5_000_000);
  return {
    ...unusedFields,
    accountNumber,
    balance,
    credentialsId: fake.uuid(),
    holderName: fake.fullName(),
    id: fake.uuid(),
    name: fake.accountName(),
    currencyDenominatedBalance: {
      unscaledValue: balance,
      scale: 0,
      currencyCode: getLocalCurrency(),
    },
    type: TinkAccountType.SAVINGS,
    ...overrides,
  };
});

export const listTinkAccountsResponseStub = (): ListTinkAccountsResponse => {
  // Of its own: these accounts stand in lists with the customer's accounts at the bank.
  const fake = createFakerInstance(44);
  // The remainder deals the ids out in turn, three accounts to each: accounts 0, 5 and 10 get the
  // first id. The first four ids are also those of the listed credentials.
  return {
    accounts: Array.from({ length: 15 }, (_, index) =>
      tinkAccountStub({ credentialsId: credentialIds[index % 5] }, fake),
    ),
  };
};
