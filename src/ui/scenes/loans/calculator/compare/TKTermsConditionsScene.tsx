import { ScrollView, StyleSheet, View } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { TextBody } from '~/ui/components/text/TextBody';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextPlain } from '~/ui/components/text/TextPlain';
import type { TermsConditionsPayload } from '../calculatorPayloads';

const TKTermsConditions = ({ route }: SceneProps<TermsConditionsPayload>) => {
  const { sceneTitle, infoMessageSections = [] } = route.params.payload ?? {};
  const { labels } = useLabelProvider<'terms'>(SceneType.TK_LOAN_CALCULATION_RESULT);
  return (
    <HubSpokeContainer headerTitle={sceneTitle}>
      <ScrollView contentContainerStyle={styles.page}>
        <TextBrand text={labels.terms} fontSizeName="rabbit" />
        {infoMessageSections.map(({ subHeadline, infoMessages = [] }) => (
          <View key={subHeadline} style={styles.section}>
            <TextPlain
              text={subHeadline}
              fontSize={14}
              fontWeight="black"
              accessibilityRole="header"
            />
            {infoMessages.map((message) => (
              <TextBody key={message} text={message} fontSize={13} />
            ))}
          </View>
        ))}
      </ScrollView>
    </HubSpokeContainer>
  );
};

/** The terms of one proposed loan. */
export const TKTermsConditionsScene = sceneConnect(TKTermsConditions, {
  sceneType: SceneType.TK_TERMS_CONDITIONS,
});

const styles = StyleSheet.create({
  page: { gap: 24, paddingTop: 20, paddingHorizontal: 30, paddingBottom: 60 },
  section: { gap: 8 },
});
