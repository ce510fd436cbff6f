import type { VyxApi } from '~/api/client/VyxApi';
import {
  createSigningBundleOperationFromPaymentAgreement,
  isFilePaymentItem,
  isOutboxPaymentItem,
  isPaymentAgreementItem,
} from '~/api/guards/paymentItemGuards';
import type { PaymentItem } from '~/api/types/paymentItems';
import type { Signable } from '~/api/types/signing';
import { AssertionError } from '~/base/errors/errors';

/** The bank has one call for payments, one for each file, and one for changed agreements. */
export const approveAtBank = async (
  api: Pick<VyxApi, 'bulkApproveDrafts' | 'processPaymentsFile'>,
  items: readonly PaymentItem[],
): Promise<Signable> => {
  const payments = items.filter(isOutboxPaymentItem);
  const [file] = items.filter(isFilePaymentItem);
  const agreements = items.filter(isPaymentAgreementItem);
  if (payments.length > 0 && (file || agreements.length > 0)) {
    throw new AssertionError('Unable to approve both new and legacy payment items');
  }
  if (file) {
    return api.processPaymentsFile({ paymentsFileKey: file.paymentsFile.paymentsFileKey });
  }
  if (payments.length > 0) {
    return api.bulkApproveDrafts({
      outboxItemList: payments.map(({ outboxItem: { outboxCombinedKey } }) => ({
        outboxCombinedKey,
      })),
    });
  }
  if (agreements.length === 0) {
    throw new AssertionError('Unable to approve selected payment items');
  }
  return agreements.map(createSigningBundleOperationFromPaymentAgreement);
};
