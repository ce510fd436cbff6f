import type { DescriptionEntry } from './DescriptionEntry';
import { DescriptionItem } from './DescriptionItem';

type Props = { details: readonly Pick<DescriptionEntry, 'term' | 'detail'>[] };

/** Terms with their values, one below the other. */
export const DescriptionRows = ({ details }: Props) =>
  details.map(({ term, detail }, index) => (
    <DescriptionItem
      // biome-ignore lint/suspicious/noArrayIndexKey: two rows may have the same term
      key={index}
      termText={term}
      detailText={detail}
      withBorder={index < details.length - 1}
    />
  ));
