import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import { assertExists } from '~/base/assertExists';

export const notificationsCountQueryCategory = 'notificationsCount';

type NotificationsCountPayload = { readonly agreements: readonly string[] };

/** How much of each kind waits for the customer. */
export type NotificationCounts = {
  readonly numberOfPaymentsNotifications: number;
  readonly numberOfPaymentsFilesNotifications: number;
  readonly numberOfEInvoiceNotifications: number;
  readonly numberOfUnreadMessagesNotifications: number;
  readonly numberOfUnsignedDocumentsNotifications: number;
  readonly numberOfTotalNotifications: number;
};

export const getNotificationsCountQueryKey = (payload?: NotificationsCountPayload): QueryKey => [
  notificationsCountQueryCategory,
  payload,
];

const countNotifications = async (
  api: VyxApi,
  payload: NotificationsCountPayload,
): Promise<NotificationCounts> => {
  const { data } = await api.notificationsCount(payload);
  const payments = data.payments ?? 0;
  const paymentsFiles = data.paymentsFiles ?? 0;
  const eInvoices = data.eInvoices ?? 0;
  const unreadMessages = data.unreadMessages ?? 0;
  const unsignedDocuments = data.unsignedDocuments ?? 0;
  return {
    numberOfPaymentsNotifications: payments,
    numberOfPaymentsFilesNotifications: paymentsFiles,
    numberOfEInvoiceNotifications: eInvoices,
    numberOfUnreadMessagesNotifications: unreadMessages,
    numberOfUnsignedDocumentsNotifications: unsignedDocuments,
    numberOfTotalNotifications:
      payments + paymentsFiles + unreadMessages + unsignedDocuments + eInvoices,
  };
};

export const notificationsCountQueryOptions = (
  api: VyxApi,
  payload?: NotificationsCountPayload,
) => ({
  queryKey: getNotificationsCountQueryKey(payload),
  queryFn: () =>
    countNotifications(
      api,
      assertExists(payload, 'Expected payload to exist in notificationsCount query'),
    ),
  enabled: Boolean(payload),
});

export const useNotificationsCount = (
  payload?: NotificationsCountPayload,
  options?: QueryAccessorOptions<NotificationCounts>,
) => useQuery({ ...notificationsCountQueryOptions(useApi(), payload), ...options });
