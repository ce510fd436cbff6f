import { StyleSheet, View } from 'react-native';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SceneFooterButton } from '~/ui/components/buttons/SceneFooterButton';
import { NAVIGATION_BAR_HEIGHT } from '~/ui/components/headers/navigationSizes';
import { ImageAccessible } from '~/ui/components/icons/ImageAccessible';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextPlain } from '~/ui/components/text/TextPlain';
import tapAndPay from '../../../../assets/pictures/wallet/tap-and-pay.png';
import applePayLogo from '../../../../assets/pictures/wallet-icon/payment-logo-applepay.png';
import type { ApplePayLabel } from './applePayLabels';

export const SuccessView = ({ onClose }: { onClose: () => void }) => {
  const { labels } = useLabelProvider<ApplePayLabel>();
  return (
    <>
      <View style={styles.header}>
        <TextBrand
          fontSizeName="rabbit"
          text={labels.successViewHeaderTitle}
          numberOfLines={1}
          adjustsFontSizeToFit
        />
      </View>
      <View style={styles.content}>
        <TextPlain
          text={labels.successViewTitle}
          fontSize={20}
          fontWeight="black"
          style={styles.text}
        />
        <TextPlain text={labels.successViewBody1} style={styles.text} />
        <TextPlain text={labels.successViewBody2} style={styles.text} />
        <View style={styles.pictures}>
          <ImageAccessible
            source={tapAndPay}
            accessibilityLabel="Tap and pay Logo"
            resizeMode="contain"
            style={styles.picture}
          />
          <ImageAccessible
            source={applePayLogo}
            accessibilityLabel="Apple Pay Logo"
            resizeMode="contain"
            style={styles.picture}
          />
        </View>
      </View>
      <SceneFooterButton title={labels.closeButtonLabel} onPress={onClose} />
    </>
  );
};

const styles = StyleSheet.create({
  header: { height: NAVIGATION_BAR_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 30 },
  text: { marginBottom: 16, textAlign: 'center' },
  pictures: { flexDirection: 'row', gap: 20, marginTop: 10 },
  picture: { width: 70, height: 70 },
});
