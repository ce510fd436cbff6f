import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { HeaderBackButtonFade } from '~/ui/components/headers/HeaderBackN5';
import { List } from '~/ui/components/scroll/List';
import { SearchBackgroundView } from '~/ui/components/search/SearchBackgroundView';
import { SearchHeader } from '~/ui/components/search/SearchHeader';
import { SearchNoResultPlaceholder } from '~/ui/components/search/SearchNoResultPlaceholder';
import { SearchOverlayView } from '~/ui/components/search/SearchOverlayView';
import { useSearchProps } from '~/ui/components/search/useSearchProps';
import {
  QUICK_ACCESS_SPACE,
  useDashboardTabBarProps,
} from '~/ui/components/tab-bar/tabBarMeasures';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { InstantPricesPayload } from '~/ui/scenes/investment/shared/investmentPayloads';
import {
  type InstantPriceSecurity,
  InvestmentInstantPriceSecurityListItem,
} from './InvestmentInstantPriceSecurityListItem';

const Securities = ({ securities }: { securities: readonly InstantPriceSecurity[] }) => {
  const { navigateRequest } = useAppNavigation();
  const { tabBarSafeHeight } = useDashboardTabBarProps();
  const openSecurity = ({ id, name }: InstantPriceSecurity) =>
    navigateRequest(
      SceneProcedures.securityDetailsScene({
        securityCombinedKey: id,
        securityName: name,
        isFavourite: false,
      }),
    );
  return (
    <List
      data={securities}
      keyExtractor={({ id }) => id}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{
        paddingTop: 10,
        paddingBottom: tabBarSafeHeight + QUICK_ACCESS_SPACE,
      }}
      renderItem={({ item }) => (
        <InvestmentInstantPriceSecurityListItem security={item} onPress={openSecurity} />
      )}
    />
  );
};

const InstantPrices = ({ route, navigation }: SceneProps<InstantPricesPayload>) => {
  const { securities, securityGroupName } = route.params.payload;
  const { labels } = useLabelProvider<'searchInputPlaceholder'>();
  const { navigateGoBack } = useAppNavigation();
  const search = useSearchProps({ inputPositionBelowHeader: true });
  const { bg, fg } = colorScheme.commonColors.investment;
  const { active, searchQuery } = search;
  useLayoutEffect(() => {
    navigation.setOptions({
      gestureEnabled: !active,
      headerLeft: () => (
        <HeaderBackButtonFade active={!active} color={fg.color} onPress={navigateGoBack} />
      ),
    });
  }, [navigation, active, fg.color, navigateGoBack]);
  const searchText = searchQuery.toLowerCase();
  const found = securities.filter(({ name }) => name?.toLowerCase().includes(searchText));
  return (
    <View style={[styles.fill, { backgroundColor: colorScheme.mutedColors.mute1.bg.color }]}>
      <SearchHeader
        {...search}
        title={securityGroupName}
        searchInputPlaceholder={labels.searchInputPlaceholder}
        rootScene
        backgroundColor={bg.color}
        color={fg.color}
        withRoundedCorners
      />
      <SearchBackgroundView {...search} style={styles.fill}>
        <Securities securities={securities} />
      </SearchBackgroundView>
      <SearchOverlayView {...search}>
        {active && found.length > 0 && <Securities securities={found} />}
        {active && found.length === 0 && <SearchNoResultPlaceholder searchText={searchQuery} />}
      </SearchOverlayView>
    </View>
  );
};

/** The bank's own prices for a group of securities. */
export const InvestmentInstantPricesListScene = sceneConnect(InstantPrices, {
  sceneType: SceneType.INVESTMENT_INSTANT_PRICE_LIST,
});

const styles = StyleSheet.create({ fill: { flex: 1 } });
