import { StyleSheet, View } from 'react-native';
import { SitecoreFeatureFlagName } from '~/app/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/app/featureFlags/useSitecoreFeatureFlag';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import { styling } from '~/ui/components/layout/styling';
import { TextBody } from '~/ui/components/text/TextBody';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { SceneType } from '~/ui/navigation5/SceneType';
import { SceneProcedures } from '~/ui/navigation5/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/ui/navigation5/useAppNavigation';

type LabelKey =
  'mortgageLoansListHeaderLabel' | 'mortgageLoansListNoLoansMessage' | 'contactAdvisorButtonLabel';

/** The mortgage page of the financial overview: where to ask about mortgage loans. */
export const MortgageLoansList = () => {
  const { labels } = useLabelProvider<LabelKey>(SceneType.FINANCIAL_OVERVIEW);
  const hasCommunication = useSitecoreFeatureFlag(SitecoreFeatureFlagName.COMMUNICATION);
  const { navigateOverlayRequest } = useAppNavigation();
  return (
    <View style={styles.page}>
      <TextBrand text={labels.mortgageLoansListHeaderLabel} fontSizeName="rabbit" />
      <TextBody
        text={labels.mortgageLoansListNoLoansMessage}
        fontSize={13}
        defaultTextAlign="center"
      />
      {hasCommunication && (
        <ButtonPlain
          title={labels.contactAdvisorButtonLabel}
          type="action"
          elevated
          onPress={() =>
            navigateOverlayRequest(SceneProcedures.communicationCreateThreadFormScene({}))
          }
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  page: {
    height: 300,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 20,
    paddingHorizontal: styling.sceneMarginLarge,
  },
});
