import { NotSupportedError } from '~/platform/nativeModule/NotSupportedError';
import type { StoreRating } from './types';

export const storeRating: StoreRating = {
  isSupported: false,
  request: async () => {
    throw new NotSupportedError('Store rating');
  },
};
