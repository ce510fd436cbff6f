import { MessageSubscriptionType } from '~/api/types/messageSubscriptions';
import { assertExists } from '~/base/assertExists';
import {
  PushNotificationCategory,
  type PushNotificationCategoryConfig,
} from '../shared/pushNotificationCategories';
import type { PushNotificationSubscriptionConfig } from '../subscriptionRecords';

type ThresholdKey =
  | 'incomingPaymentsGreaterThan'
  | 'outgoingPaymentsGreaterThan'
  | 'balanceGreaterThan'
  | 'balanceLessThan';
export type Thresholds = Pick<PushNotificationSubscriptionConfig, ThresholdKey>;

type ThresholdField = {
  readonly id: ThresholdKey;
  readonly label: string;
  readonly type: MessageSubscriptionType;
};

/** What can be set for an account in each category. */
export const thresholdFields: Readonly<
  Record<PushNotificationCategory, readonly ThresholdField[]>
> = {
  [PushNotificationCategory.BANK_MESSAGE]: [],
  [PushNotificationCategory.PAYMENT]: [
    {
      id: 'incomingPaymentsGreaterThan',
      label: 'incomingPaymentsGreaterThanText',
      type: MessageSubscriptionType.INCOMING_PAYMENTS_GREATER_THAN,
    },
    {
      id: 'outgoingPaymentsGreaterThan',
      label: 'outgoingPaymentsGreaterThanText',
      type: MessageSubscriptionType.OUTGOING_PAYMENT_GREATER_THAN,
    },
  ],
  [PushNotificationCategory.BALANCE]: [
    {
      id: 'balanceGreaterThan',
      label: 'balanceGreaterThan',
      type: MessageSubscriptionType.BALANCE_GREATER_THAN,
    },
    {
      id: 'balanceLessThan',
      label: 'balanceLessThan',
      type: MessageSubscriptionType.BALANCE_LESS_THAN,
    },
  ],
};

/** What the bank proposes for an account that is not watched yet. */
export const getInitialThresholds = ({
  type: category,
  eventTypes,
}: PushNotificationCategoryConfig): Thresholds =>
  Object.fromEntries(
    thresholdFields[category].map(({ id, type }) => [
      id,
      assertExists(eventTypes.find((eventType) => eventType.type === type)?.amount),
    ]),
  );
