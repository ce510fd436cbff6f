import type { BankAccountNumber } from './accounts';

export const MessageSubscriptionType = {
  UNKNOWN: 'UNKNOWN',
  BALANCE_SERVICE: 'BALANCE_SERVICE',
  BALANCE_GREATER_THAN: 'BALANCE_GREATER_THAN',
  BALANCE_LESS_THAN: 'BALANCE_LESS_THAN',
  OUTGOING_PAYMENT_GREATER_THAN: 'OUTGOING_PAYMENT_GREATER_THAN',
  INCOMING_PAYMENTS_GREATER_THAN: 'INCOMING_PAYMENTS_GREATER_THAN',
  ELECTRONIC_GIRO_RECEIVED: 'ELECTRONIC_GIRO_RECEIVED',
  LETTERS_FROM_BANK: 'LETTERS_FROM_BANK',
  INCOMPLETE_PAYMENT: 'INCOMPLETE_PAYMENT',
  BANK_MESSAGE_NOTIFICATIONS: 'BANK_MESSAGE_NOTIFICATIONS',
  STATUS_ON_EXPRESS_CREDIT_TRANSFER: 'STATUS_ON_EXPRESS_CREDIT_TRANSFER',
  STATUS_ON_EXPRESS_PAYMENT: 'STATUS_ON_EXPRESS_PAYMENT',
} as const;
export type MessageSubscriptionType =
  (typeof MessageSubscriptionType)[keyof typeof MessageSubscriptionType];

export const MessageSubscriptionStatus = {
  UNKNOWN: 'UNKNOWN',
  ACTIVE: 'ACTIVE',
} as const;
export type MessageSubscriptionStatus =
  (typeof MessageSubscriptionStatus)[keyof typeof MessageSubscriptionStatus];

export const MessageSubscriptionContactChannelType = {
  UNKNOWN: 'UNKNOWN',
  EMAIL: 'EMAIL',
  MOBILE_PHONE: 'MOBILE_PHONE',
  APP: 'APP',
} as const;
export type MessageSubscriptionContactChannelType =
  (typeof MessageSubscriptionContactChannelType)[keyof typeof MessageSubscriptionContactChannelType];

export const MessageService = {
  FCM: 'FCM',
} as const;
export type MessageService = (typeof MessageService)[keyof typeof MessageService];

export const MessageSubscriptionsEventInfoFrequency = {
  EVERY_MONDAY: 'EVERY_MONDAY',
  EVERY_TUESDAY: 'EVERY_TUESDAY',
  EVERY_WEDNESDAY: 'EVERY_WEDNESDAY',
  EVERY_THURSDAY: 'EVERY_THURSDAY',
  EVERY_FRIDAY: 'EVERY_FRIDAY',
  EVERY_SATURDAY: 'EVERY_SATURDAY',
  EVERY_SUNDAY: 'EVERY_SUNDAY',
  EVERY_FIRST_OF_THE_MONTH: 'EVERY_FIRST_OF_THE_MONTH',
  EVERY_MONTH_END: 'EVERY_MONTH_END',
  OWN_MONTH_DAY: 'OWN_MONTH_DAY',
} as const;
export type MessageSubscriptionsEventInfoFrequency =
  (typeof MessageSubscriptionsEventInfoFrequency)[keyof typeof MessageSubscriptionsEventInfoFrequency];

export interface MessageSubscription {
  readonly id: string;
  readonly contactChannelIdentifier: string;
  readonly contactChannelType: MessageSubscriptionContactChannelType;
  readonly subscriptionType: MessageSubscriptionType;
  readonly status: MessageSubscriptionStatus;
  /** The watched account. */
  readonly debitor?: {
    readonly accountName: string;
    readonly bankAccountNumber?: BankAccountNumber;
  };
  readonly amount?: number;
  readonly frequency?: {
    readonly type: MessageSubscriptionsEventInfoFrequency;
    readonly day?: number;
  };
}

export interface MessageSubscriptionContactChannel {
  readonly id: string;
  readonly type: MessageSubscriptionContactChannelType;
  readonly value: string;
  /** On app channels. */
  readonly deviceId?: string;
  /** On phone channels. */
  readonly countryCodePrefix?: string;
}

export interface MessageSubscriptionRule {
  readonly enabled: boolean;
}

export interface MessageSubscriptionEventInfo {
  readonly eventType: MessageSubscriptionType;
  readonly rules?: {
    readonly account?: MessageSubscriptionRule;
    readonly amount: MessageSubscriptionRule;
    readonly frequency: MessageSubscriptionRule & {
      readonly options?: readonly {
        readonly type: MessageSubscriptionsEventInfoFrequency;
        readonly selectDayAvailable: boolean;
      }[];
    };
    readonly contactChannel: MessageSubscriptionRule;
    readonly feeAccount: MessageSubscriptionRule;
  };
}

export interface FeeAccount {
  readonly bankAccount: {
    readonly accountName: string;
    readonly bankAccountNumber: BankAccountNumber;
  };
}

export interface MessageSubscriptionEvent {
  readonly eventType: MessageSubscriptionType;
  readonly contactChannelIdentifier: string;
  readonly amount?: number;
  readonly frequency?: { readonly type: string };
  readonly accountCombinedKey?: string;
  /** Combined key of the account that pays for the service. */
  readonly feeAccount?: string;
}

export interface PushNotificationsEnrollmentRequest {
  readonly deviceId: string;
  readonly deviceToken: string;
  readonly label: string;
  readonly messageService: MessageService;
}
