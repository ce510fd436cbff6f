import { type AccountDetails, type AccountInterest, InterestRateType } from '~/api/types/accounts';
import { amount } from '~/mocks/stubs/kit/amounts';
import { stub } from '~/mocks/stubs/kit/stub';
import { accountStub } from './accountStub';

/** Marks the last step: everything above the one before. */
const NO_LIMIT = 9_999_999_999_999;

const interestRateTypes = [
  InterestRateType.CREDIT_INTRST,
  InterestRateType.DEBIT_INTRST,
  InterestRateType.DEFAULT_INTRST,
  InterestRateType.DEPOSIT_AMOUNT_INTEREST,
  InterestRateType.DEBIT_INTRST_ARR,
];

const tieredInterest: Partial<Record<InterestRateType, AccountInterest['interestStepList']>> = {
  [InterestRateType.CREDIT_INTRST]: [
    { interestRate: amount(2, 3), amountLevel: amount(1000) },
    { interestRate: amount(3, 3), amountLevel: amount(10_000) },
    { interestRate: amount(5, 3), amountLevel: amount(100_000) },
    { interestRate: amount(6, 3), amountLevel: amount(NO_LIMIT) },
  ],
  [InterestRateType.DEPOSIT_AMOUNT_INTEREST]: [
    { interestRate: amount(0), amountLevel: amount(500_000) },
    { interestRate: amount(-0.5), amountLevel: amount(NO_LIMIT) },
  ],
};

export const accountDetailsStub = stub<AccountDetails>((fake, overrides) => {
  const account = accountStub();
  return {
    ...account,
    ibanAccountNumber: 'DK5066901234567890',
    regNr: account.accountClearingNumber,
    notYetCapitalizedInterest: amount(fake.whole(0, 100)),
    nemKontoMark: false,
    interestList: interestRateTypes.map((interestRateType) => {
      const tiers = tieredInterest[interestRateType];
      if (tiers) {
        return { interestRateType, interestStepList: tiers };
      }
      const rate = amount(fake.whole(0, 100));
      return { interestRateType, interestStepList: [{ amountLevel: rate, interestRate: rate }] };
    }),
    outstandingInterestList: interestRateTypes.map((interestRateType) => ({
      interestRateType,
      interestRate: amount(fake.whole(0, 100)),
    })),
    agreementCombinedKey: 'ZGVtby1hZ3JlZW1lbnQtY29tYmluZWQta2V5',
    ...overrides,
  };
});
