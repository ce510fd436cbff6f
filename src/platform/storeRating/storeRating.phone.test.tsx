import { requireNativeModule } from 'expo-modules-core';
import { Linking, Platform } from 'react-native';
import { storeRating } from './storeRating';

test('the app is rated in place, or on its page in the store where that is not possible', async () => {
  const prompt = requireNativeModule('ExpoStoreReview');
  const showPrompt = jest.spyOn(prompt, 'requestReview').mockResolvedValue(undefined);
  const openPage = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);

  jest.spyOn(prompt, 'isAvailableAsync').mockResolvedValue(true);
  await storeRating.request();
  expect(showPrompt).toHaveBeenCalledTimes(1);
  expect(openPage).not.toHaveBeenCalled();

  jest.spyOn(prompt, 'isAvailableAsync').mockResolvedValue(false);
  await storeRating.request();
  expect(showPrompt).toHaveBeenCalledTimes(1);
  expect(openPage).toHaveBeenCalledWith(
    expect.stringMatching(Platform.OS === 'ios' ? /apple\.com\/app\/id/ : /^market:.*id=/),
  );
});
