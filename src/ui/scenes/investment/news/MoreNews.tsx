import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { investmentNewsQueryCategory } from '~/api/queries/investment/useInvestmentNews';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NAVIGATE_TO_POST_COMPANY_SELECTOR } from '~/core/errors/errorConfigs';
import { useRefreshQueries } from '~/core/errors/useRefreshQueries';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useScrollEvent } from '~/ui/components/animation/useScrollEvent';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { LoaderSpinner } from '~/ui/components/loading/LoaderSpinner';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedListPlaceholder } from '~/ui/components/placeholders/FailedListPlaceholder';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { List } from '~/ui/components/scroll/List';
import { PullRefreshContainer } from '~/ui/components/scroll/PullRefreshContainer';
import { usePullToRefreshProps } from '~/ui/components/scroll/usePullToRefreshProps';
import { useLastAnswer } from '~/ui/scenes/investment/internal/useLastAnswer';
import type { MoreNewsPayload } from '~/ui/scenes/investment/shared/investmentPayloads';
import { NewsListItem } from './NewsListItem';
import { useGetInvestmentNews } from './useGetInvestmentNews';

const WEEK = 7;
const YEAR = 365;

const MoreNewsContent = ({ route }: SceneProps<MoreNewsPayload>) => {
  const { labels } = useLabelProvider<'getAllNewsButtonLabel'>();
  const [numberOfDaysBackInTime, setNumberOfDaysBackInTime] = useState(WEEK);
  const query = useGetInvestmentNews({
    numberOfDaysBackInTime,
    securityCombinedKey: route.params.payload?.securityCombinedKey,
  });
  const { error, isLoading, isFetching } = query;
  const news = useLastAnswer(query);
  const { scrollValue, onScrollAnimated } = useScrollEvent();
  const refresh = useRefreshQueries(investmentNewsQueryCategory);
  const refreshProps = usePullToRefreshProps(refresh, false);
  return (
    <SceneBackground navHeaderTop navTabBottom>
      <PullRefreshContainer
        refreshing={false}
        scrollValue={scrollValue}
        spinnerThemeType="dark"
        style={styles.fill}
      >
        <LoadView loading={isLoading}>
          <List
            {...refreshProps}
            data={news ?? []}
            keyExtractor={({ newsCombinedKey }) => newsCombinedKey}
            onScroll={onScrollAnimated}
            renderItem={({ item }) => (
              <NewsListItem news={item} paddingLeft={20} paddingRight={20} />
            )}
            ListEmptyComponent={
              error && !isFetching ? (
                <FailedListPlaceholder
                  error={error}
                  errorConfig={NAVIGATE_TO_POST_COMPANY_SELECTOR}
                />
              ) : undefined
            }
            ListFooterComponent={
              <View style={styles.footer}>
                {numberOfDaysBackInTime === WEEK ? (
                  <ButtonShy
                    type="action"
                    title={labels.getAllNewsButtonLabel}
                    onPress={() => setNumberOfDaysBackInTime(YEAR)}
                  />
                ) : (
                  <LoaderSpinner loading={isFetching} />
                )}
              </View>
            }
          />
        </LoadView>
      </PullRefreshContainer>
    </SceneBackground>
  );
};

/** The news of a week, and of a year for those who ask. */
export const MoreNews = sceneConnect(MoreNewsContent, {
  sceneType: SceneType.INVESTMENT_MORE_NEWS,
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  footer: { minHeight: 100, paddingVertical: 20, alignItems: 'center' },
});
