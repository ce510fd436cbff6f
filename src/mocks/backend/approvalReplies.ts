import {
  BundleAuthorizationStatus,
  type LegacySignableBundle,
  type OutboxBundleReceipt,
  type OutboxBundleReceiptItem,
  OutboxPaymentStatus,
} from '~/api/types/signing';
import { keep } from '~/mocks/customer/keep';
import {
  approve,
  getAmounts,
  getOutbox,
  getPaymentDay,
  getRequest,
  isBetweenOwnAccounts,
  type WaitingPayment,
} from '~/mocks/customer/outbox';
import { getOutboxBundleReceiptResponse } from '~/mocks/stubs/signing/getOutboxBundleReceiptResponse';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';

const getBundles = keep(() => new Map<string, readonly WaitingPayment[]>());

type Approval = { readonly outboxItemList: readonly { readonly outboxCombinedKey: string }[] };

/** Money that stays with the customer moves without a signature. */
export const bulkApproveDrafts: MakeReply = () =>
  replyFromRequest(({ outboxItemList }: Approval): LegacySignableBundle => {
    const keys = outboxItemList.map(({ outboxCombinedKey }) => outboxCombinedKey);
    const payments = getOutbox().filter(({ key }) => keys.includes(key));
    const bundleId = `bundle-${getBundles().size + 1}`;
    getBundles().set(bundleId, payments);
    if (payments.every(isBetweenOwnAccounts)) {
      payments.forEach(approve);
      return { bundleId, bundleStatus: BundleAuthorizationStatus.COMPLETED };
    }
    return { bundleId, bundleStatus: BundleAuthorizationStatus.WAITING_FOR_SIGNING };
  });

const describeOrder = (payment: WaitingPayment): Partial<OutboxBundleReceiptItem> => {
  const { transactionNoteSender: advisText = '' } = getRequest(payment);
  if ('abroad' in payment) {
    const { recipient: { accountNumber = '', bank } = {}, messageToPayee = '' } =
      payment.abroad.foreignTransfer;
    const recipient = { accountNumber, bank: { bicSwift: bank?.bicSwift ?? '' } };
    return { foreignTransfer: { recipient, messageToPayee } };
  }
  return 'slip' in payment
    ? { giroPayment: { giroData: { ...payment.slip.giroData, advisText } } }
    : { moneyTransfer: { advisText, creditAccount: payment.transfer.creditAccount } };
};

const toReceiptItem = (payment: WaitingPayment): OutboxBundleReceiptItem => ({
  status: payment.refusal ? OutboxPaymentStatus.REJECTED : OutboxPaymentStatus.COMPLETED,
  reason: payment.refusal ?? '',
  paymentDate: getPaymentDay(payment),
  paymentExpireDate: getPaymentDay(payment),
  ...getAmounts(payment),
  ...describeOrder(payment),
});

/** The app asks for it once the customer has signed. */
export const getOutboxBundleReceipt: MakeReply = () =>
  replyFromRequest((input: { readonly bundleId: string }): OutboxBundleReceipt => {
    const payments = getBundles().get(input.bundleId);
    if (!payments) {
      return getOutboxBundleReceiptResponse(input);
    }
    payments.forEach(approve);
    return {
      bundleId: input.bundleId,
      outboxItems: payments.map(toReceiptItem),
      paymentsFileItems: [],
    };
  });
