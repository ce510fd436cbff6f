import { useEffect, useState } from 'react';
import type { LocalCustomerSettings } from '~/api/types/customerSettings';
import buildEnvironment from '~/base/config/buildEnvironment';
import { StorageKey } from '~/base/storage/StorageKey';
import { getSecurely, purgeSecureStorage } from '~/base/storage/secureDeviceStorage';
import { deviceInformation } from '~/platform/deviceInformation/deviceInformation';

export const useAppVersion = () => ({
  version: deviceInformation.appVersion,
  buildNumber: deviceInformation.buildNumber,
});

export type DynamicYieldIdEntry = Pick<LocalCustomerSettings, 'customerName' | 'dynamicYieldId'>;

/** The customers that this device has seen, and their ids for personalised content. */
export const useDynamicYieldIDMap = () => {
  const [entries, setEntries] = useState<readonly DynamicYieldIdEntry[]>();
  useEffect(() => {
    getSecurely<Record<string, LocalCustomerSettings>>(StorageKey.CUSTOMER_SETTINGS).then(
      (settings) => settings && setEntries(Object.values(settings)),
      () => undefined,
    );
  }, []);
  return {
    dynamicYieldIdCustomerMap: entries,
    resetDynamicYieldIdCustomerMap: () => setEntries([]),
  };
};

/** Addresses that open the test stages to the network that calls them. They hold access tokens. */
const whitelistUrls = (buildEnvironment.IP_WHITELIST_URLS ?? '').split(/\s+/).filter(Boolean);

export const useIPWhitelist = () => {
  const [IPWhitelistLabel, setLabel] = useState('Activate');
  return {
    IPWhitelistLabel,
    onIPWhitelist:
      whitelistUrls.length > 0
        ? async () => {
            setLabel('Wait');
            // After a failure the label says "Wait", and the button can be pressed again.
            await Promise.all(whitelistUrls.map((url) => fetch(url))).then(
              () => setLabel('Done'),
              () => undefined,
            );
          }
        : undefined,
  };
};

export const useClearDeviceStorage = (reset: () => void) => {
  const [clearDeviceButtonLabel, setLabel] = useState('Clear');
  return {
    clearDeviceButtonLabel,
    onClearDeviceStorage: async () => {
      await purgeSecureStorage();
      reset();
      setLabel('Done');
    },
  };
};
