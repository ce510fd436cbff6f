import { useTransactionReservationDetails } from '~/api/queries/transactions/useTransactionReservationDetails';
import { useIntl } from '~/content/formatting/useIntl';
import { useSafelyFormatting } from '~/content/formatting/useSafelyFormatting';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NAVIGATE_BACK_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { BadgeIcon } from '~/ui/components/badges/BadgeIcon';
import type { DetailLabels } from '../detail-rows/detailFormats';
import { prepareTransactionReservationDetails } from '../detail-rows/prepareTransactionReservationDetails';
import { ActivityDetailsCard } from './ActivityDetailsCard';

type Props = { reservationCombinedKey: string };

export const ActivityDetailsTransactionReservation = ({ reservationCombinedKey }: Props) => {
  const { isLoading, data, error } = useTransactionReservationDetails({ reservationCombinedKey });
  const { labels } = useLabelProvider<DetailLabels>();
  const i18n = useIntl();
  const { safelyFormatCurrency } = useSafelyFormatting();
  useErrorHandler(data ? undefined : error, NAVIGATE_BACK_ERROR_CONFIG);

  const { amount, currencyCode } = data?.nativeAmount ?? {};
  return (
    <ActivityDetailsCard
      isLoading={isLoading}
      paddingBottom={50}
      title={data?.transactionText}
      subtitle={safelyFormatCurrency(amount, currencyCode, { showCurrencyDisplay: true })}
      details={data && prepareTransactionReservationDetails(data, labels, i18n)}
      renderIcon={() => <BadgeIcon icon80Name="clockArrow" size="tiny" />}
    />
  );
};
