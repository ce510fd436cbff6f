import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { GetEInvoicesPayload, GetEInvoicesResponse } from '~/api/types/eInvoices';
import { PaymentItemSource } from '~/api/types/enums';
import type { EInvoicePaymentItem, EInvoiceSwedenPaymentItem } from '~/api/types/paymentItems';
import { assertExists } from '~/base/assertExists';

export const eInvoicesQueryCategory = 'eInvoices';

export const getEInvoicesQueryKey = (payload?: GetEInvoicesPayload): QueryKey => [
  eInvoicesQueryCategory,
  payload,
];

type EInvoiceItem = EInvoicePaymentItem | EInvoiceSwedenPaymentItem;

/** As the outbox lists them. A bank has e-invoices of one country only. */
const toPaymentItems = ({
  eInvoicesNo,
  eInvoicesSe,
}: GetEInvoicesResponse): readonly EInvoiceItem[] =>
  eInvoicesNo?.length
    ? eInvoicesNo.map((eInvoiceItem) => ({
        id: eInvoiceItem.eInvoiceId,
        itemSource: PaymentItemSource.EFAKTURA,
        dateSortingKey: eInvoiceItem.dueDate,
        eInvoiceItem,
      }))
    : (eInvoicesSe ?? []).map((eInvoiceSeItem) => ({
        id: eInvoiceSeItem.eInvoiceId,
        itemSource: PaymentItemSource.EFAKTURASWEDEN,
        dateSortingKey: eInvoiceSeItem.dueDate,
        eInvoiceSeItem,
      }));

export const getEInvoicesQueryOptions = (api: VyxApi, payload?: GetEInvoicesPayload) => ({
  queryKey: getEInvoicesQueryKey(payload),
  queryFn: async () =>
    toPaymentItems(await api.getEInvoices(assertExists(payload, 'Expected payload'))),
  enabled: Boolean(payload),
  staleTime: 0,
});

export const useEInvoices = (
  payload?: GetEInvoicesPayload,
  options?: QueryAccessorOptions<readonly EInvoiceItem[]>,
) => useQuery({ ...getEInvoicesQueryOptions(useApi(), payload), ...options });
