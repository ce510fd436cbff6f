import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ErrorConfig } from '~/core/errors/ErrorHandlerActions';
import { BadgeIcon } from '~/ui/components/badges/BadgeIcon';
import type { BadgeSize } from '~/ui/components/badges/badgeSizes';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedListPlaceholder } from '~/ui/components/placeholders/FailedListPlaceholder';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { List } from '~/ui/components/scroll/List';
import { SearchHeader } from '~/ui/components/search/SearchHeader';
import { useSearchProps } from '~/ui/components/search/useSearchProps';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { AccountViewListItemSeparator } from '~/ui/views/account-activity/AccountViewListItemSeparator';

type SummaryProps = { title?: string; amount: string; badgeSize: BadgeSize };

const Summary = ({ title, amount, badgeSize }: SummaryProps) => (
  <View
    style={[
      styles.summary,
      {
        borderColor: colorScheme.foregroundColors.dark.shade2,
        backgroundColor: colorScheme.mutedColors.mute1.bg.color,
      },
    ]}
  >
    <BadgeIcon icon80Name="stack" size={badgeSize} />
    <TextPlain text={title} numberOfLines={1} style={styles.title} />
    <TextBrand text={amount} fontSizeName="bear" numberOfLines={1} adjustsFontSizeToFit />
  </View>
);

type Props<Posting> = SummaryProps & {
  isLoading: boolean;
  isLoadingPostings: boolean;
  postings: readonly Posting[];
  /** Why there are none. */
  error: Error | null;
  /** Where a dialog also tells of it. */
  errorConfig?: ErrorConfig;
  renderItem: (posting: Posting) => ReactElement;
  /** Of the rows. */
  color: string;
  /** Below the last row. */
  paddingBottom: number;
};

/** The screen of postings that an account's activity shows as one row. */
export const PostingGroup = <Posting,>({
  isLoading,
  isLoadingPostings,
  postings,
  error,
  errorConfig,
  renderItem,
  color,
  paddingBottom,
  ...summaryProps
}: Props<Posting>) => {
  const searchProps = useSearchProps({ enabledSearchFeature: false, toggleSearchEnabled: true });
  return (
    <SceneBackground navTabBottom edges={[]} color={color}>
      <View style={{ backgroundColor: colorScheme.mutedColors.mute1.bg.color }}>
        <SearchHeader {...searchProps} title={summaryProps.title} searchInputPlaceholder="" />
      </View>
      <LoadView loading={isLoading}>
        <Summary {...summaryProps} />
        <LoadView loading={isLoadingPostings}>
          {error ? (
            <View style={styles.failure}>
              <FailedListPlaceholder error={error} errorConfig={errorConfig} />
            </View>
          ) : (
            <List
              data={postings}
              // A posting may have no key of its own.
              keyExtractor={(_, index) => String(index)}
              renderItem={({ item }) => renderItem(item)}
              ItemSeparatorComponent={AccountViewListItemSeparator}
              contentContainerStyle={{ paddingBottom }}
            />
          )}
        </LoadView>
      </LoadView>
    </SceneBackground>
  );
};

const styles = StyleSheet.create({
  summary: {
    alignItems: 'center',
    gap: 8,
    paddingVertical: 20,
    paddingHorizontal: 20,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  title: { letterSpacing: 1 },
  failure: { paddingTop: 40 },
});
