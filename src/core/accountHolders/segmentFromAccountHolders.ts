import type { AccountHolder } from '~/api/types/accountHolders';
import { AccountHolderType } from '~/api/types/enums';
import { SegmentType } from '~/api/types/SegmentType';

/** Whoever acts for one private person acts as a private customer. */
export const segmentFromAccountHolders = (
  holders: readonly Pick<AccountHolder, 'type'>[],
): SegmentType | undefined => {
  if (holders.length === 0) {
    return undefined;
  }
  return holders.some(({ type }) => type === AccountHolderType.PRIVATE)
    ? SegmentType.PRIVATE
    : SegmentType.BUSINESS;
};
