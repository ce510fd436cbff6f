import {
  type AppleWalletEncryptionData,
  AppWalletType,
  type GooglePayWalletData,
  type PaymentCard,
} from '~/api/types/cards';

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
