import { isTarnLoanAccount } from '~/api/guards/accountGuards';
import { getBankDay } from '~/api/queries/payments/bankClock';
import type { TarnTransaction } from '~/api/types/transactions';
import { dateUtc } from '~/base/helpers/dates';
import { amount, money } from '~/mocks/stubs/kit/amounts';
import { DEFAULT_PAYMENT_TYPE } from '~/mocks/stubs/transactions/transactionStub';
import { changeBalance, findAccount } from './accounts';
import { getDemoCustomer } from './getDemoCustomer';
import { keep } from './keep';
import { getMovementsIn } from './months';
import { addAmounts, type DatedMovement, type Movement } from './movements';

type Mutable<T> = { -readonly [Key in keyof T]: T[Key] };

/** A booked transaction, and what its details tell. */
export type Booking = {
  readonly transaction: Mutable<TarnTransaction>;
  readonly movement: DatedMovement;
};

const MONTHS_KEPT = 16;

const getCardDetails = ({ way, date }: DatedMovement) =>
  way.kind === 'card'
    ? {
        cardDetails: {
          cardProductType: '',
          cardTransactionTime: date,
          terminalId: '',
          merchant: {
            id: '',
            categoryCode: way.shop.categoryCode,
            name: way.shop.name,
            city: way.shop.city,
            country: '',
          },
        },
      }
    : {};

const createBooking = (
  accountCombinedKey: string,
  movement: DatedMovement,
  balance: number,
): Booking => {
  const { key, date, text, value, way } = movement;
  const isCombinedPosting = way.kind === 'collection';
  const transactionAmount = money(value, getDemoCustomer().currency);
  return {
    movement,
    transaction: {
      accountCombinedKey,
      transactionCombinedKey: key,
      availableDate: date,
      bookingDate: date,
      originalDate: date,
      valueDate: date,
      corebankTimestamp: date,
      sortingKey: date,
      balance: amount(balance),
      isReconciled: false,
      originalAmount:
        way.kind === 'card' && way.abroad
          ? money(-way.abroad.amount, way.abroad.currency)
          : transactionAmount,
      transactionAmount,
      transactionText: text,
      individualText: text,
      statementText: text,
      customizedText: '',
      isCombinedPosting,
      ...(isCombinedPosting && { combinedPostingIdentifier: key }),
      transactionType: DEFAULT_PAYMENT_TYPE,
      externalReferences: movement.externalReferences ?? {},
      ...getCardDetails(movement),
    },
  };
};

/** What has happened on an account until today, when it holds its balance; the latest comes first. */
const createHistory = (accountCombinedKey: string): Booking[] => {
  const account = findAccount(accountCombinedKey);
  const month = dateUtc().startOf('month');
  const today = dateUtc().format('YYYY-MM-DD');
  const movements = Array.from({ length: MONTHS_KEPT }, (_, monthsAgo) =>
    getMovementsIn(month.subtract(monthsAgo, 'month'), accountCombinedKey)
      .filter(({ date }) => date <= today)
      .reverse(),
  ).flat();

  let balance = account?.accountBalance.balance.decimalValue ?? 0;
  const hasLimit = account && !isTarnLoanAccount(account);
  const lowest = hasLimit ? -Number(account.creditLimitAmount) : Number.NEGATIVE_INFINITY;
  const bookings: Booking[] = [];
  for (const movement of movements) {
    bookings.push(createBooking(accountCombinedKey, movement, balance));
    balance = addAmounts(balance, -movement.value);
    if (balance < lowest) {
      // Before that, the account didn't exist.
      break;
    }
  }
  return bookings;
};

const getHistories = keep(() => new Map<string, Booking[]>());

export const getBookings = (accountCombinedKey: string): Booking[] => {
  const histories = getHistories();
  const history = histories.get(accountCombinedKey) ?? createHistory(accountCombinedKey);
  histories.set(accountCombinedKey, history);
  return history;
};

/** Money comes or goes today. */
export const book = (accountCombinedKey: string, movement: Movement) => {
  const history = getBookings(accountCombinedKey);
  changeBalance(accountCombinedKey, movement.value);
  const balance = findAccount(accountCombinedKey)?.accountBalance.balance.decimalValue ?? 0;
  const date = getBankDay();
  const key = `${accountCombinedKey}-${date}-${history.length}`;
  history.unshift(createBooking(accountCombinedKey, { ...movement, key, date }, balance));
};

/** Also one of those that another booking stands for. */
export const findBooking = (transactionCombinedKey: string): Booking | undefined =>
  [...getHistories().values()]
    .flat()
    .find(({ transaction }) => transaction.transactionCombinedKey === transactionCombinedKey);

/** The payments that one booking stands for; they are kept beside the histories. */
export const getCollectedBookings = ({ movement, transaction }: Booking): Booking[] => {
  const { way, key, date } = movement;
  if (way.kind !== 'collection') {
    return [];
  }
  const histories = getHistories();
  const collected =
    histories.get(key) ??
    way.parts.map((part, index) =>
      createBooking(
        transaction.accountCombinedKey,
        { ...part, key: `${key}-${index}`, date },
        transaction.balance.decimalValue,
      ),
    );
  histories.set(key, collected);
  return collected;
};
