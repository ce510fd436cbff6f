import type { DateTimeString } from './dates';

export const PaymentCardStatus = {
  GIVEN: 'Given',
  BLOCKED: 'Blocked',
  DELETED: 'Deleted',
  RECEIVED: 'Received',
  CANCELLED: 'Cancelled',
  ORDERED: 'Ordered',
  PRODUCED: 'Produced',
} as const;
export type PaymentCardStatus = (typeof PaymentCardStatus)[keyof typeof PaymentCardStatus];

export const PaymentCardType = {
  DEBIT: 'Debit',
  CREDIT: 'Credit',
} as const;
export type PaymentCardType = (typeof PaymentCardType)[keyof typeof PaymentCardType];

export const PaymentCardTokenStatus = {
  UNKNOWN: 'UNKNOWN',
  ACTIVE: 'ACTIVE',
  PENDING: 'PENDING',
  BLOCKED: 'BLOCKED',
} as const;
export type PaymentCardTokenStatus =
  (typeof PaymentCardTokenStatus)[keyof typeof PaymentCardTokenStatus];

export const AppWalletType = {
  APPLE_PAY: 'APPLE_PAY',
  GOOGLE_PAY: 'GOOGLE_PAY',
  FITBIT_PAY: 'FITBIT_PAY',
  GARMIN_PAY: 'GARMIN_PAY',
  MY_WALLET: 'MY_WALLET',
  SAMSUNG_PAY: 'SAMSUNG_PAY',
} as const;
export type AppWalletType = (typeof AppWalletType)[keyof typeof AppWalletType];

export interface PaymentCardInAppWallet {
  readonly type: AppWalletType;
  readonly cardRefId?: string;
}

/** Stands for the card in one wallet on one device. */
export interface PaymentCardToken {
  readonly deviceName: string;
  readonly status: PaymentCardTokenStatus;
  readonly tokenId: string;
  readonly type: AppWalletType;
  readonly walletId: string;
}

export interface PaymentCard {
  readonly id: string;
  readonly cardCombinedKey: string;
  readonly agreementCombinedKey: string;
  readonly accountCombinedKey: string;
  readonly maskedCardNumber: string;
  readonly type: PaymentCardType;
  readonly brand: string;
  readonly brandDisplayName: string;
  readonly status: PaymentCardStatus;
  readonly cardOwner: string;
  readonly expirationDate?: DateTimeString;
  readonly userIsCardOwner?: boolean;
  readonly canReOrderCard: boolean;
  readonly clearing?: string;
  readonly accountNumber?: string;
  readonly accountName: string;
  /** Wallets that already hold the card. */
  readonly enrollments: readonly AppWalletType[];
  /** Wallets to which the app itself may add the card. */
  readonly inAppWallets: readonly PaymentCardInAppWallet[];
  readonly tokens: readonly PaymentCardToken[];
  /** Names the card's art. */
  readonly cardPlastType: string;
  readonly cardPermissions: { readonly blockAllowed: boolean };
}

type OftenMissing =
  'maskedCardNumber' | 'enrollments' | 'inAppWallets' | 'tokens' | 'cardPermissions';

/** Banks leave out what a card doesn't have, such as the number of one that is still ordered. */
export type ListedPaymentCard = Omit<PaymentCard, OftenMissing> & {
  readonly [Key in OftenMissing]?: PaymentCard[Key];
};

export interface ListPaymentCardsPayload {
  readonly agreements?: readonly string[];
  readonly accounts?: readonly string[];
}

export interface ListPaymentCardsResponse {
  readonly cards?: readonly ListedPaymentCard[];
}

export interface PaymentCardKeyPayload {
  readonly cardCombinedKey: string;
}

export interface RemoveTokenPaymentCardPayload {
  readonly tokenId: string;
  /** Its combined key. */
  readonly agreement: string;
}

export interface AppleWalletEncryptionData {
  readonly certificates: unknown;
  readonly nonce: unknown;
  readonly nonceSignature: unknown;
}

export interface GooglePayWalletData {
  readonly clientDeviceId: string;
  readonly clientWalletAccountId: string;
}

export type EnrollApplePayPayload = PaymentCardKeyPayload & AppleWalletEncryptionData;
export type EnrollGooglePayPayload = PaymentCardKeyPayload & GooglePayWalletData;

export interface RetrievePinDKPayload extends PaymentCardKeyPayload {
  /** The transport key, enciphered, in hexadecimal digits. */
  readonly sessionKey: string;
  readonly publicKeyVersion: number;
}

export interface RetrievePinResponse {
  readonly encryptedPin: string;
}

export interface RetrievePinDetailsNOResponse {
  readonly random: string;
  readonly audit: string;
  readonly cookie: string;
  readonly maskedPan: string;
}

export interface RetrievePinNOPayload {
  readonly audit: string;
  readonly encryptedPwk: string;
  readonly cookie: string;
}

export interface ListAccountsAllowedToOrderCardsPayload {
  readonly agreementCombinedKeys: readonly string[];
}

export interface ListAccountsAllowedToOrderCardsResponse {
  readonly accounts: readonly {
    readonly accountCombinedKey: string;
    readonly accountName: string;
    readonly accountNumber: string;
  }[];
}

export interface CardTypeForAccount {
  readonly cardTypeId: string;
  readonly cardTypeName: string;
  readonly paymentRemarkRequired: boolean;
}

export interface CardTypesForAccountResponse {
  /** Missing for an account that can have none. */
  readonly cardsTypes?: readonly CardTypeForAccount[];
}

export interface OrderCardPayload {
  readonly accountCombinedKey: string;
  readonly cardTypeId: string;
  readonly documentBundleName: string;
}

export interface OrderCardResponse {
  readonly processId: string;
}
