import { ScrollView, StyleSheet, View } from 'react-native';
import { compileWithBankName } from '~/content/labels/labelTemplates';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { styling } from '~/ui/components/layout/styling';
import { TextBody } from '~/ui/components/text/TextBody';
import { CTACard } from '../CTACard';
import { PskLogoContainer } from '../PskLogoContainer';

type LabelKey =
  | 'accessibilityLabelPSKLogo'
  | 'informationText'
  | 'infoButtonTitle'
  | 'infoButtonLink'
  | 'consentCardTitle'
  | 'consentCardBody'
  | 'consentCardButtonTitle';

type Props = {
  onConsentButtonPress: () => void;
  onReadMorePressHandler: () => void;
  disabled: boolean;
};

/** The insurer may tell nothing before the customer has agreed to it. */
export const PskInsuranceConsentView = ({
  onConsentButtonPress,
  onReadMorePressHandler,
  disabled,
}: Props) => {
  const { labels, generalLabels } = useLabelProvider<LabelKey>();
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <PskLogoContainer accessibilityLabel={labels.accessibilityLabelPSKLogo} style={styles.logo} />
      <View style={styles.text}>
        <TextBody
          text={compileWithBankName(labels.informationText, { bankName: generalLabels.bankName })}
          fontSize={13}
        />
        {labels.infoButtonLink ? (
          <ButtonShy
            type="action"
            title={labels.infoButtonTitle}
            paddingHorizontal={0}
            onPress={onReadMorePressHandler}
            wrapperStyle={styles.readMore}
          />
        ) : null}
      </View>
      <CTACard
        title={labels.consentCardTitle}
        body={labels.consentCardBody}
        buttonTitle={labels.consentCardButtonTitle}
        onPress={onConsentButtonPress}
        disabled={disabled}
      />
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: { paddingBottom: 40 },
  logo: { marginBottom: 20 },
  text: { paddingHorizontal: styling.sceneMarginSmall, paddingBottom: 20 },
  readMore: { alignSelf: 'flex-start' },
});
