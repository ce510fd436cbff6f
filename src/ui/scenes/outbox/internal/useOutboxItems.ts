import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { queryClient } from '~/api/provider/queryClient';
import { useApi } from '~/api/provider/useApi';
import { useEInvoices } from '~/api/queries/eInvoices/useEInvoices';
import { getPaymentItemsQueryOptions, usePaymentItems } from '~/api/queries/outbox/usePaymentItems';
import { EInvoiceStatus } from '~/api/types/eInvoices';
import type { PaymentItem } from '~/api/types/paymentItems';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import {
  NAVIGATE_TO_POST_COMPANY_SELECTOR,
  NO_ACTION_ERROR_CONFIG,
  SUPPRESS_ERROR_CONFIG,
} from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { getEInvoice, getPaymentItemKey, isEInvoice } from '../shared/paymentItemKinds';
import { useWithoutDeleted } from './useDeleteAtBank';

const sortByDateSortingKey = (items: readonly PaymentItem[]) =>
  [...items].sort(
    ({ dateSortingKey: first }, { dateSortingKey: second }) =>
      Number(first > second) - Number(first < second),
  );

const isUnpaidEInvoice = (item: PaymentItem) =>
  isEInvoice(item) && getEInvoice(item).status === EInvoiceStatus.UNPAID;

/** Some banks tell of the same e-invoice in both lists: it must not be paid twice. */
const joinEInvoices = (payments: readonly PaymentItem[], eInvoices: readonly PaymentItem[]) => {
  const keys = new Set(eInvoices.map(getPaymentItemKey));
  return [
    ...payments.filter((item) => isUnpaidEInvoice(item) && !keys.has(getPaymentItemKey(item))),
    ...eInvoices,
  ];
};

/** Others may approve payments while the customer looks at something else. */
const useRefreshOnReturn = (agreements: readonly string[]) => {
  const api = useApi();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) {
      void queryClient.prefetchQuery(getPaymentItemsQueryOptions(api, { agreements }));
    }
  }, [api, agreements, isFocused]);
};

/** What waits for the customer, the earliest first: everything, or the e-invoices alone. */
export const useOutboxItems = (onlyEInvoices: boolean) => {
  const agreements = useSelector(companySelectorSelector.selectedSelfServiceAgreements);
  useRefreshOnReturn(agreements);
  const payments = usePaymentItems({ agreements });
  const eInvoices = useEInvoices({ agreements }, { enabled: onlyEInvoices });
  const queries = onlyEInvoices ? [payments, eInvoices] : [payments];
  const unread = queries.find(({ data }) => !data);
  const listed = payments.data ?? [];
  const outbox = useWithoutDeleted(
    sortByDateSortingKey(onlyEInvoices ? joinEInvoices(listed, eInvoices.data ?? []) : listed),
  );
  // Without anything to show, the list says so in its place.
  const isEmpty = outbox.items.length === 0;
  useErrorHandler(isEmpty ? undefined : unread?.error, NO_ACTION_ERROR_CONFIG);
  return {
    ...outbox,
    isLoading: queries.some(({ isLoading }) => isLoading),
    /** Otherwise nobody knows whether something waits. */
    isComplete: !unread,
    error: unread?.error,
    errorConfig: payments.data ? SUPPRESS_ERROR_CONFIG : NAVIGATE_TO_POST_COMPANY_SELECTOR,
  };
};
