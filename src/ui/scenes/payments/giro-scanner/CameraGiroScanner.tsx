import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { CameraPreview } from '~/platform/camera/CameraPreview';
import { type CameraHandle, CameraStatus } from '~/platform/camera/types';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { extractGiroDetails } from './codeLine';
import type { GiroScanResult } from './GiroScannerRequest';
import { ScanWindowOverlay } from './ScanWindowOverlay';
import { getViewSize } from './scanWindow';
import { useCodeLineReading } from './useCodeLineReading';

const PICTURE_WIDTH = 1280;
/** So that the customer can take the slip away before it is read again. */
const PAUSE_AFTER_REFUSAL = 2000;
const CONFIRM = 'CONFIRM';

type Props = { onResult: (result: GiroScanResult) => void; onCameraUnavailable?: () => void };

/** Reads the code line of a Danish payment slip with the camera. */
export const CameraGiroScanner = ({ onResult, onCameraUnavailable }: Props) => {
  const { labels } = useLabelProvider<`scanResultDialog${'Title' | 'Cancel' | 'Confirm'}`>(
    SceneType.GIRO_SCANNER,
  );
  const camera = useRef<CameraHandle>(null);
  const viewSize = getViewSize(useSafeAreaFrame().width);
  const [isCameraOn, setIsCameraOn] = useState(true);
  const [isReady, setIsReady] = useState(false);
  const [isReading, setIsReading] = useState(true);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pause.current), []);

  const confirm = async (codeLine: string) => {
    setIsCameraOn(false);
    setIsReady(false);
    setIsReading(false);
    const { payload } = await Dialog.showModal({
      id: 'DIALOG_SCAN_RESULT_ID',
      title: labels.scanResultDialogTitle,
      message: codeLine,
      buttons: [
        { id: 'CANCEL', title: labels.scanResultDialogCancel },
        { id: CONFIRM, title: labels.scanResultDialogConfirm, type: 'action' },
      ],
    });
    if (payload?.buttonId === CONFIRM) {
      onResult(extractGiroDetails(codeLine));
    } else {
      setIsCameraOn(true);
      pause.current = setTimeout(() => setIsReading(true), PAUSE_AFTER_REFUSAL);
    }
  };
  useCodeLineReading(camera, viewSize, isReady && isReading, confirm);

  return (
    <View style={[styles.view, viewSize]}>
      {isCameraOn && (
        <CameraPreview
          ref={camera}
          pictureWidth={PICTURE_WIDTH}
          onStatusChange={(status) => {
            setIsReady(status === CameraStatus.READY);
            if (status === CameraStatus.UNAVAILABLE) {
              onCameraUnavailable?.();
            }
          }}
          style={StyleSheet.absoluteFill}
        />
      )}
      <ScanWindowOverlay viewSize={viewSize} />
    </View>
  );
};

const styles = StyleSheet.create({ view: { overflow: 'hidden' } });
