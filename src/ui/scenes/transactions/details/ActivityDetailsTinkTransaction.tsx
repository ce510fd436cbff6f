/*
 * Shows a transaction that came whole with the navigation, so it has no query, loading state or
 * error handling. It reuses the row, title and amount helpers of booked transactions.
 */
import type { TinkTransaction, TinkTransactionDetail } from '~/api/types/tink';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import type { DetailLabels } from '../detail-rows/detailFormats';
import { prepareActivityDetails } from '../detail-rows/prepareActivityDetails';
import { ActivityDetailsCard } from './ActivityDetailsCard';
import { getActivityDetailsText } from './activityDetailsSummary';
import { useGetActivityDetailsAmountFormatted } from './useGetActivityDetailsAmountFormatted';

/** A transaction at another bank, of which nothing more can be asked. */
export const ActivityDetailsTinkTransaction = ({
  transaction,
}: {
  transaction: TinkTransaction;
}) => {
  // The helpers expect the transaction under commonData. That key is also how the summary tells
  // transactions from future payments, so without the wrapping it would be taken for a future
  // payment.
  const details: TinkTransactionDetail = { commonData: transaction };
  const { labels } = useLabelProvider<DetailLabels>();
  const i18n = useIntl();
  return (
    <ActivityDetailsCard
      paddingBottom={30}
      title={getActivityDetailsText(details)}
      subtitle={useGetActivityDetailsAmountFormatted(details)}
      details={prepareActivityDetails(details, labels, i18n)}
    />
  );
};
