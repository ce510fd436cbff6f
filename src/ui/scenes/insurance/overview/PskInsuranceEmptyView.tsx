import { ScrollView, StyleSheet, View } from 'react-native';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { styling } from '~/ui/components/layout/styling';
import { TextBody } from '~/ui/components/text/TextBody';
import { CTACard } from '../CTACard';
import { PskLogoContainer } from '../PskLogoContainer';

type LabelKey =
  | 'accessibilityLabelPSKLogo'
  | 'informationTextNoInsurances'
  | 'infoButtonLink'
  | 'noInsurancesCardTitle'
  | 'noInsurancesCardBody'
  | 'noInsurancesCardButtonTitle';

/** For customers without policies. */
export const PskInsuranceEmptyView = ({
  onReadMorePressHandler,
}: {
  onReadMorePressHandler: () => void;
}) => {
  const { labels } = useLabelProvider<LabelKey>();
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <PskLogoContainer accessibilityLabel={labels.accessibilityLabelPSKLogo} style={styles.logo} />
      <View style={styles.text}>
        <TextBody text={labels.informationTextNoInsurances} fontSize={13} />
      </View>
      {labels.infoButtonLink ? (
        <CTACard
          title={labels.noInsurancesCardTitle}
          body={labels.noInsurancesCardBody}
          buttonTitle={labels.noInsurancesCardButtonTitle}
          onPress={onReadMorePressHandler}
        />
      ) : null}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: { paddingBottom: 40 },
  logo: { marginBottom: 20 },
  text: { paddingHorizontal: styling.sceneMarginSmall, paddingBottom: 20 },
});
