import { ScrollView, StyleSheet, View } from 'react-native';
import { useInvestmentNewsDetails } from '~/api/queries/investment/useInvestmentNewsDetails';
import { toLocalDay } from '~/base/helpers/dates';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { NAVIGATE_TO_POST_COMPANY_SELECTOR } from '~/core/errors/errorConfigs';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedSceneView } from '~/ui/components/placeholders/FailedSceneView';
import { TextPlain } from '~/ui/components/text/TextPlain';
import type { NewsDetailsPayload } from '~/ui/scenes/investment/shared/investmentPayloads';
import { Label } from '~/ui/scenes/investment/shared/Label';

const NewsDetails = ({ route }: SceneProps<NewsDetailsPayload>) => {
  const { newsCombinedKey } = route.params.payload;
  const { formatTime, formatShortDate } = useIntl();
  const { data, error, isLoading } = useInvestmentNewsDetails({ newsCombinedKey });
  return (
    <HubSpokeContainer>
      <LoadView loading={isLoading}>
        {!data && error && (
          <FailedSceneView error={error} errorConfig={NAVIGATE_TO_POST_COMPANY_SELECTOR} />
        )}
        {data && (
          <ScrollView contentContainerStyle={styles.content}>
            <TextPlain text={data.header} fontSize={18} fontWeight="black" numberOfLines={2} />
            <View style={styles.origin}>
              <Label text={formatTime(data.createdDate)} />
              <Label text={formatShortDate(toLocalDay(data.createdDate))} />
              <Label text={data.source} />
            </View>
            <TextPlain text={data.text} fontSize={14} />
          </ScrollView>
        )}
      </LoadView>
    </HubSpokeContainer>
  );
};

export const NewsDetailsScene = sceneConnect(NewsDetails, {
  sceneType: SceneType.INVESTMENT_NEWS_DETAILS,
});

const styles = StyleSheet.create({
  content: { padding: 20 },
  origin: { flexDirection: 'row', columnGap: 12, marginVertical: 12 },
});
