import { NativeEventEmitter } from 'react-native';
import { getNativeModule } from '~/platform/nativeModule/getNativeModule';
import { NotSupportedError } from '~/platform/nativeModule/NotSupportedError';
import type { WalletModule } from './types';

const refuse = async () => {
  throw new NotSupportedError('Wallet');
};

const unsupportedWallet: WalletModule = {
  canAddPaymentCard: async () => false,
  getWalletData: refuse,
  activateCard: refuse,
  dismissWalletViewController: () => undefined,
  saveCards: () => undefined,
  storePkceBundle: async () => undefined,
  storeAccessTokens: async () => undefined,
  getAccessTokens: async () => null,
};

type EventSource = NonNullable<ConstructorParameters<typeof NativeEventEmitter>[0]>;

const nativeWallet = getNativeModule<WalletModule & EventSource>('Wallet');

export const wallet: WalletModule = nativeWallet ?? unsupportedWallet;

export const subscribeToGoogleWallet = (onChange: () => void): (() => void) => {
  if (!nativeWallet) {
    return () => undefined;
  }
  const emitter = new NativeEventEmitter(nativeWallet);
  const subscription = emitter.addListener('GoogleWalletDataChanged', onChange);
  return () => subscription.remove();
};
