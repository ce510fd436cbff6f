import { StyleSheet, View } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import { styling } from '~/ui/components/layout/styling';
import { TextBody } from '~/ui/components/text/TextBody';
import { TextBrand } from '~/ui/components/text/TextBrand';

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
