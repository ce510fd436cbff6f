import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useSceneAnswer } from '~/core/navigation/useSceneAnswer';
import { giroScannerModule } from '~/platform/giroScanner/giroScannerModule';
import { AVAuthorizationStatus } from '~/platform/giroScanner/types';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { useGuideToCameraSettings } from '~/ui/scenes/payments/internal/useGuideToCameraSettings';
import { type GiroScannerRequest, ScannerType } from './GiroScannerRequest';
import { ScannerView } from './ScannerView';
import { getViewSize } from './scanWindow';

const refusals: readonly number[] = [
  AVAuthorizationStatus.DENIED,
  AVAuthorizationStatus.RESTRICTED,
];

/** Whether there may be a camera; a customer who has refused it is shown where to change that. */
const useCameraPermission = () => {
  const [isCameraAllowed, setIsCameraAllowed] = useState<boolean>();
  const guideToCameraSettings = useGuideToCameraSettings();

  const refuseCamera = () => {
    setIsCameraAllowed(false);
    guideToCameraSettings();
  };
  const readStatus = useEffectEvent(async () => {
    const status = await giroScannerModule.getAuthorizationStatus();
    if (refusals.includes(status)) {
      refuseCamera();
    } else {
      setIsCameraAllowed(true);
    }
  });
  useEffect(() => {
    void readStatus();
  }, []);
  return { isCameraAllowed, refuseCamera };
};

const GiroScanner = ({ route }: SceneProps<GiroScannerRequest>) => {
  const {
    isGiroScannerSupported = false,
    onResult,
    scannerType = ScannerType.GIRO_DK,
    regExPattern,
  } = route.params.payload ?? {};
  const { labels } = useLabelProvider<'helpText'>();
  const { isCameraAllowed, refuseCamera } = useCameraPermission();
  const viewSize = getViewSize(useSafeAreaFrame().width);
  const answer = useSceneAnswer();
  const { light, dark } = colorScheme.foregroundColors;
  return (
    <SceneBackground
      color={colorScheme.staticColors.black.color}
      sceneTheme="light"
      navHeaderTop
      headerBorder={false}
    >
      {isCameraAllowed && (
        <>
          <ScannerView
            isSupported={isGiroScannerSupported}
            scannerType={scannerType}
            regExPattern={regExPattern}
            onResult={(result) => answer(() => onResult?.(result))}
            onCameraUnavailable={refuseCamera}
            style={[styles.scanner, { maxHeight: viewSize.height }]}
          />
          {isGiroScannerSupported && (
            <View style={[styles.help, { backgroundColor: dark.shade5 }]}>
              <TextPlain
                text={labels.helpText}
                fontSize={13}
                color={light.color}
                style={styles.helpText}
              />
            </View>
          )}
        </>
      )}
    </SceneBackground>
  );
};

/** Reads a number from a payment slip. */
export const GiroScannerScene = sceneConnect(GiroScanner, { sceneType: SceneType.GIRO_SCANNER });

const styles = StyleSheet.create({
  scanner: { flex: 1, borderRadius: 12, overflow: 'hidden' },
  help: { position: 'absolute', top: 25, left: 25, right: 25, padding: 10, borderRadius: 10 },
  helpText: { textAlign: 'center' },
});
