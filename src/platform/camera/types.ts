import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export const CameraStatus = {
  PENDING: 'pending',
  READY: 'ready',
  /** No camera, or none that this app may use. */
  UNAVAILABLE: 'unavailable',
} as const;
export type CameraStatus = (typeof CameraStatus)[keyof typeof CameraStatus];

export type PictureOptions = {
  base64?: boolean;
  /** For pictures that nobody has asked for. */
  isSilent?: boolean;
};

export type Picture = { uri: string; width: number; height: number; base64?: string };

/** Pictures are upright, however the phone is held. */
export type CameraHandle = { takePicture(options?: PictureOptions): Promise<Picture> };

/** The live picture of the back camera. Asks for the permission when first shown. */
export type CameraPreviewProps = {
  ref?: Ref<CameraHandle>;
  /** In pixels. Phones take the next larger size that their camera has. */
  pictureWidth: number;
  onStatusChange?: (status: CameraStatus) => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};
