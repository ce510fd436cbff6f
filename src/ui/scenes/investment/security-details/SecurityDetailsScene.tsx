import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Country } from '~/api/types/Country';
import { SecurityType } from '~/api/types/securities';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useScrollEvent } from '~/ui/components/animation/useScrollEvent';
import { AreaChartDetailedHeader } from '~/ui/components/charts/AreaChartDetailedHeader';
import { TimeSpan } from '~/ui/components/charts/TimeSpan';
import { NAVIGATION_HEIGHT } from '~/ui/components/headers/navigationSizes';
import { LoadViewSlide } from '~/ui/components/loading/LoadViewSlide';
import { useFocusAwareStatusBar } from '~/ui/components/scene/statusBar';
import { useDashboardTabBarProps } from '~/ui/components/tab-bar/tabBarMeasures';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';
import { InvestmentAreaChartDetailed } from '~/ui/scenes/investment/internal/charts/InvestmentAreaChartDetailed';
import { PriceChart } from '~/ui/scenes/investment/internal/charts/PriceChart';
import { useInvestmentAreaChart } from '~/ui/scenes/investment/internal/charts/useInvestmentAreaChart';
import { useLandscapeChartHeader } from '~/ui/scenes/investment/internal/charts/useLandscapeChartHeader';
import { InvestmentDetailsSectionTop } from '~/ui/scenes/investment/internal/InvestmentDetailsSectionTop';
import { useTimeStampList } from '~/ui/scenes/investment/shared/charts/timeStampLists';
import type { SecurityDetailsPayload } from '~/ui/scenes/investment/shared/investmentPayloads';
import { SitecoreSecurityLogo } from '~/ui/views/logos/SitecoreSecurityLogo';
import { SecurityDetailsSectionDividends } from './SecurityDetailsSectionDividends';
import { SecurityDetailsSectionInformation } from './SecurityDetailsSectionInformation';
import { SecurityDetailsSectionPrices } from './SecurityDetailsSectionPrices';
import { SecurityTradeButtons } from './SecurityTradeButtons';
import { useSecurityData } from './useSecurityData';

/** Of the trade buttons over the end of the content. */
const BUTTON_SPACE = 80;

const Heading = ({ securityName, isin }: SecurityDetailsPayload) => {
  const { labels } = useLabelProvider<'isin'>();
  return (
    <View style={styles.heading}>
      <TextBrand text={securityName} fontSizeName="cat" />
      {isin && <TextPlain text={`${labels.isin}: ${isin}`} fontSize={13} style={styles.isin} />}
    </View>
  );
};

const SecurityDetailsContent = ({ route, navigation }: SceneProps<SecurityDetailsPayload>) => {
  useFocusAwareStatusBar('dark');
  const { payload } = route.params;
  const { securityCombinedKey, isin, latestPrice, deltaPercentage } = payload;
  const { labels } = useLabelProvider<'price' | 'delta' | 'noHistoryData'>();
  const { country } = useIntl();
  const [timeSpan, setTimeSpan] = useState<TimeSpan>(TimeSpan.DAY);
  const { securityDetails, history, historyError, isHistoryFetching, isLoading, ...permissions } =
    useSecurityData(securityCombinedKey, timeSpan);
  const timeSpanList = useTimeStampList();
  const chart = useInvestmentAreaChart();
  useLandscapeChartHeader(navigation, chart.showDetailedView);
  const { scrollValue, onScrollAnimated } = useScrollEvent();
  const { top } = useSafeAreaInsets();
  const { tabBarSafeHeight } = useDashboardTabBarProps();
  const isSEFund = securityDetails?.securityType === SecurityType.FUND && country === Country.SE;
  const series = {
    data: history?.data ?? undefined,
    unit: history?.unit,
    timeSpanSelected: timeSpan,
  };
  const background = colorScheme.staticColors.white.color;
  return (
    <TransitionFade show softMount style={[styles.fill, { backgroundColor: background }]}>
      <Animated.ScrollView
        onScroll={onScrollAnimated}
        scrollEventThrottle={16}
        contentContainerStyle={{
          paddingTop: top + NAVIGATION_HEIGHT,
          paddingBottom: tabBarSafeHeight + BUTTON_SPACE,
        }}
      >
        <Heading {...payload} />
        <PriceChart
          {...series}
          priceLabel={labels.price}
          price={securityDetails?.price ?? latestPrice}
          deltaLabel={labels.delta}
          deltaPercentage={
            // What it was opened with can be of another day, such as that of an earlier search.
            deltaPercentage &&
            (securityDetails?.price ? securityDetails.changeToday?.percentage : deltaPercentage)
          }
          withoutChart={isSEFund}
          height={140}
          ticks={3}
          background={background}
          onTimeSpanChange={setTimeSpan}
          isFetching={isHistoryFetching}
          error={historyError}
          openDetailedAreaChart={chart.onOpenDetailedAreaChartHandler}
          labelNoHistoryData={labels.noHistoryData}
        />
        <LoadViewSlide loading={isLoading} offsetSpinnerTop={40}>
          {securityDetails && (
            <>
              {!isSEFund && (
                <>
                  <SecurityDetailsSectionPrices securityDetails={securityDetails} />
                  <SecurityDetailsSectionDividends securityDetails={securityDetails} />
                </>
              )}
              <SecurityDetailsSectionInformation securityDetails={securityDetails} />
            </>
          )}
        </LoadViewSlide>
      </Animated.ScrollView>
      <InvestmentDetailsSectionTop top={top} scrollValue={scrollValue}>
        {securityDetails && (
          <SitecoreSecurityLogo
            isin={securityDetails.isin}
            securityType={securityDetails.securityType}
            size="large"
          />
        )}
      </InvestmentDetailsSectionTop>
      <SecurityTradeButtons
        {...{ securityDetails, securityCombinedKey, isin, isSEFund, isLoading, ...permissions }}
        bottom={tabBarSafeHeight}
      />
      <InvestmentAreaChartDetailed
        timeSpanList={timeSpanList}
        {...series}
        onTimeSpanChange={setTimeSpan}
        marketHistoryFetching={isHistoryFetching}
        orientation={chart.orientation}
        onClose={chart.onCloseDetailedGraphHandler}
        renderTitle={() => <AreaChartDetailedHeader title={securityDetails?.securityName} />}
      />
    </TransitionFade>
  );
};

/** One security: its price, its history, who offers it, and how to buy or sell it. */
export const SecurityDetailsScene = sceneConnect(SecurityDetailsContent, {
  sceneType: SceneType.SECURITY_DETAILS,
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  heading: { paddingTop: 50, paddingHorizontal: 20, marginBottom: 20, alignItems: 'center' },
  isin: { marginTop: 5 },
});
