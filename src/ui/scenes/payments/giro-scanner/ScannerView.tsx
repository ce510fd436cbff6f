import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { GiroScannerView, hasGiroScannerView } from '~/platform/giroScanner/GiroScannerView';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { CameraGiroScanner } from './CameraGiroScanner';
import type { GiroScannerRequest } from './GiroScannerRequest';

type Props = Omit<GiroScannerRequest, 'isGiroScannerSupported'> & {
  isSupported: boolean;
  onCameraUnavailable?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Looks for a number with the camera. */
export const ScannerView = ({
  isSupported,
  onResult,
  onCameraUnavailable,
  style,
  ...search
}: Props) => {
  const { labels } = useLabelProvider<'notSupportedText'>(SceneType.GIRO_SCANNER);
  if (!isSupported) {
    return (
      <View style={[styles.message, style]}>
        <TextPlain
          text={labels.notSupportedText}
          color={colorScheme.foregroundColors.light.color}
        />
      </View>
    );
  }
  return hasGiroScannerView() ? (
    <GiroScannerView {...search} onResult={onResult} style={style} />
  ) : (
    <View style={style}>
      <CameraGiroScanner onResult={onResult} onCameraUnavailable={onCameraUnavailable} />
    </View>
  );
};

const styles = StyleSheet.create({
  message: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 25 },
});
