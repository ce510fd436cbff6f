/*
 * Loads a reservation by its key and shows it as a receipt with a clock icon. The title and amount
 * are read straight from the record, because reservations are not among the kinds that the shared
 * summary handles.
 */
import { useTransactionReservationDetails } from '~/api/queries/transactions/useTransactionReservationDetails';
import { formatMoney } from '~/content/formatting/formatMoney';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NAVIGATE_BACK_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { BadgeIcon } from '~/ui/components/badges/BadgeIcon';
import type { DetailLabels } from '../detail-rows/detailFormats';
import { prepareTransactionReservationDetails } from '../detail-rows/prepareTransactionReservationDetails';
import { ActivityDetailsCard } from './ActivityDetailsCard';

type Props = { reservationCombinedKey: string };

export const ActivityDetailsTransactionReservation = ({ reservationCombinedKey }: Props) => {
  // Undefined data during loading leaves the title undefined and the rows unset; the amount
  // formatter is still called, with an undefined amount.
  const { isLoading, data, error } = useTransactionReservationDetails({ reservationCombinedKey });
  const { labels } = useLabelProvider<DetailLabels>();
  const i18n = useIntl();
  // Reports an error only when there is no reservation to show, so data already at hand outlives a
  // failed refetch.
  useErrorHandler(data ? undefined : error, NAVIGATE_BACK_ERROR_CONFIG);
  return (
    <ActivityDetailsCard
      isLoading={isLoading}
      paddingBottom={50}
      title={data?.transactionText}
      subtitle={formatMoney(i18n, data?.nativeAmount)}
      details={data && prepareTransactionReservationDetails(data, labels, i18n)}
      renderIcon={() => <BadgeIcon icon80Name="clockArrow" size="tiny" />}
    />
  );
};
