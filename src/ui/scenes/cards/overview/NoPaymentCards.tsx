import { StyleSheet, View } from 'react-native';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextPlain } from '~/ui/components/text/TextPlain';

/** Tells a customer without cards whom to ask. */
export const NoPaymentCards = () => {
  const { labels } = useLabelProvider<
    'noCardsLabel' | 'noCardsExplainerLabel' | 'noCardsCtaButtonLabel'
  >();
  const canWrite = useSitecoreFeatureFlag(SitecoreFeatureFlagName.COMMUNICATION);
  const { navigateOverlayRequest } = useAppNavigation();
  return (
    <View style={styles.block}>
      <TextBrand text={labels.noCardsLabel} fontSizeName="cat" style={styles.title} />
      <TextPlain text={labels.noCardsExplainerLabel} style={styles.explanation} />
      {canWrite && (
        <ButtonPlain
          type="action"
          elevated
          title={labels.noCardsCtaButtonLabel}
          onPress={() =>
            navigateOverlayRequest(SceneProcedures.communicationCreateThreadFormScene({}))
          }
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  block: { height: 200, paddingTop: '10%', paddingHorizontal: '20%', alignItems: 'center' },
  title: { marginBottom: '5%' },
  explanation: { marginBottom: 50, textAlign: 'center' },
});
