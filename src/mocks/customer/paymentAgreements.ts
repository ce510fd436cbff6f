import { RecurringTransferFrequency } from '~/api/types/enums';
import { assertExists } from '~/base/assertExists';
import { dateUtc, toDateTimeString } from '~/base/helpers/dates';
import { getAccounts } from './accounts';
import { DemoAccount } from './DemoCustomer';
import { getDueDates } from './dueDates';
import { getFutureMovements, planPayment, removeFutureMovement } from './futurePayments';
import { keep } from './keep';
import { getMonthlyPlan } from './monthlyPlan';
import { addAmounts, type DatedMovement, type Movement, type MovementWay } from './movements';
import { getPension, PENSION_FREQUENCY } from './pension';
import { toSeed } from './toSeed';

/** What pays by itself until the customer ends it: collected bills, and transfers of their own. */
export type DemoAgreement = {
  readonly accountCombinedKey: string;
  /** How its payments are called in the account. */
  readonly text: string;
  /** Which the customer has given a transfer. */
  readonly ownText?: string;
  /** Of each payment; what a bill comes to, is known when it comes. */
  readonly amount: number;
  readonly originalAmount: number;
  readonly way: Extract<MovementWay, { kind: 'bill' | 'standingOrder' }>;
  readonly frequency: RecurringTransferFrequency;
  readonly createdDate: string;
  readonly lastDate?: string;
  readonly message?: string;
  /** By which the creditor knows the customer. */
  readonly customerNumber?: string;
  /** In which a Danish creditor keeps the customer. */
  readonly debitorGroup?: string;
  readonly creditorNumber?: string;
  readonly amountLimit?: number;
  /** What the creditor still has to confirm. */
  readonly unconfirmed?: 'agreement' | 'account';
};

const MONTHS_AHEAD = 2;

const createdDate = () => dateUtc().subtract(19, 'month').format('YYYY-MM-DD');

const toAgreement = (
  accountCombinedKey: string,
  { text, value, way }: Movement,
): readonly DemoAgreement[] =>
  way.kind === 'bill' || way.kind === 'standingOrder'
    ? [
        {
          ...{ accountCombinedKey, text, ownText: text, way },
          amount: -value,
          originalAmount: -value,
          frequency: RecurringTransferFrequency.EVERY_MONTH,
          createdDate: createdDate(),
          // The partner has taken over the bill for their phone.
          unconfirmed:
            accountCombinedKey === DemoAccount.PARTNER_SALARY && way.kind === 'bill'
              ? 'account'
              : undefined,
        },
      ]
    : [];

/** Everything that regularly leaves an account, a bill in a collection too. */
const getRegularPayments = (accountCombinedKey: string): readonly DemoAgreement[] => {
  const agreements = getMonthlyPlan(accountCombinedKey)
    .flatMap(([, movement]) =>
      movement.way.kind === 'collection' ? movement.way.parts : [movement],
    )
    .filter(({ value }) => value < 0)
    .flatMap((movement) => toAgreement(accountCombinedKey, movement));
  // Some pay twice a month.
  return agreements.filter(
    ({ text }, index) => agreements.findIndex((other) => other.text === text) === index,
  );
};

const createPension = (): readonly DemoAgreement[] =>
  toAgreement(DemoAccount.SALARY, getPension()).map((agreement) => ({
    ...agreement,
    originalAmount: 800,
    frequency: PENSION_FREQUENCY,
  }));

const getSchedule = ({ frequency, lastDate }: DemoAgreement, firstDate: string) =>
  getDueDates(
    { firstDate, lastDate, frequency },
    dateUtc().add(MONTHS_AHEAD, 'month').format('YYYY-MM-DD'),
  );

const planPayments = (agreement: DemoAgreement, firstDate: string) => {
  const { accountCombinedKey, text, amount, way } = agreement;
  for (const date of getSchedule(agreement, firstDate)) {
    planPayment(accountCombinedKey, date, { text, value: -amount, way });
  }
};

export const getAgreements = keep(() => {
  const regular = getAccounts().flatMap(({ accountCombinedKey }) =>
    getRegularPayments(accountCombinedKey),
  );
  return new Map(
    [...regular, ...createPension()].map((agreement) => [
      `agreement-${agreement.accountCombinedKey}-${Math.abs(toSeed(agreement.text))}`,
      agreement,
    ]),
  );
});

export const getAgreement = (key: string) =>
  assertExists(getAgreements().get(key), 'Expected an agreement of the demo');

const isPaymentOf = ({ text }: DemoAgreement, movement: Movement) =>
  movement.text === text ||
  (movement.way.kind === 'collection' && movement.way.parts.some((part) => part.text === text));

/** The next of an agreement's payments, alone or among the bills that are collected together. */
export const findNextPayment = (agreement: DemoAgreement): DatedMovement | undefined =>
  getFutureMovements(agreement.accountCombinedKey).find((movement) =>
    isPaymentOf(agreement, movement),
  );

/** To which a payment that is to come belongs. */
export const findAgreement = (accountCombinedKey: string, movement: Movement) =>
  [...getAgreements().values()].find(
    (agreement) =>
      agreement.accountCombinedKey === accountCombinedKey && isPaymentOf(agreement, movement),
  );

const cancelPayments = (agreement: DemoAgreement) => {
  const { accountCombinedKey, text } = agreement;
  const payments = getFutureMovements(accountCombinedKey).filter((movement) =>
    isPaymentOf(agreement, movement),
  );
  for (const { key, date, way, value, ...movement } of payments) {
    removeFutureMovement(key);
    if (way.kind === 'collection') {
      const parts = way.parts.filter((part) => part.text !== text);
      const cancelled = way.parts.filter((part) => part.text === text);
      planPayment(accountCombinedKey, date, {
        ...movement,
        value: addAmounts(value, ...cancelled.map((part) => -part.value)),
        way: { kind: 'collection', parts },
      });
    }
  }
};

/** One that has ended already stays so. */
export const endAgreement = (key: string) => {
  const agreement = getAgreements().get(key);
  if (agreement) {
    cancelPayments(agreement);
    getAgreements().delete(key);
  }
};

/** Without a first date the creditor decides when it collects: a month from now. */
export const startAgreement = (
  agreement: Omit<DemoAgreement, 'createdDate' | 'originalAmount'>,
  firstDate = toDateTimeString(dateUtc().add(1, 'month').toDate()),
) => {
  const created = {
    ...agreement,
    originalAmount: agreement.amount,
    createdDate: toDateTimeString(new Date()),
    unconfirmed: 'agreement',
  } as const;
  const key = `agreement-${agreement.accountCombinedKey}-${Math.abs(toSeed(agreement.text))}`;
  getAgreements().set(`${key}-${Date.now()}`, created);
  planPayments(created, firstDate);
};

/** Its payments to come follow: from another account, of another amount, or on other days. */
export const changeAgreement = (
  key: string,
  changes: Partial<DemoAgreement>,
  firstDate?: string,
) => {
  const agreement = getAgreement(key);
  const nextDate = firstDate ?? findNextPayment(agreement)?.date;
  cancelPayments(agreement);
  const { accountCombinedKey = agreement.accountCombinedKey } = changes;
  const isMoved = accountCombinedKey !== agreement.accountCombinedKey;
  const changed: DemoAgreement = {
    ...agreement,
    ...changes,
    ...(isMoved && { unconfirmed: 'account' }),
  };
  getAgreements().set(key, changed);
  if (nextDate) {
    planPayments(changed, nextDate);
  }
};
