import { dateUtc } from '~/base/helpers/dates';
import { CLEARING_NUMBER } from '~/mocks/stubs/kit/sampleValues';
import { getAccount } from './accounts';
import { book } from './bookings';
import { type DemoCustody, getCustodies } from './custodies';
import { listDividends } from './dividends';
import { keep } from './keep';
import { addAmounts } from './movements';
import { requireCover } from './requireCover';
import { getSecurity } from './securities';

/** Money that a custody account got or gave without a trade. */
export type CustodyPayment = {
  readonly key: string;
  readonly custodyAccountCombinedKey: string;
  readonly date: string;
  readonly value: number;
  /** The shares that have paid a dividend. */
  readonly shares?: { readonly securityCombinedKey: string; readonly quantity: number };
};

const createPayments = ({
  custodyAccountCombinedKey,
  holdings,
}: DemoCustody): readonly CustodyPayment[] => [
  {
    key: `${custodyAccountCombinedKey}-deposit`,
    custodyAccountCombinedKey,
    date: dateUtc().subtract(5, 'month').startOf('month').toISOString(),
    value: 5_000,
  },
  ...[...holdings].flatMap(([securityCombinedKey, quantity]) =>
    listDividends(getSecurity(securityCombinedKey))
      .slice(0, 1)
      .map(({ day, value }) => ({
        key: `${custodyAccountCombinedKey}-${securityCombinedKey}`,
        custodyAccountCombinedKey,
        date: day.toISOString(),
        value: addAmounts(quantity * value),
        shares: { securityCombinedKey, quantity },
      })),
  ),
];

const getPayments = keep((): CustodyPayment[] => getCustodies().flatMap(createPayments));

export const listCustodyPayments = (account: string) =>
  getPayments().filter(({ custodyAccountCombinedKey }) => custodyAccountCombinedKey === account);

/** Moves money from a bank account to a custody account, or back. */
export const depositMoney = (custody: DemoCustody, accountCombinedKey: string, value: number) => {
  requireCover(custody.cash, -value);
  requireCover(getAccount(accountCombinedKey).accountBalance.balanceDisposable.decimalValue, value);
  const { accountName, accountNumber, custodyAccountCombinedKey } = custody;
  const other = {
    name: accountName,
    accountNumber,
    clearingNumber: CLEARING_NUMBER,
    addressLines: ['', ''],
  } as const;
  book(accountCombinedKey, {
    text: accountName,
    value: -value,
    way: { kind: 'standingOrder', other },
  });
  custody.cash = addAmounts(custody.cash, value);
  const key = `${custodyAccountCombinedKey}-payment-${getPayments().length}`;
  getPayments().push({ key, custodyAccountCombinedKey, date: new Date().toISOString(), value });
};
