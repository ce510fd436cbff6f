import { StyleSheet } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { Button } from '~/ui/components/buttons/Button';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { HtmlText } from '~/ui/components/html/HtmlText';
import { FooterButtonContainer } from '~/ui/components/layout/FooterButtonContainer';
import { ScrollViewOverflow } from '~/ui/components/layout/ScrollViewOverflow';
import { LoadView } from '~/ui/components/loading/LoadView';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { type CountryNames, type DueDiligenceLabels, getBodyHtml } from './dueDiligenceText';
import { useOngoingDueDiligence } from './useOngoingDueDiligence';

const OngoingDueDiligence = () => {
  const { labels } = useLabelProvider<DueDiligenceLabels>();
  const { labels: countryLabels } = useLabelProvider<{ countries?: CountryNames }>(
    SceneType.FOREIGN_TRANSFER,
  );
  const { status, flow, isFetching, start, skip } = useOngoingDueDiligence(labels);

  return (
    <SceneBackground navHeaderTop headerBorder={false}>
      <LoadView loading={isFetching}>
        <ScrollViewOverflow
          style={styles.fill}
          scrollViewProps={{ contentContainerStyle: styles.content }}
        >
          <TextPlain
            text={flow?.headerTitle}
            fontSize={20}
            fontWeight="black"
            accessibilityRole="header"
            style={styles.title}
          />
          <HtmlText html={getBodyHtml(status, labels, countryLabels.countries)} />
        </ScrollViewOverflow>
        <FooterButtonContainer>
          <Button type="submit" title={labels.nextButtonLabel} onPress={start} />
          {status && status.remainingSkips > 0 && (
            <ButtonShy
              type="action"
              title={labels.skipButtonLabel}
              style={styles.skip}
              onPress={skip}
            />
          )}
        </FooterButtonContainer>
      </LoadView>
    </SceneBackground>
  );
};

/** The bank has to bring what it knows of the customer up to date. */
export const OngoingDueDiligenceScene = sceneConnect(OngoingDueDiligence, {
  sceneType: SceneType.ONGOING_DUE_DILIGENCE,
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingHorizontal: 30, paddingTop: 10, paddingBottom: 40 },
  title: { marginBottom: 22, textAlign: 'center' },
  skip: { marginTop: 12 },
});
