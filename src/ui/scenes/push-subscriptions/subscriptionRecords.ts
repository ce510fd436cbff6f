import type { TarnAccount } from '~/api/types/accounts';
import {
  type MessageSubscription,
  type MessageSubscriptionContactChannel,
  MessageSubscriptionContactChannelType,
  MessageSubscriptionType,
} from '~/api/types/messageSubscriptions';
import {
  PushNotificationCategory,
  type PushNotificationCategoryConfig,
} from './shared/pushNotificationCategories';

/** From which amounts on the customer hears of an account. */
export type PushNotificationSubscriptionConfig = {
  /** Absent while it has no threshold. */
  readonly category?: PushNotificationCategory;
  readonly accountCombinedKey: string;
  readonly accountName: string;
  readonly currencyCode?: string | undefined;
  readonly incomingPaymentsGreaterThan?: number;
  readonly outgoingPaymentsGreaterThan?: number;
  readonly balanceGreaterThan?: number;
  readonly balanceLessThan?: number;
};

/** One subscription of this phone at the bank. An account can have two in a category. */
export type PushNotificationSubscriptionEntry = {
  /** Absent when the account is none of those that the customer has here. */
  readonly config?: PushNotificationSubscriptionConfig;
  readonly subscriptionId: string;
  readonly subscriptionType: MessageSubscriptionType;
};

const thresholds = {
  [MessageSubscriptionType.BALANCE_LESS_THAN]: {
    category: PushNotificationCategory.BALANCE,
    field: 'balanceLessThan',
  },
  [MessageSubscriptionType.BALANCE_GREATER_THAN]: {
    category: PushNotificationCategory.BALANCE,
    field: 'balanceGreaterThan',
  },
  [MessageSubscriptionType.OUTGOING_PAYMENT_GREATER_THAN]: {
    category: PushNotificationCategory.PAYMENT,
    field: 'outgoingPaymentsGreaterThan',
  },
  [MessageSubscriptionType.INCOMING_PAYMENTS_GREATER_THAN]: {
    category: PushNotificationCategory.PAYMENT,
    field: 'incomingPaymentsGreaterThan',
  },
} as const;

const findThreshold = (type: MessageSubscriptionType) =>
  type in thresholds ? thresholds[type as keyof typeof thresholds] : undefined;

export const getCorrectAmountForType = (
  type: MessageSubscriptionType,
  config: PushNotificationSubscriptionConfig,
) => {
  const threshold = findThreshold(type);
  return threshold && threshold.category === config.category ? config[threshold.field] : undefined;
};

/** An account that was watched in one direction only stays so: nobody asked for the other one. */
export const lacksThreshold = (
  type: MessageSubscriptionType,
  config: PushNotificationSubscriptionConfig,
) => {
  const threshold = findThreshold(type);
  return (
    threshold !== undefined &&
    threshold.category === config.category &&
    config[threshold.field] === undefined
  );
};

export const createConfigFromSubscription = (
  accounts: readonly TarnAccount[],
  { debitor, subscriptionType, amount }: MessageSubscription,
): PushNotificationSubscriptionConfig | undefined => {
  const account = accounts.find(
    ({ accountNumber, accountClearingNumber }) =>
      accountNumber === debitor?.bankAccountNumber?.accountNumber &&
      accountClearingNumber === debitor.bankAccountNumber.clearingNumber,
  );
  const threshold = findThreshold(subscriptionType);
  return (
    account && {
      accountCombinedKey: account.accountCombinedKey,
      accountName: account.accountName,
      currencyCode: account.nativeBalance?.currencyCode,
      ...(threshold && { category: threshold.category, [threshold.field]: amount }),
    }
  );
};

type Answers = {
  readonly subscriptions: readonly MessageSubscription[];
  readonly contactChannels: readonly MessageSubscriptionContactChannel[];
  readonly accounts: readonly TarnAccount[];
};

/** What the bank tells this phone; other phones, mail and text messages don't count. */
export const getEntriesOfPhone = (
  { subscriptions, contactChannels, accounts }: Answers,
  deviceId: string | undefined,
): readonly PushNotificationSubscriptionEntry[] => {
  const { APP } = MessageSubscriptionContactChannelType;
  const channels = contactChannels
    .filter((channel) => channel.type === APP && channel.deviceId === deviceId)
    .map(({ id }) => id);
  return subscriptions
    .filter(
      ({ contactChannelType, contactChannelIdentifier }) =>
        contactChannelType === APP && channels.includes(contactChannelIdentifier),
    )
    .map((subscription) => ({
      config: createConfigFromSubscription(accounts, subscription),
      subscriptionId: subscription.id,
      subscriptionType: subscription.subscriptionType,
    }));
};

export const belongsTo = (
  { eventTypes }: PushNotificationCategoryConfig,
  subscriptionType: MessageSubscriptionType,
) => eventTypes.some(({ type }) => type === subscriptionType);
