/*
 * Makes unions and a bonus summary for the demo. The replies start a new generator on each call,
 * so they repeat their values, while the helpers take the generator of their caller.
 */
import type { BonusSummary, TovraUnion } from '~/api/types/memberOrganisation';
import { amount } from '~/mocks/stubs/kit/amounts';
import { createFakerInstance, type FakeData } from '~/mocks/stubs/kit/FakeData';

/**
 * The bounds give 16 digits and stay below 2 ** 53, so the number is exact before it becomes text.
 */
export const unionId = (fake: FakeData) =>
  String(fake.whole(1_000_000_000_000_000, 2_000_000_000_000_000));

export const union = (fake: FakeData): TovraUnion => ({
  id: unionId(fake),
  name: fake.companyName(),
});

export const listTovraUnionsResponseStub = (): TovraUnion[] => {
  // One generator for the whole list: a new one for each union would give ten times the same.
  const fake = createFakerInstance();
  return Array.from({ length: 10 }, () => union(fake));
};

/** The first union of the list. */
export const getTovraUserUnionRelationResponseStub = () => union(createFakerInstance());

export const updateTovraUserUnionRelationResponseStub = () => ({});

/**
 * The ranges meet at 1000, so the disposable balance never exceeds the balance. The figures are
 * drawn apart and need not add up.
 */
export const getBonusSummaryResponseStub = (): BonusSummary => {
  const fake = createFakerInstance();
  return {
    creditLimit: fake.whole(0, 1000),
    balance: amount(fake.whole(1000, 1300)),
    disposableBalance: amount(fake.whole(700, 1000)),
    reservedBalance: amount(fake.whole(0, 250)),
    bonusSum: amount(fake.whole(0, 1000)),
  };
};
