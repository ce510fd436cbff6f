import { StyleSheet, View } from 'react-native';
import { useSecurities } from '~/api/queries/custody/useSecurities';
import type { CustodyAccount, CustodySecurity } from '~/api/types/custody';
import { SecurityType } from '~/api/types/securities';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import type { LabelMapping } from '~/content/labels/getLabelMapping';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { LoaderSpinner } from '~/ui/components/loading/LoaderSpinner';
import { EmptyListPlaceholderSubtle } from '~/ui/components/placeholders/EmptyListPlaceholderSubtle';
import { FailedListPlaceholder } from '~/ui/components/placeholders/FailedListPlaceholder';
import { List } from '~/ui/components/scroll/List';
import { useDashboardTabBarProps } from '~/ui/components/tab-bar/tabBarMeasures';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';
import { FADING_ROWS, FadeInMount } from '~/ui/scenes/investment/shared/FadeInMount';
import { INVESTMENT_SCROLL_TABS_RADIUS } from '~/ui/scenes/investment/shared/InvestmentScrollTabs';
import { StockExchangeInfo } from '~/ui/scenes/investment/shared/StockExchangeInfo';
import { toSecurityDetailsPayload } from '~/ui/scenes/investment/shared/useSecurityDetailNavigation';
import { FundBulkItem } from '~/ui/scenes/trading/internal/FundBulkItem';
import { CustodyBuySellFooter } from './CustodyBuySellFooter';
import { CustodyHeaderBottom } from './CustodyHeaderBottom';
import { filterCustodySecurities, isBulkFund, sortCustodySecurities } from './custodySecurities';
import { SecurityListItem } from './SecurityListItem';

type Label =
  | 'securityItemQuantity'
  | 'securityItemPrice'
  | 'securityItemDelta'
  | 'securityItemMarketValue'
  | 'securitiesEmptyListTitle'
  | 'securitiesEmptyListBody';

type RowProps = {
  security: CustodySecurity;
  selectedFunds: readonly string[];
  setSelectedFunds: (selectedFunds: readonly string[]) => void;
  buySellEnabled: boolean;
};

const SecurityRow = ({ security, selectedFunds, setSelectedFunds, buySellEnabled }: RowProps) => {
  const { labels } = useLabelProvider<Label>();
  const { labels: orderLabels } = useLabelProvider<{ securityTypes?: readonly LabelMapping[] }>(
    SceneType.SECURITY_ORDER_DETAILS,
  );
  const { country } = useIntl();
  const { navigateRequest } = useAppNavigation();
  const { securityCombinedKey, securityType, marketValue } = security;
  if (!isBulkFund(security, country)) {
    return (
      <SecurityListItem
        security={security}
        quantityLabel={labels.securityItemQuantity}
        priceLabel={labels.securityItemPrice}
        deltaLabel={labels.securityItemDelta}
        marketValueLabel={labels.securityItemMarketValue}
        disabled={securityType === SecurityType.OTHER}
        onPress={() =>
          navigateRequest(SceneProcedures.securityDetailsScene(toSecurityDetailsPayload(security)))
        }
      />
    );
  }
  const others = selectedFunds.filter((key) => key !== securityCombinedKey);
  return (
    <FundBulkItem
      item={security}
      securityTypes={orderLabels.securityTypes ?? []}
      deltaDayLabel={labels.securityItemDelta}
      priceLabel={labels.securityItemPrice}
      marketValueLabel={labels.securityItemMarketValue}
      marketValue={marketValue}
      selected={selectedFunds.includes(securityCombinedKey)}
      hideCheckmark={!buySellEnabled}
      onPress={() =>
        navigateRequest(
          MutedSceneProcedures.fundDetailsScene({ securityCombinedKey, showSellButton: true }),
        )
      }
      onSelectItem={() => setSelectedFunds([securityCombinedKey, ...others])}
      onDeselectItem={() => setSelectedFunds(others)}
    />
  );
};

type HeaderProps = {
  custodyAccountCombinedKey: string;
  isSelecting: boolean;
  isLoading: boolean;
};

const ListHeader = ({ custodyAccountCombinedKey, isSelecting, isLoading }: HeaderProps) => {
  const { commonColors, actionColors } = colorScheme;
  const { bg } = isSelecting ? actionColors.action : commonColors.investment;
  return (
    <View style={[styles.header, { backgroundColor: bg.variation1 }]}>
      {/* Pulled down, the list goes on in the colour of its head. */}
      <View style={[styles.backdrop, { backgroundColor: bg.variation1 }]} />
      <CustodyHeaderBottom custodyAccountCombinedKey={custodyAccountCombinedKey} />
      <View style={styles.spinner}>
        <LoaderSpinner loading={isLoading} />
      </View>
    </View>
  );
};

type Props = {
  custodyAccount: CustodyAccount;
  selectedFunds: readonly string[];
  setSelectedFunds: (selectedFunds: readonly string[]) => void;
  searchQuery: string;
  buySellEnabled?: boolean;
};

/** What a custody account holds. */
export const CustodySecurities = ({
  custodyAccount: { custodyAccountCombinedKey },
  selectedFunds,
  setSelectedFunds,
  searchQuery,
  buySellEnabled = true,
}: Props) => {
  const { labels } = useLabelProvider<Label>();
  const { country } = useIntl();
  const { tabBarSafeHeight } = useDashboardTabBarProps();
  const { data, error, isLoading } = useSecurities({ custodyAccountCombinedKey });
  const securities = sortCustodySecurities(data ?? [], country);
  const isSelecting = selectedFunds.length > 0;
  const clearSelection = () => setSelectedFunds([]);

  return (
    <>
      <List
        data={filterCustodySecurities(securities, searchQuery)}
        // A security that is held in two parts has two rows.
        keyExtractor={({ securityCombinedKey }, index) => `${index}-${securityCombinedKey}`}
        extraData={[selectedFunds, buySellEnabled]}
        renderItem={({ item, index }) => (
          <FadeInMount enabled={index < FADING_ROWS}>
            <SecurityRow
              security={item}
              selectedFunds={selectedFunds}
              setSelectedFunds={setSelectedFunds}
              buySellEnabled={buySellEnabled}
            />
          </FadeInMount>
        )}
        scrollEnabled={data?.length !== 0}
        style={{ marginBottom: tabBarSafeHeight }}
        contentContainerStyle={styles.content}
        ListHeaderComponent={
          <ListHeader {...{ custodyAccountCombinedKey, isSelecting, isLoading }} />
        }
        ListFooterComponent={
          <TransitionFade show={!isLoading} style={styles.footer}>
            <StockExchangeInfo />
          </TransitionFade>
        }
        ListEmptyComponent={
          <View style={isLoading ? styles.loading : styles.empty}>
            {data && (
              <EmptyListPlaceholderSubtle
                textTitle={labels.securitiesEmptyListTitle}
                textBody={labels.securitiesEmptyListBody}
              />
            )}
            {!data && error && <FailedListPlaceholder error={error} />}
          </View>
        }
      />
      <CustodyBuySellFooter
        selectedFunds={selectedFunds}
        custodyAccountCombinedKey={custodyAccountCombinedKey}
        custodySecurities={securities}
        onTradeSuccessful={clearSelection}
      />
    </>
  );
};

const styles = StyleSheet.create({
  content: { paddingBottom: 20 },
  header: { paddingTop: INVESTMENT_SCROLL_TABS_RADIUS, marginBottom: 10 },
  backdrop: { position: 'absolute', left: 0, right: 0, bottom: '100%', height: 1000 },
  spinner: {
    position: 'absolute',
    top: '100%',
    left: 0,
    right: 0,
    marginTop: 60,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  footer: { marginTop: 20, marginBottom: 60 },
  loading: { height: 400 },
  empty: { paddingTop: 40 },
});
