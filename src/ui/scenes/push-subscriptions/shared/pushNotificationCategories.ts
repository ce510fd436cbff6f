import { MessageSubscriptionType } from '~/api/types/messageSubscriptions';

export const PushNotificationCategory = {
  BANK_MESSAGE: 'messageFromBank',
  PAYMENT: 'paymentNotification',
  BALANCE: 'balanceNotification',
} as const;
export type PushNotificationCategory =
  (typeof PushNotificationCategory)[keyof typeof PushNotificationCategory];

export type PushNotificationEventTypeConfig = {
  type: MessageSubscriptionType;
  /** The threshold that a new subscription starts with. */
  amount?: number;
  frequency?: string;
};

export type PushNotificationCategoryConfig = {
  type: PushNotificationCategory;
  eventTypes: PushNotificationEventTypeConfig[];
};

// What a category offers where the bank's content says nothing

export const fallbackBankMessageCategoryConfig: PushNotificationCategoryConfig = {
  type: PushNotificationCategory.BANK_MESSAGE,
  eventTypes: [{ type: MessageSubscriptionType.BANK_MESSAGE_NOTIFICATIONS }],
};

export const fallbackPaymentCategoryConfig: PushNotificationCategoryConfig = {
  type: PushNotificationCategory.PAYMENT,
  eventTypes: [
    { type: MessageSubscriptionType.INCOMING_PAYMENTS_GREATER_THAN, amount: 1000 },
    { type: MessageSubscriptionType.OUTGOING_PAYMENT_GREATER_THAN, amount: 1000 },
  ],
};

export const fallbackBalanceCategoryConfig: PushNotificationCategoryConfig = {
  type: PushNotificationCategory.BALANCE,
  eventTypes: [
    { type: MessageSubscriptionType.BALANCE_GREATER_THAN, amount: 20000 },
    { type: MessageSubscriptionType.BALANCE_LESS_THAN, amount: 1000 },
  ],
};
