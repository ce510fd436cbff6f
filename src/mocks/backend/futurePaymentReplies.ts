import { FutureScheduledPaymentDetailsType } from '~/api/types/enums';
import {
  type FuturePayment,
  type FuturePaymentKeyPayload,
  FuturePaymentPermissions,
  FuturePaymentType,
  type ListFuturePaymentsPayload,
  type ListFuturePaymentsResponse,
} from '~/api/types/futurePayments';
import { dateUtc } from '~/content/formatting/dates';
import { futurePaymentDetailsOf } from '~/mocks/stubs/futurePayments/futurePaymentDetailsOf';
import { replyFromRequest } from './mockReplies';
import { changeWhenSigned } from './signedChanges';
import { callStub, type MakeReply } from './stubReplies';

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

/** What lies ahead, by account. */
const paymentLists = new Map<string, readonly FuturePayment[]>();

export const listFuturePayments: MakeReply = () =>
  replyFromRequest((input: ListFuturePaymentsPayload) => {
    const futurePayments =
      paymentLists.get(input.accountCombinedKey) ??
      callStub<ListFuturePaymentsResponse>('listFuturePaymentsResponse', input)
        .futurePayments?.map(withForm)
        .map(withDates) ??
      [];
    paymentLists.set(input.accountCombinedKey, futurePayments);
    return { futurePayments };
  });

export const getFuturePaymentDetails: MakeReply = (delay) =>
  replyFromRequest(({ futurePaymentCombinedKey: key }: FuturePaymentKeyPayload) => {
    const listed = [...paymentLists.values()]
      .flat()
      .find(({ futurePaymentCombinedKey }) => futurePaymentCombinedKey === key);
    return listed ? futurePaymentDetailsOf(listed) : callStub('getFuturePaymentDetailsResponse');
  }, delay);

export const deleteFuturePayment: MakeReply = () =>
  replyFromRequest(({ futurePaymentCombinedKey: key }: FuturePaymentKeyPayload) =>
    changeWhenSigned(callStub('deleteFuturePaymentResponseStub'), () => {
      for (const [account, payments] of paymentLists) {
        const remaining = payments.filter((payment) => payment.futurePaymentCombinedKey !== key);
        paymentLists.set(account, remaining);
      }
    }),
  );
