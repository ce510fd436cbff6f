import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { NAVIGATION_BAR_HEIGHT } from '~/ui/components/headers/navigationSizes';
import { useFocusAwareStatusBar } from '~/ui/components/scene/statusBar';
import { useDashboardTabBarProps } from '~/ui/components/tab-bar/tabBarMeasures';
import { CapsuleScrollContent } from '~/ui/components/tabs/CapsuleScrollContent';
import { TabScrollScreen } from '~/ui/components/tabs/TabScrollScreen';
import { useCapsuleScrollProps } from '~/ui/components/tabs/useCapsuleScrollProps';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import {
  INVESTMENT_SCROLL_TABS_HEIGHT,
  INVESTMENT_SCROLL_TABS_RADIUS,
  InvestmentScrollTabsContainer,
} from '~/ui/scenes/investment/shared/InvestmentScrollTabs';
import type { InvestmentAgreementPayload } from '~/ui/scenes/investment/shared/investmentPayloads';
import { InvestmentAgreementSecurities } from './InvestmentAgreementSecurities';
import { InvestmentAgreementTransactions } from './InvestmentAgreementTransactions';
import { useInvestmentAgreement } from './useInvestmentAgreement';

const InvestmentAgreementView = ({ route }: SceneProps<InvestmentAgreementPayload>) => {
  const { commonColors, mutedColors } = colorScheme;
  useFocusAwareStatusBar(commonColors.investment.fg.theme);
  const { investmentAgreement } = route.params.payload;
  const { labels } = useLabelProvider<'tabHoldings' | 'tabTransactions'>();
  const agreement = useInvestmentAgreement(investmentAgreement.id);
  const [tabProps, contentProps] = useCapsuleScrollProps();
  const { width } = useWindowDimensions();
  const { tabBarSafeHeight } = useDashboardTabBarProps();
  const barHeight = NAVIGATION_BAR_HEIGHT + useSafeAreaInsets().top;
  return (
    <View style={[styles.fill, { backgroundColor: mutedColors.mute1.bg.color }]}>
      <View
        style={[
          styles.band,
          { height: barHeight, backgroundColor: commonColors.investment.bg.variation2 },
        ]}
      />
      <View style={[styles.tabs, { top: barHeight }]}>
        <InvestmentScrollTabsContainer
          {...tabProps}
          tabs={[labels.tabHoldings, labels.tabTransactions]}
          width={width}
          justifyContent="center"
        />
      </View>
      <CapsuleScrollContent
        {...contentProps}
        width={width}
        style={{
          flex: 1,
          marginTop: barHeight + INVESTMENT_SCROLL_TABS_HEIGHT - INVESTMENT_SCROLL_TABS_RADIUS,
          marginBottom: tabBarSafeHeight,
        }}
      >
        <TabScrollScreen>
          <InvestmentAgreementSecurities
            investmentAgreement={investmentAgreement}
            investmentAgreementSecurities={agreement.investmentAgreementSecurities}
            error={agreement.securitiesError}
            isLoading={agreement.isLoadingInvestmentAgreementSecurities}
          />
        </TabScrollScreen>
        <TabScrollScreen>
          <InvestmentAgreementTransactions
            investmentAgreementTransactions={agreement.investmentAgreementTransactions}
            error={agreement.transactionsError}
            isLoading={agreement.isLoadingInvestmentAgreementTransactions}
          />
        </TabScrollScreen>
      </CapsuleScrollContent>
    </View>
  );
};

/** An agreement by which the bank invests for the customer. */
export const InvestmentAgreementScene = sceneConnect(InvestmentAgreementView, {
  sceneType: SceneType.INVESTMENT_AGREEMENT,
});

/** Over the lists, which come after it. */
const inHeader = { position: 'absolute', zIndex: 1, left: 0, right: 0 } as const;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  band: { ...inHeader, top: 0 },
  tabs: { ...inHeader, height: INVESTMENT_SCROLL_TABS_HEIGHT },
});
