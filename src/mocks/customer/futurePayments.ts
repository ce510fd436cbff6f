import type { TarnAccount } from '~/api/types/accounts';
import { dateUtc } from '~/base/helpers/dates';
import { findAccountOfNumber, getAccounts } from './accounts';
import { DemoAccount } from './DemoCustomer';
import { payForeignSupplier } from './foreignSupplier';
import { getDemoCustomer } from './getDemoCustomer';
import { keep } from './keep';
import { getMovementsIn } from './months';
import type { DatedMovement, Movement } from './movements';
import { getPensionPayments } from './pension';
import { getReservations } from './reservations';
import { getForeignCharge } from './toAccountCurrency';

const MONTHS_AHEAD = 2;

/** Nobody knows today what will be bought. */
const isPlanned = ({ way }: Movement) => way.kind !== 'card';

/** What the customer has ordered for one of the next days: how many from now, and what. */
const getOrders = (): readonly (readonly [number, Movement])[] => {
  const { texts, contacts, creditors } = getDemoCustomer();
  const [friend] = contacts.friends;
  const transfer = payForeignSupplier(150);
  return [
    [2, { text: texts.dentist, value: -840, way: { kind: 'slip', creditor: texts.dentist } }],
    [5, { text: texts.holidayHome, value: -3200, way: { kind: 'transfer', to: friend } }],
    [
      9,
      {
        text: creditors.insurance,
        value: -615,
        way: { kind: 'bill', creditor: creditors.insurance },
      },
    ],
    [
      12,
      {
        text: 'Hafen Keramik GmbH',
        value: -getForeignCharge(transfer).value,
        way: { kind: 'abroad', transfer },
      },
    ],
  ];
};

const byDate = (first: DatedMovement, second: DatedMovement) =>
  first.date.localeCompare(second.date);

/** Whom an order of the customer pays, if that is one of their own accounts. */
const findOwnReceiver = ({ value, way }: Movement) => {
  const receiver = way.kind === 'standingOrder' ? way.other : way.kind === 'transfer' && way.to;
  return value < 0 && receiver ? findAccountOfNumber(receiver) : undefined;
};

/** It comes because the other account sends it, and doesn't if the customer stops that. */
const isFromOwnAccount = ({ value, way }: Movement) =>
  value > 0 && way.kind === 'standingOrder' && findAccountOfNumber(way.other) !== undefined;

const planAccount = (accountCombinedKey: string): DatedMovement[] => {
  const today = dateUtc();
  const thisMonth = today.startOf('month');
  const planned = Array.from({ length: MONTHS_AHEAD }, (_, monthsAhead) =>
    getMovementsIn(thisMonth.add(monthsAhead, 'month'), accountCombinedKey),
  )
    .flat()
    .filter(
      (movement) =>
        isPlanned(movement) &&
        !isFromOwnAccount(movement) &&
        movement.date > today.format('YYYY-MM-DD'),
    );
  const orders = accountCombinedKey === DemoAccount.SALARY ? getOrders() : [];
  return [
    ...getReservations(accountCombinedKey),
    ...(accountCombinedKey === DemoAccount.SALARY ? getPensionPayments() : []),
    ...planned,
    ...orders.map(([daysAhead, movement]) => ({
      ...movement,
      key: `${accountCombinedKey}-order-${daysAhead}`,
      date: today.add(daysAhead, 'day').format('YYYY-MM-DD'),
    })),
  ].sort(byDate);
};

const getPlans = keep(() => new Map<string, DatedMovement[]>());

const getPlan = (accountCombinedKey: string): DatedMovement[] => {
  const plans = getPlans();
  const plan = plans.get(accountCombinedKey) ?? planAccount(accountCombinedKey);
  plans.set(accountCombinedKey, plan);
  return plan;
};

const getTransfersFrom = (
  { accountCombinedKey, accountName: name, accountNumber, accountClearingNumber }: TarnAccount,
  receiver: string,
): DatedMovement[] => {
  const clearingNumber = accountClearingNumber ?? '';
  const { addressLines } = getDemoCustomer();
  const sender = { name, accountNumber, clearingNumber, addressLines };
  return getPlan(accountCombinedKey)
    .filter((movement) => findOwnReceiver(movement)?.accountCombinedKey === receiver)
    .map(({ key, date, text, value, way }) => ({
      key: `${key}-received`,
      date,
      value: -value,
      ...(way.kind === 'transfer'
        ? { text: way.message || name, way: { kind: 'income', from: sender } }
        : { text, way: { kind: 'standingOrder', other: sender } }),
    }));
};

/** What lies ahead of an account, the earliest first. */
export const getFutureMovements = (accountCombinedKey: string): DatedMovement[] =>
  [
    ...getAccounts().flatMap((account) => getTransfersFrom(account, accountCombinedKey)),
    ...getPlan(accountCombinedKey),
  ].sort(byDate);

/** The customer orders a payment for a later day. */
export const planPayment = (accountCombinedKey: string, date: string, movement: Movement) => {
  const plan = getPlan(accountCombinedKey);
  const key = `${accountCombinedKey}-planned-${Date.now()}-${plan.length}`;
  plan.push({ ...movement, key, date });
  plan.sort(byDate);
};

/** The payments that the bank will book as this one. */
export const getCollectedMovements = ({ key, date, way }: DatedMovement): DatedMovement[] =>
  way.kind === 'collection'
    ? way.parts.map((part, index) => ({ ...part, key: `${key}-${index}`, date }))
    : [];

export const findFutureMovement = (key: string) => {
  for (const { accountCombinedKey } of getAccounts()) {
    const plan = getFutureMovements(accountCombinedKey);
    const movement = plan
      .flatMap((planned) => [planned, ...getCollectedMovements(planned)])
      .find((candidate) => candidate.key === key);
    if (movement) {
      return { accountCombinedKey, movement };
    }
  }
  return undefined;
};

export const removeFutureMovement = (key: string) => {
  for (const [accountCombinedKey, plan] of getPlans()) {
    getPlans().set(
      accountCombinedKey,
      plan.filter((movement) => movement.key !== key),
    );
  }
};

/** The customer may also let another account pay. */
export const changeFutureMovement = (
  key: string,
  accountCombinedKey: string,
  change: (movement: DatedMovement) => DatedMovement,
) => {
  const planned = findFutureMovement(key);
  if (planned) {
    removeFutureMovement(key);
    const plan = getPlan(accountCombinedKey);
    plan.push(change(planned.movement));
    plan.sort(byDate);
  }
};
