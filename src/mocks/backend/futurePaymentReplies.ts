import { FutureScheduledPaymentDetailsType } from '~/api/types/enums';
import {
  type FuturePayment,
  type FuturePaymentKeyPayload,
  FuturePaymentPermissions,
  FuturePaymentType,
  type ListFuturePaymentsPayload,
} from '~/api/types/futurePayments';
import { dateUtc } from '~/base/helpers/dates';
import { deleteFuturePaymentResponseStub } from '~/mocks/stubs/futurePayments/futurePaymentChanges';
import { getFuturePaymentDetailsResponse } from '~/mocks/stubs/futurePayments/futurePaymentDetails';
import { futurePaymentDetailsOf } from '~/mocks/stubs/futurePayments/futurePaymentDetailsOf';
import { listFuturePaymentsResponse } from '~/mocks/stubs/futurePayments/listFuturePaymentsResponse';
import { listFuturePaymentCombinedPostingsResponseStub } from '~/mocks/stubs/transactions/combinedPostings';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';
import { addBalances, planCollectedPayments, planPayments } from './plannedPayments';
import { changeWhenSigned } from './signedChanges';

const { MONEY_TRANSFER, GIRO_PAYMENT, FOREIGN_TRANSFER, AVTALE_GIRO } =
  FutureScheduledPaymentDetailsType;
const typesWithForm = [MONEY_TRANSFER, GIRO_PAYMENT, FOREIGN_TRANSFER, AVTALE_GIRO];

/** Only payments that the app has a form for can be changed, and these can be deleted too. */
const withForm = (payment: FuturePayment, index: number): FuturePayment =>
  payment.permissions.includes(FuturePaymentPermissions.EDIT)
    ? {
        ...payment,
        permissions: [...payment.permissions, FuturePaymentPermissions.REJECT],
        paymentType: FuturePaymentType.SCHEDULED_PAYMENT,
        scheduledPaymentType: typesWithForm[index % typesWithForm.length],
      }
    : payment;

const DAYS_BETWEEN = 3;

/** From tomorrow on. */
const withDates = (payment: FuturePayment, index: number): FuturePayment => ({
  ...payment,
  creationDate: dateUtc().format('YYYY-MM-DD'),
  paymentDate: dateUtc()
    .add(1 + index * DAYS_BETWEEN, 'day')
    .format('YYYY-MM-DD'),
  sortingKey: index,
});

/** What lies ahead, by account, and beside it what each collection stands for, by its key. */
const paymentLists = new Map<string, readonly FuturePayment[]>();

const makeList = (input: ListFuturePaymentsPayload) => {
  const { futurePayments = [] } = listFuturePaymentsResponse(input);
  return planPayments(futurePayments.map(withForm).map(withDates), input.accountCombinedKey);
};

export const listFuturePayments: MakeReply = () =>
  replyFromRequest((input: ListFuturePaymentsPayload) => {
    const { accountCombinedKey } = input;
    const futurePayments = paymentLists.get(accountCombinedKey) ?? makeList(input);
    paymentLists.set(accountCombinedKey, futurePayments);
    return { futurePayments: addBalances(futurePayments, accountCombinedKey) };
  });

const findPayment = (key: string) =>
  [...paymentLists.values()]
    .flat()
    .find(({ futurePaymentCombinedKey }) => futurePaymentCombinedKey === key);

export const listFutureCombinedPostings: MakeReply = () =>
  replyFromRequest(({ futurePaymentCombinedKey: key }: FuturePaymentKeyPayload) => {
    const collection = findPayment(key);
    if (!collection) {
      return listFuturePaymentCombinedPostingsResponseStub();
    }
    const combinedPostings = paymentLists.get(key) ?? planCollectedPayments(collection);
    paymentLists.set(key, combinedPostings);
    return { combinedPostings };
  });

export const getFuturePaymentDetails: MakeReply = (delay) =>
  replyFromRequest(({ futurePaymentCombinedKey: key }: FuturePaymentKeyPayload) => {
    const listed = findPayment(key);
    return listed ? futurePaymentDetailsOf(listed) : getFuturePaymentDetailsResponse();
  }, delay);

export const deleteFuturePayment: MakeReply = () =>
  replyFromRequest(({ futurePaymentCombinedKey: key }: FuturePaymentKeyPayload) =>
    changeWhenSigned(deleteFuturePaymentResponseStub(), () => {
      for (const [account, payments] of paymentLists) {
        const remaining = payments.filter((payment) => payment.futurePaymentCombinedKey !== key);
        paymentLists.set(account, remaining);
      }
    }),
  );
