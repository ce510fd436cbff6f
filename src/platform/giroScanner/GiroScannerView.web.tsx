/*
 * Reports no scanner view in browsers and draws nothing there.
 */
import type { GiroScannerViewProps } from './types';

export const hasGiroScannerView = () => false;

export const GiroScannerView = <Result extends object>(_props: GiroScannerViewProps<Result>) =>
  null;
