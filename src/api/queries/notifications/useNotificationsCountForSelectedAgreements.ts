import { useSelector } from 'react-redux';
import { companySelectorSelector } from '~/app/accountHolders/companySelectorReducer';
import { SUPPRESS_ERROR_CONFIG } from '~/app/errors/errorConfigs';
import { useErrorHandler } from '~/app/errors/useErrorHandler';
import { type NotificationCounts, useNotificationsCount } from './useNotificationsCount';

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
