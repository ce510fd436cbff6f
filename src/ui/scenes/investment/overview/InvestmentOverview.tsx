import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useSecuritySupportedCountries } from '~/api/queries/investment/useSecuritySupportedCountries';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { LoadView } from '~/ui/components/loading/LoadView';
import { SearchBackgroundView } from '~/ui/components/search/SearchBackgroundView';
import { SearchHeader } from '~/ui/components/search/SearchHeader';
import { SearchOverlayView } from '~/ui/components/search/SearchOverlayView';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { CompanySelectorNavigationHeader } from '~/ui/scenes/account-holders/shared/CompanySelectorNavigationHeader';
import { InvestmentSearchParameters } from '~/ui/scenes/investment/search/InvestmentSearchParameters';
import { InvestmentSearchResults } from '~/ui/scenes/investment/search/InvestmentSearchResults';
import { InvestmentSearchStorage } from '~/ui/scenes/investment/search/InvestmentSearchStorage';
import {
  INVESTMENT_FETCH_AFTER_CHAR_LENGTH,
  useInvestmentSearch,
} from '~/ui/scenes/investment/search/useInvestmentSearch';
import { useRecentSecuritySearches } from '~/ui/scenes/investment/search/useRecentSecuritySearches';
import { OverviewSections } from './OverviewSections';
import { useDataFetching } from './useDataFetching';

type SelectorProps = { isSearchActive: boolean; searchProgress: SharedValue<number> };

const CompanySelector = ({ isSearchActive, searchProgress }: SelectorProps) => {
  const visibility = useAnimatedStyle(() => ({ opacity: 1 - searchProgress.get() }));
  return (
    <Animated.View
      pointerEvents={isSearchActive ? 'none' : 'auto'}
      aria-hidden={isSearchActive}
      style={visibility}
    >
      <CompanySelectorNavigationHeader />
    </Animated.View>
  );
};

const Search = ({ search }: { search: ReturnType<typeof useInvestmentSearch> }) => {
  const { searchInputProps, searchResults, searchError, searchIsFetching, ...parameters } = search;
  const { searchQuery, isFocused } = searchInputProps;
  const { recentSecuritySearchResults, storeResult, removeResult } = useRecentSecuritySearches();
  const { data: searchCountriesOptions } = useSecuritySupportedCountries();
  return (
    <SearchOverlayView {...searchInputProps}>
      <InvestmentSearchParameters {...parameters} searchCountriesOptions={searchCountriesOptions} />
      {searchQuery.length > INVESTMENT_FETCH_AFTER_CHAR_LENGTH ? (
        <InvestmentSearchResults
          {...{ searchQuery, searchResults, searchError, isFocused, storeResult }}
          isFetching={searchIsFetching}
        />
      ) : (
        <InvestmentSearchStorage {...{ recentSecuritySearchResults, removeResult }} />
      )}
    </SearchOverlayView>
  );
};

/** Holdings, markets and the search for securities. */
export const InvestmentOverview = () => {
  const { labels } = useLabelProvider<
    'sceneTitle' | 'searchInputPlaceholder' | 'investmentInfoMessage'
  >();
  const navigation = useNavigation();
  const { isLoading, isError, ...data } = useDataFetching();
  const search = useInvestmentSearch();
  const { searchInputProps } = search;
  const { active, activeSearchAnimatedValue } = searchInputProps;
  const { bg, fg } = colorScheme.commonColors.investment;

  useLayoutEffect(() => {
    navigation.setOptions({
      headerLeft: () => (
        <CompanySelector isSearchActive={active} searchProgress={activeSearchAnimatedValue} />
      ),
    });
  }, [navigation, active, activeSearchAnimatedValue]);

  // Each search begins with the filters scrolled to their start.
  const [searchCount, setSearchCount] = useState(0);
  const closeSearch = () => {
    searchInputProps.closeSearch();
    setSearchCount((count) => count + 1);
  };
  return (
    <View style={[styles.fill, { backgroundColor: colorScheme.mutedColors.mute1.bg.color }]}>
      <SearchHeader
        {...searchInputProps}
        closeSearch={closeSearch}
        title={labels.sceneTitle}
        searchInputPlaceholder={labels.searchInputPlaceholder}
        rootScene
        backgroundColor={bg.color}
        color={fg.color}
        withRoundedCorners
        associatedButtonIconName="infoCircle"
        associatedButtonLabel={labels.investmentInfoMessage}
        onAssociatedButtonPress={() =>
          Dialog.showAlert({ icon: 'infoCircle', message: labels.investmentInfoMessage })
        }
      />
      <SearchBackgroundView {...searchInputProps} style={styles.fill}>
        <LoadView loading={isLoading || isError}>
          <OverviewSections {...data} />
        </LoadView>
      </SearchBackgroundView>
      <Search key={searchCount} search={search} />
    </View>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
