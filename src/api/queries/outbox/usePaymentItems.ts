import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { hasValue } from '~/api/guards/plainValueGuards';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import { PaymentItemSource } from '~/api/types/enums';
import type { ListPaymentItemsPayload, PaymentItem } from '~/api/types/paymentItems';

export const paymentItemsQueryCategory = 'paymentItems';

export const getPaymentItemsQueryKey = (payload: ListPaymentItemsPayload): QueryKey => [
  paymentItemsQueryCategory,
  payload,
];

const bodies = {
  [PaymentItemSource.OUTBOX]: 'outboxItem',
  [PaymentItemSource.EFAKTURA]: 'eInvoiceItem',
  [PaymentItemSource.SCAN_PAY]: 'scanAndPayItem',
  [PaymentItemSource.REJECTED_PAYMENT]: 'rejectedPaymentItem',
  [PaymentItemSource.PAYMENTS_FILE]: 'paymentsFile',
  [PaymentItemSource.PAYMENT_AGREEMENT]: 'paymentAgreementItem',
  [PaymentItemSource.EFAKTURASWEDEN]: 'eInvoiceSeItem',
  [PaymentItemSource.REQUEST_FOR_TRANSFER]: 'requestForTransferItem',
} as const satisfies Record<PaymentItemSource, string>;

/** Nobody can say what an item without a body is, or one of a source that is new to the app. */
const isKnown = (item: PaymentItem) => hasValue(item, bodies[item.itemSource]);

export const getPaymentItemsQueryOptions = (api: VyxApi, payload: ListPaymentItemsPayload) => ({
  queryKey: getPaymentItemsQueryKey(payload),
  queryFn: async () => ((await api.listPaymentItems(payload)).items ?? []).filter(isKnown),
  // Others may have approved some, or the customer at the computer.
  staleTime: 30_000,
});

/** What waits for the customer's approval, or was refused. */
export const usePaymentItems = (
  payload: ListPaymentItemsPayload,
  options?: QueryAccessorOptions<readonly PaymentItem[]>,
) => useQuery({ ...getPaymentItemsQueryOptions(useApi(), payload), ...options });
