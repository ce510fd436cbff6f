import { DescriptionItem, type DetailValue } from '~/ui/components/description/DescriptionItem';
import { TKColorValueLabel } from './TKColorValueLabel';

type Props = { term: string; detail: DetailValue; dataAttr?: string; withBorder: boolean };

/** How a new loan differs from the existing ones in one respect. */
export const ColorRow = ({ term, detail, dataAttr, withBorder }: Props) => (
  <DescriptionItem
    termText={term}
    withBorder={withBorder}
    valueComponent={() => (
      <TKColorValueLabel
        statusColor={dataAttr === 'label-green' ? 'green' : 'red'}
        detailText={typeof detail === 'string' ? detail : ''}
      />
    )}
  />
);
