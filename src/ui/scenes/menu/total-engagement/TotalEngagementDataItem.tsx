import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { type DataSet, getEngagementRows } from './engagementRows';
import { TableCardDescription } from './TableCardDescription';

export const TotalEngagementDataItem = ({ dataSet }: { dataSet: DataSet }) => {
  const { labels } = useLabelProvider();
  return <TableCardDescription data={getEngagementRows(dataSet, useIntl(), labels)} />;
};
