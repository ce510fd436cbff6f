import { SecurityType } from '~/api/types/securities';
import { dateUtc } from '~/base/helpers/dates';
import { CLEARING_NUMBER } from '~/mocks/stubs/kit/sampleValues';
import { getAccount } from './accounts';
import { book } from './bookings';
import { type DemoCustody, getCustodies } from './custodies';
import { keep } from './keep';
import { addAmounts } from './movements';
import { requireCover } from './requireCover';
import { getLatestPrices, getSecurity } from './securities';

/** Money that a custody account got or gave without a trade. */
export type CustodyPayment = {
  readonly key: string;
  readonly custodyAccountCombinedKey: string;
  readonly date: string;
  readonly value: number;
  /** The shares that have paid a dividend. */
  readonly shares?: { readonly securityCombinedKey: string; readonly quantity: number };
};

const DIVIDEND_RATE = 0.03;

/** Companies pay out in April. */
const getDividendDay = () => {
  const day = dateUtc().month(3).date(15).startOf('day');
  return (day.isAfter(dateUtc()) ? day.subtract(1, 'year') : day).toISOString();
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
  ...[...holdings]
    .filter(([key]) => getSecurity(key).securityType === SecurityType.SHARE)
    .map(([securityCombinedKey, quantity]) => ({
      key: `${custodyAccountCombinedKey}-${securityCombinedKey}`,
      custodyAccountCombinedKey,
      date: getDividendDay(),
      value: addAmounts(
        quantity * getLatestPrices(getSecurity(securityCombinedKey)).price * DIVIDEND_RATE,
      ),
      shares: { securityCombinedKey, quantity },
    })),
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
