import { useState } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '~/app/store/rootReducer';
import { purgeSecureStorage } from '~/base/storage/secureDeviceStorage';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { featureFlagsSelector } from '~/core/featureFlags/featureFlagsReducer';
import { clipboard } from '~/platform/clipboard/clipboard';
import { bytesToBase64 } from '~/platform/crypto/base64';

const CLEAR_TITLE = 'Clear Device Storage';
const DONE_DURATION = 2000;

/** The app goes on as it is; its next start finds an empty storage. */
export const useClearStorageButton = () => {
  const [title, setTitle] = useState(CLEAR_TITLE);
  return {
    title,
    clearStorage: async () => {
      await purgeSecureStorage();
      setTitle('Done');
      setTimeout(() => setTitle(CLEAR_TITLE), DONE_DURATION);
    },
  };
};

export const useCopyButtons = () => {
  const store = useStore<RootState>();
  return {
    copyDataContext: () =>
      clipboard.setText(
        JSON.stringify(dataContextSelector.dataContext(store.getState()), undefined, 4),
      ),
    /** As the build's setting FEATURE_FLAGS expects them. */
    copyFeatureFlags: () => {
      const flags = featureFlagsSelector.allFeatureFlags(store.getState());
      return clipboard.setText(bytesToBase64(new TextEncoder().encode(JSON.stringify(flags))));
    },
  };
};
