import {
  type AppleWalletEncryptionData,
  AppWalletType,
  type GooglePayWalletData,
  type PaymentCard,
  PaymentCardTokenStatus,
} from '~/api/types/cards';
import { getDeviceName } from '~/base/config/deviceInfo';

export const isAppleWalletEncryptionData = (data: unknown): data is AppleWalletEncryptionData => {
  const { certificates, nonce, nonceSignature } = (data ??
    {}) as Partial<AppleWalletEncryptionData>;
  return Boolean(certificates && nonce && nonceSignature);
};

export const isGooglePayWalletData = (data: unknown): data is GooglePayWalletData => {
  const { clientDeviceId, clientWalletAccountId } = (data ?? {}) as Partial<GooglePayWalletData>;
  return Boolean(clientDeviceId && clientWalletAccountId);
};

/** Under which ids Apple's wallet may know the card. */
export const getAppleWalletIds = ({ id, inAppWallets }: PaymentCard) => {
  const cardRefId = inAppWallets.find(({ type }) => type === AppWalletType.APPLE_PAY)?.cardRefId;
  return cardRefId ? [id, cardRefId] : [id];
};

/** The wallet of this very device waits for the customer to complete the card. */
export const isPendingOnDevice = (
  { tokens }: Pick<PaymentCard, 'tokens'>,
  walletType: AppWalletType,
  thisDevice = getDeviceName(),
) =>
  // Two phones that don't tell their names need not be the same.
  thisDevice !== '' &&
  tokens.some(
    ({ type, status, deviceName }) =>
      type === walletType && status === PaymentCardTokenStatus.PENDING && deviceName === thisDevice,
  );
