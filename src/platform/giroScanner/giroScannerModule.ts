/*
 * Finds the phone's scanner module, or puts one in its place that reports no support, so callers
 * need no check.
 */
import { getNativeModule } from '~/platform/nativeModule/getNativeModule';
import { AVAuthorizationStatus, type GiroScannerModule } from './types';

const unsupportedScanner: GiroScannerModule = {
  getAuthorizationStatus: async () => AVAuthorizationStatus.NOT_DETERMINED,
  isSupported: async () => false,
};

export const giroScannerModule =
  getNativeModule<GiroScannerModule>('GiroScannerManager') ?? unsupportedScanner;
