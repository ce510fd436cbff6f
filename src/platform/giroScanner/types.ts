import type { StyleProp, ViewStyle } from 'react-native';

/** Whether the app may use the camera, as iOS numbers it. */
export const AVAuthorizationStatus = {
  NOT_DETERMINED: 0,
  RESTRICTED: 1,
  DENIED: 2,
  AUTHORIZED: 3,
} as const;

export type GiroScannerModule = {
  /** One of `AVAuthorizationStatus`. */
  getAuthorizationStatus(): Promise<number>;
  isSupported(): Promise<boolean>;
};

export type GiroScannerViewProps<Result> = {
  scannerType: string;
  regExPattern?: string;
  onResult: (result: Result) => void;
  style?: StyleProp<ViewStyle>;
};
