import type { AccountActivityItem, AccountListSection } from './AccountListSection';
import { AccountTransactionType } from './AccountTransactionType';

/** A row of the list: an activity, or the title of those after it. */
export type ActivityEntry = AccountActivityItem | AccountListSection;

export const isSection = (entry: ActivityEntry): entry is AccountListSection => 'data' in entry;

/** Future payments stand at the top, without a title. */
export const flattenSections = (
  sections: readonly AccountListSection[],
  hasHeaders: boolean,
): ActivityEntry[] =>
  sections.flatMap<ActivityEntry>((section) =>
    hasHeaders && section.type !== AccountTransactionType.FUTURE
      ? [section, ...section.data]
      : section.data,
  );
