import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSecuritySearchResults } from '~/api/queries/investment/useSecuritySearchResults';
import { type SecuritySearchResult, SecurityType } from '~/api/types/securities';
import { SceneType } from '~/content/dataContext/SceneType';
import type { LabelMapping } from '~/content/labels/getLabelMapping';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NAVIGATE_TO_POST_COMPANY_SELECTOR } from '~/core/errors/errorConfigs';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { HeaderBackButtonFade } from '~/ui/components/headers/HeaderBackN5';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedListPlaceholder } from '~/ui/components/placeholders/FailedListPlaceholder';
import { useFocusAwareStatusBar } from '~/ui/components/scene/statusBar';
import { List } from '~/ui/components/scroll/List';
import { SearchHeader } from '~/ui/components/search/SearchHeader';
import { SearchNoResultPlaceholder } from '~/ui/components/search/SearchNoResultPlaceholder';
import { useSearchProps } from '~/ui/components/search/useSearchProps';
import { useDashboardTabBarProps } from '~/ui/components/tab-bar/tabBarMeasures';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { sortSecurityByName } from '~/ui/scenes/investment/shared/sortSecurityByName';
import { FundBulkItem } from '../internal/FundBulkItem';
import { SELECTED_FUNDS_FOOTER_HEIGHT, SelectedFundsFooter } from '../internal/SelectedFundsFooter';
import { FundTradeMode } from '../shared/FundTradeMode';

type Label =
  'sceneTitle' | 'searchInputPlaceholder' | 'selectFooterClearButton' | 'selectFooterBuyButton';

type Fund = SecuritySearchResult;

type ListProps = {
  search: string;
  selectedFunds: readonly Fund[];
  onSelectFunds: (funds: readonly Fund[]) => void;
};

const TradableFunds = ({ search, selectedFunds, onSelectFunds }: ListProps) => {
  const { labels } = useLabelProvider<'securityItemDelta' | 'securityItemPrice'>(SceneType.CUSTODY);
  const { labels: orderLabels } = useLabelProvider<{ securityTypes?: readonly LabelMapping[] }>(
    SceneType.SECURITY_ORDER_DETAILS,
  );
  const { navigateRequest } = useAppNavigation();
  const { tabBarRowHeight } = useDashboardTabBarProps();
  const { data, error } = useSecuritySearchResults({
    securityType: SecurityType.FUND,
    search,
    isTradable: true,
  });
  return (
    <LoadView loading={!data && !error} style={{ flex: 1, marginBottom: tabBarRowHeight }}>
      <List
        data={[...(data ?? [])].sort(sortSecurityByName)}
        keyExtractor={({ securityCombinedKey }) => securityCombinedKey}
        extraData={selectedFunds}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
        ListEmptyComponent={
          data ? (
            <SearchNoResultPlaceholder searchText={search} />
          ) : (
            error && (
              <FailedListPlaceholder
                error={error}
                errorConfig={NAVIGATE_TO_POST_COMPANY_SELECTOR}
              />
            )
          )
        }
        renderItem={({ item }) => {
          const others = selectedFunds.filter(
            ({ securityCombinedKey }) => securityCombinedKey !== item.securityCombinedKey,
          );
          return (
            <FundBulkItem
              item={item}
              securityTypes={orderLabels.securityTypes ?? []}
              deltaDayLabel={labels.securityItemDelta}
              priceLabel={labels.securityItemPrice}
              selected={others.length < selectedFunds.length}
              onPress={({ securityCombinedKey }) =>
                navigateRequest(MutedSceneProcedures.fundDetailsScene({ securityCombinedKey }))
              }
              onSelectItem={() => onSelectFunds([...others, item])}
              onDeselectItem={() => onSelectFunds(others)}
            />
          );
        }}
      />
    </LoadView>
  );
};

const FundListBuy = ({ navigation }: SceneProps) => {
  const { labels } = useLabelProvider<Label>();
  const { navigateGoBack, navigateOverlayRequest } = useAppNavigation();
  const searchProps = useSearchProps({ inputPositionBelowHeader: true });
  const [selectedFunds, setSelectedFunds] = useState<readonly Fund[]>([]);
  const { active, searchQuery } = searchProps;
  const { bg, fg } = colorScheme.commonColors.investment;
  useFocusAwareStatusBar(fg.theme);
  useLayoutEffect(() => {
    navigation.setOptions({
      gestureEnabled: !active,
      headerLeft: () => (
        <HeaderBackButtonFade active={!active} color={fg.color} onPress={navigateGoBack} />
      ),
    });
  }, [navigation, active, fg.color, navigateGoBack]);
  const clearSelection = () => setSelectedFunds([]);
  const buy = () =>
    navigateOverlayRequest(
      SceneProcedures.fundTradeScene({
        fundTradeMode: FundTradeMode.BUY,
        securities: selectedFunds,
        onSuccessCallback: clearSelection,
      }),
    );

  return (
    <View style={[styles.fill, { backgroundColor: colorScheme.mutedColors.mute1.bg.color }]}>
      <SearchHeader
        {...searchProps}
        title={labels.sceneTitle}
        searchInputPlaceholder={labels.searchInputPlaceholder}
        rootScene
        withRoundedCorners
        color={fg.color}
        backgroundColor={bg.color}
        backgroundActiveColor={colorScheme.actionColors.action.bg.color}
        backgroundActive={selectedFunds.length > 0}
      />
      <TradableFunds
        // What was found for one text doesn't stand below another.
        key={searchQuery}
        search={searchQuery}
        selectedFunds={selectedFunds}
        onSelectFunds={setSelectedFunds}
      />
      <SelectedFundsFooter
        numberOfFunds={selectedFunds.length}
        secondaryAction={{ title: labels.selectFooterClearButton, onPress: clearSelection }}
        primaryAction={{ title: labels.selectFooterBuyButton, onPress: buy }}
      />
    </View>
  );
};

/** Funds that can be bought, one or several at a time. */
export const FundListBuyScene = sceneConnect(FundListBuy, { sceneType: SceneType.FUND_LIST_BUY });

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingTop: 10, paddingBottom: SELECTED_FUNDS_FOOTER_HEIGHT },
});
