import { type ImageStyle, type StyleProp, View } from 'react-native';
import { useSelector } from 'react-redux';
import { BiometricAuthenticationSupport } from '~/api/auth/BiometricAuthenticationSupport';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { loginStateSelector } from '~/core/login/loginReducer';
import { Icon480 } from '~/ui/components/icons/Icon480';

type ImageProps = { accessibilityLabel: string; style?: StyleProp<ImageStyle> };

export const ImageFingerprint = ({ accessibilityLabel, style }: ImageProps) => (
  <View
    accessible
    accessibilityRole="image"
    accessibilityLabel={accessibilityLabel}
    testID="imageFingerprint"
  >
    <Icon480 name="fingerprint" size="large" style={style} />
  </View>
);

export const ImageFaceID = ({ accessibilityLabel, style }: ImageProps) => (
  <View
    accessible
    accessibilityRole="image"
    accessibilityLabel={accessibilityLabel}
    testID="imageFaceID"
  >
    <Icon480 name="faceId" size="large" style={style} />
  </View>
);

type LabelKey =
  'accessibilityLabelFaceIdImageAltText' | 'accessibilityLabelFingerPrintImageAltText';

/** What this device recognises its owner by. */
export const BiometricImage = () => {
  const support = useSelector(loginStateSelector.biometricAuthenticationSupport);
  const { labels } = useLabelProvider<LabelKey>();
  return support === BiometricAuthenticationSupport.FACE ? (
    <ImageFaceID accessibilityLabel={labels.accessibilityLabelFaceIdImageAltText} />
  ) : (
    <ImageFingerprint accessibilityLabel={labels.accessibilityLabelFingerPrintImageAltText} />
  );
};
