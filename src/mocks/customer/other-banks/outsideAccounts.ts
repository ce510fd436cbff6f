import type { RawTinkAccount } from '~/api/types/tink';
import { createFakerInstance } from '~/mocks/stubs/kit/FakeData';
import { createAccountNumber } from '../bankNumbers';
import { DemoAccount } from '../DemoCustomer';
import { getDemoCountry } from '../demoCountry';
import { getDemoCustomer } from '../getDemoCustomer';
import { toSeed } from '../toSeed';
import { listConnections } from './connections';

const accountKinds = [DemoAccount.SAVINGS, DemoAccount.HOLIDAY] as const;

/** The customer's accounts at the banks that are connected. */
export const listOutsideAccounts = (): RawTinkAccount[] => {
  const { accountNames, currency } = getDemoCustomer();
  return listConnections()
    .filter(({ updated }) => updated !== undefined)
    .flatMap(({ id = '' }) =>
      accountKinds.map((kind) => {
        const fake = createFakerInstance(toSeed(`${id}${kind}`));
        const balance = fake.decimal(800, 42_000);
        return {
          id: `${id}-${kind}`,
          credentialsId: id,
          name: accountNames[kind],
          accountNumber: createAccountNumber(
            getDemoCountry(),
            '9730',
            fake.whole(10_000_000, 99_999_999),
          ),
          balance,
          currencyDenominatedBalance: {
            unscaledValue: Math.round(balance * 100),
            scale: 2,
            currencyCode: currency,
          },
        };
      }),
    );
};
