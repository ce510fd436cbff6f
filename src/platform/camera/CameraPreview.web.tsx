import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { type CameraPreviewProps, CameraStatus } from './types';

const videoStyle = {
  position: 'absolute',
  width: '100%',
  height: '100%',
  objectFit: 'cover',
} as const;

const drawPicture = (video: HTMLVideoElement, width: number) => {
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = Math.round((width * video.videoHeight) / video.videoWidth);
  canvas.getContext('2d')?.drawImage(video, 0, 0, canvas.width, canvas.height);
  const uri = canvas.toDataURL('image/jpeg', 0.85);
  return { uri, width: canvas.width, height: canvas.height };
};

export const CameraPreview = ({
  ref,
  pictureWidth,
  onStatusChange,
  style,
  children,
}: CameraPreviewProps) => {
  const video = useRef<HTMLVideoElement>(null);
  const report = useEffectEvent((status: CameraStatus) => onStatusChange?.(status));

  useImperativeHandle(ref, () => ({
    async takePicture({ base64 } = {}) {
      if (!video.current?.videoWidth) {
        throw new Error('Expected the camera to be ready');
      }
      const picture = drawPicture(video.current, pictureWidth);
      const { uri } = picture;
      return { ...picture, base64: base64 ? uri.slice(uri.indexOf(',') + 1) : undefined };
    },
  }));

  useEffect(() => {
    let stream: MediaStream | undefined;
    let isShown = true;
    const stop = () => {
      for (const track of stream?.getTracks() ?? []) {
        track.stop();
      }
    };
    const start = async () => {
      stream = await navigator.mediaDevices.getUserMedia({
        video: { facingMode: 'environment', width: { ideal: pictureWidth } },
      });
      if (isShown && video.current) {
        video.current.srcObject = stream;
      } else {
        stop();
      }
    };
    start().catch(() => report(CameraStatus.UNAVAILABLE));
    return () => {
      isShown = false;
      stop();
    };
  }, [pictureWidth]);

  return (
    <View style={style}>
      <video
        ref={video}
        autoPlay
        muted
        playsInline
        style={videoStyle}
        onPlaying={() => report(CameraStatus.READY)}
      />
      {children}
    </View>
  );
};
