import type { StyleProp, ViewStyle } from 'react-native';

export type GiroScannerModule = {
  /** 0 not determined, 1 restricted, 2 denied, 3 authorised. */
  getAuthorizationStatus(): Promise<number>;
  isSupported(): Promise<boolean>;
};

export type GiroScannerViewProps<Result> = {
  scannerType: string;
  regExPattern?: string;
  onResult: (result: Result) => void;
  style?: StyleProp<ViewStyle>;
};
