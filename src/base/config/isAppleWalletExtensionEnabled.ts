import buildEnvironment from './buildEnvironment';
import { isIos } from './deviceInfo';

/** With the extension, the phone's wallet adds cards by itself and renews tokens of its own. */
export const isAppleWalletExtensionEnabled = () =>
  isIos() && buildEnvironment.APPLE_PAY_WALLET_EXTENSION === 'true';
