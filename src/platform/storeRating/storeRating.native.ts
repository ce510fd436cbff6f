import { isAvailableAsync, requestReview } from 'expo-store-review';
import { Linking, Platform } from 'react-native';
import { readBuildEnvironment } from '~/platform/buildEnvironment/readBuildEnvironment';
import type { StoreRating } from './types';

const { APP_APPLE_IDENTIFIER, APP_BUNDLE_IDENTIFIER } = readBuildEnvironment();

const storePage =
  Platform.OS === 'ios'
    ? `https://apps.apple.com/app/id${APP_APPLE_IDENTIFIER}?action=write-review`
    : `market://details?id=${APP_BUNDLE_IDENTIFIER}`;

export const storeRating: StoreRating = {
  isSupported: true,
  async request() {
    if (await isAvailableAsync()) {
      await requestReview();
    } else {
      await Linking.openURL(storePage);
    }
  },
};
