import type { ComponentType } from 'react';
import {
  type NativeSyntheticEvent,
  requireNativeComponent,
  type StyleProp,
  UIManager,
  type ViewStyle,
} from 'react-native';
import type { GiroScannerViewProps } from './types';

const VIEW = 'RNTScannerView';

type NativeProps = {
  scannerType: string;
  regExPattern?: string;
  style?: StyleProp<ViewStyle>;
  onResult: (event: NativeSyntheticEvent<object>) => void;
};

let ScannerView: ComponentType<NativeProps> | undefined;

/** Builds without it read slips with the camera and text recognition. */
export const hasGiroScannerView = () => UIManager.hasViewManagerConfig(VIEW);

const getScannerView = () => {
  if (!hasGiroScannerView()) {
    return undefined;
  }
  ScannerView ??= requireNativeComponent<NativeProps>(VIEW);
  return ScannerView;
};

/** The phone's own reader of payment slips; nothing in builds without it. */
export const GiroScannerView = <Result extends object>({
  onResult,
  ...props
}: GiroScannerViewProps<Result>) => {
  const View = getScannerView();
  return View ? (
    <View {...props} onResult={({ nativeEvent }) => onResult(nativeEvent as Result)} />
  ) : null;
};
