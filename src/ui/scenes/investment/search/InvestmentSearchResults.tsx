import { SectionList, StyleSheet, View } from 'react-native';
import type { GroupedSecuritySearchResponse, SecuritySearchResult } from '~/api/types/securities';
import { SceneType } from '~/content/dataContext/SceneType';
import { getLabelMapping, type LabelMapping } from '~/content/labels/getLabelMapping';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { LoaderSpinner } from '~/ui/components/loading/LoaderSpinner';
import { FailedListPlaceholder } from '~/ui/components/placeholders/FailedListPlaceholder';
import { SearchNoResultPlaceholder } from '~/ui/components/search/SearchNoResultPlaceholder';
import {
  QUICK_ACCESS_SPACE,
  useDashboardTabBarProps,
} from '~/ui/components/tab-bar/tabBarMeasures';
import { Txt } from '~/ui/components/text/Txt';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';
import { SecuritySearchResultItem } from '~/ui/scenes/investment/shared/SecuritySearchResultItem';
import { useSecurityDetailNavigation } from '~/ui/scenes/investment/shared/useSecurityDetailNavigation';
import { toSearchSections } from './toSearchSections';

type Props = {
  searchResults?: GroupedSecuritySearchResponse;
  searchError: Error | null;
  isFetching: boolean;
  searchQuery: string;
  /** The keyboard covers the end of the list. */
  isFocused: boolean;
  storeResult: (result: SecuritySearchResult) => Promise<void>;
};

export const InvestmentSearchResults = ({
  searchResults,
  searchError,
  isFetching,
  searchQuery,
  isFocused,
  storeResult,
}: Props) => {
  const { labels } = useLabelProvider<{ securityGroupTypes?: readonly LabelMapping[] }>(
    SceneType.INVESTMENT_OVERVIEW,
  );
  const rowLabels = useLabelProvider<'deltaDayLabel' | 'priceLabel'>(
    SceneType.MARKET_DETAILS,
  ).labels;
  const openSecurity = useSecurityDetailNavigation();
  const { tabBarSafeHeight } = useDashboardTabBarProps();
  const sections = toSearchSections(searchResults);
  const hasNoResult = !isFetching && sections.length === 0;
  return (
    <View style={styles.fill}>
      <TransitionFade
        show={hasNoResult}
        durationIn={200}
        delayIn={400}
        durationOut={200}
        style={styles.placeholder}
      >
        {searchError ? (
          <View style={styles.failure}>
            <FailedListPlaceholder error={searchError} />
          </View>
        ) : (
          <SearchNoResultPlaceholder searchText={searchQuery} />
        )}
      </TransitionFade>
      {!hasNoResult && (
        <TransitionFade
          show={!isFetching}
          durationIn={200}
          delayIn={200}
          durationOut={200}
          style={styles.fill}
        >
          <SectionList
            sections={sections}
            keyExtractor={({ securityCombinedKey }) => securityCombinedKey}
            keyboardShouldPersistTaps="handled"
            stickySectionHeadersEnabled={false}
            contentContainerStyle={{
              paddingBottom: isFocused ? 320 : tabBarSafeHeight + QUICK_ACCESS_SPACE,
            }}
            renderSectionHeader={({ section: { title } }) => (
              <View
                style={[
                  styles.sectionHeader,
                  { backgroundColor: colorScheme.mutedColors.mute1.bg.color },
                ]}
              >
                <Txt.H3 text={title && getLabelMapping(labels.securityGroupTypes, title)} />
              </View>
            )}
            renderItem={({ item }) => (
              <SecuritySearchResultItem
                securitySearchResult={item}
                deltaDayLabel={rowLabels.deltaDayLabel}
                priceLabel={rowLabels.priceLabel}
                onPress={() => {
                  // The error handler hears of a failure: the way to the security is free.
                  storeResult(item).catch(() => undefined);
                  openSecurity(item);
                }}
              />
            )}
          />
        </TransitionFade>
      )}
      <View style={styles.spinner}>
        <LoaderSpinner loading={isFetching} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  placeholder: { position: 'absolute', top: 0, left: 0, right: 0 },
  failure: { height: 200, justifyContent: 'center' },
  sectionHeader: { paddingHorizontal: 20, paddingVertical: 10 },
  spinner: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 200,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
