import { notEmpty } from '~/base/helpers/values';
import type { DescriptionEntry } from '~/ui/components/description/DescriptionEntry';
import { DescriptionItem } from '~/ui/components/description/DescriptionItem';
import {
  type DescriptionSubList,
  isDescriptionSubList,
} from '~/ui/components/description/DescriptionSubListItem';

export type ReceiptDetail = DescriptionEntry | DescriptionSubList;

const isShown = (entry: ReceiptDetail): entry is DescriptionEntry =>
  !isDescriptionSubList(entry) &&
  !(entry.hideDescriptionWhenUndefined && !entry.detail) &&
  !(entry.hideDescriptionWhenEmpty && !notEmpty(entry.detail));

/** The rows of a receipt. Groups of details have no place on it. */
export const ReceiptDetails = ({ details }: { details: readonly ReceiptDetail[] }) =>
  details.map(
    (entry, index) =>
      isShown(entry) && (
        <DescriptionItem
          // biome-ignore lint/suspicious/noArrayIndexKey: two rows may have the same term
          key={index}
          termText={entry.term}
          detailText={entry.detail}
          withBorder={index < details.length - 1}
        />
      ),
  );
