import type { SecurityDetails } from '~/api/types/securities';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { OrderDepthPriceList } from '~/ui/scenes/investment/shared/OrderDepthPriceList';
import { DetailsPart, SecurityDetailsSectionNoData } from './DetailsPart';

export const SecurityDetailsSectionPrices = ({
  securityDetails,
}: {
  securityDetails: SecurityDetails;
}) => {
  const { labels } = useLabelProvider<'orderDepthHeader' | 'noOrderDepth'>();
  return (
    <DetailsPart heading={labels.orderDepthHeader}>
      {securityDetails.prices?.length ? (
        <OrderDepthPriceList securityDetails={securityDetails} />
      ) : (
        <SecurityDetailsSectionNoData text={labels.noOrderDepth} />
      )}
    </DetailsPart>
  );
};
