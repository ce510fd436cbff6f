import { getNativeModule } from '~/platform/nativeModule/getNativeModule';
import type { GiroScannerModule } from './types';

const NOT_DETERMINED = 0;

const unsupportedScanner: GiroScannerModule = {
  getAuthorizationStatus: async () => NOT_DETERMINED,
  isSupported: async () => false,
};

export const giroScannerModule =
  getNativeModule<GiroScannerModule>('GiroScannerManager') ?? unsupportedScanner;
