import { isAvailableAsync, requestReview } from 'expo-store-review';
import { NotSupportedError } from '~/platform/nativeModule/NotSupportedError';
import type { StoreRating } from './types';

export const storeRating: StoreRating = {
  isSupported: true,
  async request() {
    if (!(await isAvailableAsync())) {
      throw new NotSupportedError('Store rating');
    }
    await requestReview();
  },
};
