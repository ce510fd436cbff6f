import type { TarnAccount } from '~/api/types/accounts';
import { Country } from '~/api/types/Country';
import { ProductType } from '~/api/types/enums';
import type { MessageSubscriptionEvent } from '~/api/types/messageSubscriptions';
import {
  PushNotificationCategory,
  type PushNotificationCategoryConfig,
} from './shared/pushNotificationCategories';
import {
  getCorrectAmountForType,
  lacksThreshold,
  type PushNotificationSubscriptionConfig,
} from './subscriptionRecords';

/** Whether an account can pay for the bank's messages. */
export const isValidFeeAccount = (
  { accountPermissions, productType, ownerList }: TarnAccount,
  country: Country,
) => {
  const productTypes: readonly string[] = [
    ProductType.CISP,
    ProductType.DPAR,
    ...(country === Country.NO ? [ProductType.KKPD] : []),
  ];
  return (
    accountPermissions?.debitAllowed === true &&
    productTypes.includes(productType) &&
    ownerList.some(
      ({ equalToUserLoggedOn, isPrimaryOwner }) => equalToUserLoggedOn && isPrimaryOwner,
    )
  );
};

type Request = {
  readonly category: PushNotificationCategoryConfig;
  readonly contactChannelIdentifier: string;
  /** Combined key of the account that is to pay, if none does yet. */
  readonly feeAccount?: string;
  /** Not for messages from the bank, which belong to no account. */
  readonly configs: readonly PushNotificationSubscriptionConfig[];
};

/** What the bank is asked to tell this phone. */
export const createSubscriptionEvents = ({
  category,
  contactChannelIdentifier,
  feeAccount,
  configs,
}: Request): readonly MessageSubscriptionEvent[] => {
  const receiver = { contactChannelIdentifier, feeAccount };
  if (category.type === PushNotificationCategory.BANK_MESSAGE) {
    return category.eventTypes.map(({ type }) => ({ eventType: type, ...receiver }));
  }
  return category.eventTypes.toReversed().flatMap(({ type, frequency }) =>
    configs
      .filter((config) => !lacksThreshold(type, config))
      .map((config) => ({
        eventType: type,
        ...receiver,
        amount: getCorrectAmountForType(type, config),
        accountCombinedKey: config.accountCombinedKey,
        ...(category.type === PushNotificationCategory.PAYMENT &&
          frequency && { frequency: { type: frequency } }),
      })),
  );
};
