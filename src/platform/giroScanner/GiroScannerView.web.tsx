import type { GiroScannerViewProps } from './types';

export const GiroScannerView = <Result extends object>(_props: GiroScannerViewProps<Result>) =>
  null;
