import { StorageKey } from '~/app/storage/StorageKey';
import { getSecurely } from '~/app/storage/secureDeviceStorage';

/** Without a refresh token neither PIN nor biometrics can open a session. */
export const getInitialLoginOptions = async () =>
  (await getSecurely<string>(StorageKey.REFRESH_TOKEN))
    ? undefined
    : { requireNationalSchemeFlow: true };
