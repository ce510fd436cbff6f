import { StyleSheet, View } from 'react-native';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import { styling } from '~/ui/components/layout/styling';
import { TextBody } from '~/ui/components/text/TextBody';
import { TextBrand } from '~/ui/components/text/TextBrand';

type Props = {
  mortgageLoansListHeaderLabel: string;
  mortgageLoansListNoLoansMessage: string;
  contactAdvisorButtonLabel: string;
  onPressHandler: () => void;
};

/** Where to ask about mortgage loans. */
export const MortgageLoansListEmpty = ({
  mortgageLoansListHeaderLabel,
  mortgageLoansListNoLoansMessage,
  contactAdvisorButtonLabel,
  onPressHandler,
}: Props) => {
  const hasCommunication = useSitecoreFeatureFlag(SitecoreFeatureFlagName.COMMUNICATION);
  return (
    <View style={styles.page}>
      <TextBrand text={mortgageLoansListHeaderLabel} fontSizeName="rabbit" />
      <TextBody text={mortgageLoansListNoLoansMessage} fontSize={13} defaultTextAlign="center" />
      {hasCommunication && (
        <ButtonPlain
          title={contactAdvisorButtonLabel}
          type="action"
          elevated
          onPress={onPressHandler}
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
