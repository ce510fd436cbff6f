import { dateUtc } from '~/base/helpers/dates';
import { CLEARING_NUMBER } from '~/mocks/stubs/kit/sampleValues';
import { getAccount } from './accounts';
import { book } from './bookings';
import { type DemoCustody, getCustodies } from './custodies';
import { keep } from './keep';
import { addAmounts } from './movements';
import { requireCover } from './requireCover';

/** Money that a custody account got or gave without a trade. */
export type CustodyPayment = {
  readonly key: string;
  readonly custodyAccountCombinedKey: string;
  readonly date: string;
  readonly value: number;
  /** The shares that have paid a dividend. */
  readonly shares?: { readonly securityCombinedKey: string; readonly quantity: number };
};

const createDeposit = ({ custodyAccountCombinedKey }: DemoCustody): CustodyPayment => ({
  key: `${custodyAccountCombinedKey}-deposit`,
  custodyAccountCombinedKey,
  date: dateUtc().subtract(5, 'month').startOf('month').toISOString(),
  value: 5_000,
});

const getPayments = keep((): CustodyPayment[] => getCustodies().map(createDeposit));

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
