import { CameraView, useCameraPermissions } from 'expo-camera';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { choosePictureSize } from './choosePictureSize';
import { type CameraPreviewProps, CameraStatus } from './types';

export const CameraPreview = ({
  ref,
  pictureWidth,
  onStatusChange,
  style,
  children,
}: CameraPreviewProps) => {
  const camera = useRef<CameraView>(null);
  const [permission, requestPermission] = useCameraPermissions();
  const [isAsked, setIsAsked] = useState(false);
  const [pictureSize, setPictureSize] = useState<string>();
  // Android also calls a permission denied that was given for one time only: that is asked for again.
  const mayAsk = permission?.canAskAgain && !isAsked;
  const isUndecided = permission?.granted === false && mayAsk;
  const isRefused = permission?.granted === false && !mayAsk;
  const report = useEffectEvent((status: CameraStatus) => onStatusChange?.(status));

  useImperativeHandle(ref, () => ({
    async takePicture({ base64, isSilent = false } = {}) {
      if (!camera.current) {
        throw new Error('Expected the camera to be shown');
      }
      const picture = await camera.current.takePictureAsync({
        base64,
        quality: 0.8,
        shutterSound: !isSilent,
      });
      const { uri, width, height } = picture;
      return { uri, width, height, base64: picture.base64 };
    },
  }));

  const ask = useEffectEvent(async () => {
    await requestPermission().catch(() => undefined);
    setIsAsked(true);
  });

  useEffect(() => {
    if (isUndecided) {
      void ask();
    }
    if (isRefused) {
      report(CameraStatus.UNAVAILABLE);
    }
  }, [isUndecided, isRefused]);

  const prepare = async () => {
    const sizes = await camera.current?.getAvailablePictureSizesAsync().catch(() => []);
    setPictureSize(choosePictureSize(sizes ?? [], pictureWidth));
    report(CameraStatus.READY);
  };

  return (
    <View style={style}>
      {permission?.granted && (
        <CameraView
          ref={camera}
          facing="back"
          mute
          animateShutter={false}
          pictureSize={pictureSize}
          style={StyleSheet.absoluteFill}
          onCameraReady={prepare}
          onMountError={() => report(CameraStatus.UNAVAILABLE)}
        />
      )}
      {children}
    </View>
  );
};
