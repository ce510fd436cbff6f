import {
  type NotificationCounts,
  useNotificationsCount,
} from '~/api/queries/notifications/useNotificationsCount';
import { useSelector } from '~/base/appStoreHooks';
import { SUPPRESS_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { companySelectorSelector } from './companySelectorReducer';

const nothingWaits: NotificationCounts = {
  numberOfPaymentsNotifications: 0,
  numberOfPaymentsFilesNotifications: 0,
  numberOfEInvoiceNotifications: 0,
  numberOfUnreadMessagesNotifications: 0,
  numberOfUnsignedDocumentsNotifications: 0,
  numberOfTotalNotifications: 0,
};

export const useNotificationsCountForSelectedAgreements = () => {
  const agreements = useSelector(companySelectorSelector.selectedSelfServiceAgreements);
  const { error, data = nothingWaits, ...query } = useNotificationsCount({ agreements });
  useErrorHandler(error, SUPPRESS_ERROR_CONFIG);
  return { ...query, data };
};
