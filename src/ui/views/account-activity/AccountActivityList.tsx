import type { FlashListRef } from '@shopify/flash-list';
import type { ComponentProps, ComponentType, ReactElement, Ref } from 'react';
import { isIos } from '~/base/config/deviceInfo';
import { List } from '~/ui/components/scroll/List';
import type { AccountActivityItem, AccountListSection } from './AccountListSection';
import { AccountViewListSectionHeader } from './AccountViewListSectionHeader';
import { type ActivityEntry, flattenSections, isSection } from './flattenSections';

type Props = Pick<
  ComponentProps<typeof List<ActivityEntry>>,
  | 'ListHeaderComponent'
  | 'ListFooterComponent'
  | 'contentContainerStyle'
  | 'onEndReached'
  | 'onScroll'
  | 'refreshControl'
> & {
  ref?: Ref<FlashListRef<ActivityEntry>>;
  accountListSections: readonly AccountListSection[];
  hasSectionHeaders: boolean;
  separator: ComponentType;
  renderItem: (item: AccountActivityItem) => ReactElement | null;
};

const getKey = (entry: ActivityEntry) =>
  isSection(entry)
    ? `${entry.type} ${entry.sectionDateSortkey}`
    : `${entry.type} ${entry.listItemKey}`;

/** Rows of one type are drawn alike, so that they can be used again for each other. */
const getType = (entry: ActivityEntry) => {
  if (isSection(entry)) {
    return 'section';
  }
  return 'isCombinedPosting' in entry && entry.isCombinedPosting
    ? `combined ${entry.type}`
    : entry.type;
};

/** An account's activity: what lies ahead, and bookings by month. */
export const AccountActivityList = ({
  accountListSections,
  hasSectionHeaders,
  separator: Separator,
  renderItem,
  ...listProps
}: Props) => {
  const entries = flattenSections(accountListSections, hasSectionHeaders);
  const headerIndices = entries.flatMap((entry, index) => (isSection(entry) ? [index] : []));
  return (
    <List
      {...listProps}
      data={entries}
      keyExtractor={getKey}
      getItemType={getType}
      renderItem={({ item }) =>
        isSection(item) ? <AccountViewListSectionHeader section={item} /> : renderItem(item)
      }
      ItemSeparatorComponent={({ leadingItem, trailingItem }) =>
        isSection(leadingItem) || isSection(trailingItem) ? null : <Separator />
      }
      stickyHeaderIndices={isIos() ? headerIndices : undefined}
      // What lies ahead appears above the rows, and has to push them down.
      maintainVisibleContentPosition={{ disabled: true }}
      automaticallyAdjustContentInsets={false}
      overScrollMode="never"
      dismissesKeyboard
      keyboardShouldPersistTaps="always"
    />
  );
};
