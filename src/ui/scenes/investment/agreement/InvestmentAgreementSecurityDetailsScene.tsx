import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type {
  InvestmentAgreementReturnOverYear,
  InvestmentAgreementSecurity,
} from '~/api/types/investmentAgreements';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NAVIGATE_TO_POST_COMPANY_SELECTOR } from '~/core/errors/errorConfigs';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useScrollEvent } from '~/ui/components/animation/useScrollEvent';
import { BadgeIcon } from '~/ui/components/badges/BadgeIcon';
import { AreaChartDetailedHeader } from '~/ui/components/charts/AreaChartDetailedHeader';
import { TimeSpan } from '~/ui/components/charts/TimeSpan';
import { NAVIGATION_HEIGHT } from '~/ui/components/headers/navigationSizes';
import { LoadViewSlide } from '~/ui/components/loading/LoadViewSlide';
import { FailedListPlaceholder } from '~/ui/components/placeholders/FailedListPlaceholder';
import { Ruler } from '~/ui/components/scene/Ruler';
import { useFocusAwareStatusBar } from '~/ui/components/scene/statusBar';
import {
  QUICK_ACCESS_SPACE,
  useDashboardTabBarProps,
} from '~/ui/components/tab-bar/tabBarMeasures';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { Txt } from '~/ui/components/text/Txt';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { InvestmentAreaChartDetailed } from '~/ui/scenes/investment/internal/charts/InvestmentAreaChartDetailed';
import { useInvestmentAreaChart } from '~/ui/scenes/investment/internal/charts/useInvestmentAreaChart';
import { useLandscapeChartHeader } from '~/ui/scenes/investment/internal/charts/useLandscapeChartHeader';
import { InvestmentDetailsSectionTop } from '~/ui/scenes/investment/internal/InvestmentDetailsSectionTop';
import { useTimeStampListInvestmentAgreements } from '~/ui/scenes/investment/shared/charts/timeStampLists';
import type { InvestmentAgreementSecurityDetailsPayload } from '~/ui/scenes/investment/shared/investmentPayloads';
import { LabelValueUnitRow } from '~/ui/scenes/investment/shared/LabelValueUnitRow';
import { InvestmentDetailsSectionGraph } from './InvestmentDetailsSectionGraph';
import { LabelCurrencyUnitRow } from './LabelCurrencyUnitRow';
import { useHoldingData } from './useHoldingData';

const SecurityDetailsSectionHeader = ({ name, price }: InvestmentAgreementSecurity) => {
  const { labels } = useLabelProvider<'price'>();
  const { height } = useWindowDimensions();
  return (
    <View style={styles.header}>
      {/* Pulled down, the content goes on in white. */}
      <View
        style={[
          styles.backdrop,
          { top: -height, backgroundColor: colorScheme.staticColors.white.color },
        ]}
      />
      <TextBrand text={name} fontSizeName="cat" style={styles.name} />
      <LabelCurrencyUnitRow label={labels.price} amountWithCurrency={price} />
      <Ruler style={styles.headerEnd} />
    </View>
  );
};

type Label =
  | 'headerReturns'
  | 'dividends'
  | 'unrealizedProfitLoss'
  | 'realizedProfitLoss'
  | 'profitPercentage'
  | 'profitCurrency';

type ReturnsProps = { returnOverYear?: InvestmentAgreementReturnOverYear; error: unknown };

const Returns = ({ returnOverYear, error }: ReturnsProps) => {
  const { labels } = useLabelProvider<Label>();
  const { formatNumber } = useIntl();
  const { dividend, profit, percentage, amount } = returnOverYear ?? {};
  const percent = percentage?.decimalValue;
  return (
    <View style={styles.returns}>
      <Txt.H3 text={labels.headerReturns} style={styles.heading} />
      {error ? <FailedListPlaceholder error={error} /> : null}
      <LabelCurrencyUnitRow label={labels.dividends} amountWithCurrency={dividend} />
      <LabelCurrencyUnitRow
        label={labels.unrealizedProfitLoss}
        amountWithCurrency={profit?.unrealized}
      />
      <LabelCurrencyUnitRow
        label={labels.realizedProfitLoss}
        amountWithCurrency={profit?.realized}
      />
      {percent ? (
        <LabelValueUnitRow
          label={labels.profitPercentage}
          value={formatNumber({ value: percent })}
          unit="%"
          color={colorScheme.mutedColors.mute1.fg.color}
        />
      ) : null}
      <LabelCurrencyUnitRow label={labels.profitCurrency} amountWithCurrency={amount} />
    </View>
  );
};

const InvestmentAgreementSecurityDetailsView = ({
  route,
  navigation,
}: SceneProps<InvestmentAgreementSecurityDetailsPayload>) => {
  useFocusAwareStatusBar('dark');
  const { payload } = route.params;
  const { investmentAgreementSecurity } = payload;
  const { labels } = useLabelProvider<'headerDevelopment' | 'noHistoryData'>();
  const [timeSpan, setTimeSpan] = useState<TimeSpan>(TimeSpan.YEAR_TO_DATE);
  const {
    securityHistory,
    historyError,
    isFetchingSecurityHistory,
    returnsError,
    returnOverYear,
    isLoading,
  } = useHoldingData(payload, timeSpan);
  const chart = useInvestmentAreaChart();
  useLandscapeChartHeader(navigation, chart.showDetailedView);
  const { scrollValue, onScrollAnimated } = useScrollEvent();
  const { top } = useSafeAreaInsets();
  const { tabBarSafeHeight } = useDashboardTabBarProps();
  const timeSpanList = useTimeStampListInvestmentAgreements();
  const timeSpanProps = {
    timeSpanList,
    timeSpanSelected: timeSpan,
    onTimeSpanChange: setTimeSpan,
  };
  return (
    <View style={[styles.fill, { backgroundColor: colorScheme.mutedColors.mute1.bg.color }]}>
      <Animated.ScrollView
        onScroll={onScrollAnimated}
        scrollEventThrottle={16}
        contentContainerStyle={{
          paddingTop: top + NAVIGATION_HEIGHT,
          paddingBottom: tabBarSafeHeight + QUICK_ACCESS_SPACE,
        }}
      >
        <SecurityDetailsSectionHeader {...investmentAgreementSecurity} />
        <LoadViewSlide loading={isLoading} offsetSpinnerTop={40}>
          <InvestmentDetailsSectionGraph
            {...timeSpanProps}
            data={securityHistory ?? undefined}
            error={historyError}
            errorConfig={NAVIGATE_TO_POST_COMPANY_SELECTOR}
            isFetching={isFetchingSecurityHistory}
            openDetailedAreaChart={chart.onOpenDetailedAreaChartHandler}
            labelChartHeader={labels.headerDevelopment}
            labelNoHistoryData={labels.noHistoryData}
          />
          <Returns returnOverYear={returnOverYear} error={returnsError} />
        </LoadViewSlide>
      </Animated.ScrollView>
      <InvestmentDetailsSectionTop top={top} scrollValue={scrollValue}>
        <BadgeIcon icon80Name="investment" />
      </InvestmentDetailsSectionTop>
      <InvestmentAreaChartDetailed
        {...timeSpanProps}
        data={securityHistory?.map(({ timeStamp, marketValue }) => ({
          timeStamp,
          closePrice: marketValue,
        }))}
        marketHistoryFetching={isFetchingSecurityHistory}
        orientation={chart.orientation}
        onClose={chart.onCloseDetailedGraphHandler}
        renderTitle={() => (
          <View style={styles.landscapeTitle}>
            <BadgeIcon icon80Name="investment" size="small" />
            <AreaChartDetailedHeader title={investmentAgreementSecurity.name} />
          </View>
        )}
      />
    </View>
  );
};

/** One security that the bank holds for the customer: its value over time, and this year's return. */
export const InvestmentAgreementSecurityDetailsScene = sceneConnect(
  InvestmentAgreementSecurityDetailsView,
  { sceneType: SceneType.INVESTMENT_AGREEMENT_SECURITY_DETAILS },
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  header: { paddingTop: 50, paddingHorizontal: 20, marginBottom: 20 },
  backdrop: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  name: { textAlign: 'center', marginBottom: 20 },
  headerEnd: { marginTop: 15, marginHorizontal: -20 },
  returns: { paddingHorizontal: 20, paddingTop: 20 },
  heading: { marginBottom: 10 },
  landscapeTitle: { flexDirection: 'row', alignItems: 'center' },
});
