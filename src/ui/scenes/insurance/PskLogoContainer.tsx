import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { styling } from '~/ui/components/layout/styling';
import pskPicture from '../../../../assets/pictures/insurance/psk-logo.png';

const HEIGHT = 22;

type Props = { accessibilityLabel: string; style?: StyleProp<ViewStyle> };

const PskLogo = ({ accessibilityLabel }: Pick<Props, 'accessibilityLabel'>) => (
  <Image
    source={pskPicture}
    resizeMode="contain"
    accessible={false}
    accessibilityLabel={accessibilityLabel}
    style={styles.logo}
  />
);

/** Whose policies these are. */
export const PskLogoContainer = ({ accessibilityLabel, style }: Props) => (
  <View style={[styles.row, style]}>
    <PskLogo accessibilityLabel={accessibilityLabel} />
  </View>
);

const styles = StyleSheet.create({
  row: { alignItems: 'flex-end', marginTop: 20, paddingHorizontal: styling.sceneMarginSmall },
  logo: { width: (HEIGHT * 73) / 13, height: HEIGHT },
});
