/*
 * Keeps the customer's message subscriptions and describes them, with the channels and rules for
 * choosing new ones. Stored subscriptions are plain events with an id; the account's name and
 * number are looked up each time they are listed. Both the list and the id counter sit in objects
 * obtained through keep, and adding or ending a subscription changes those objects in place.
 */
import {
  type MessageSubscription,
  type MessageSubscriptionContactChannel,
  MessageSubscriptionContactChannelType,
  type MessageSubscriptionEvent,
  type MessageSubscriptionEventInfo,
  MessageSubscriptionStatus,
  MessageSubscriptionType,
} from '~/api/types/messageSubscriptions';
import { findAccount, getAccount } from './accounts';
import { getContactData } from './contactData';
import { DemoAccount } from './DemoCustomer';
import { keep } from './keep';

const { APP, EMAIL, MOBILE_PHONE } = MessageSubscriptionContactChannelType;

/** This phone, or this browser. */
const OWN_CHANNEL = 'app';

/**
 * The id of the app channel is the same constant that the first subscriptions refer to, so the two
 * have to change together.
 */
export const getContactChannels = (
  deviceId: string | undefined,
): readonly MessageSubscriptionContactChannel[] => {
  const { email, mobileNumber } = getContactData();
  return [
    { id: 'mail', type: EMAIL, value: email },
    {
      id: 'phone',
      type: MOBILE_PHONE,
      value: mobileNumber.number,
      countryCodePrefix: mobileNumber.countryPrefix,
    },
    { id: OWN_CHANNEL, type: APP, value: 'App', deviceId },
  ];
};

/**
 * An object and not a bare number, so that the count can be raised in place and the next call sees
 * it.
 */
const getIds = keep(() => ({ last: 0 }));

type DemoSubscription = MessageSubscriptionEvent & { readonly id: string };

/**
 * The counter only climbs here, and ending a subscription doesn't lower it. After ids 1 and 2, the
 * next is subscription-3 even if one of them has ended.
 */
const createSubscription = (event: MessageSubscriptionEvent): DemoSubscription => {
  const ids = getIds();
  ids.last += 1;
  return { ...event, id: `subscription-${ids.last}` };
};

const describeSubscription = ({
  id,
  eventType,
  contactChannelIdentifier,
  accountCombinedKey,
  amount,
}: DemoSubscription): MessageSubscription => {
  // An event without an account, or with a key that isn't found, is still listed, but the debitor
  // is left out.
  const account = accountCombinedKey ? findAccount(accountCombinedKey) : undefined;
  return {
    id,
    contactChannelIdentifier,
    contactChannelType: APP,
    subscriptionType: eventType,
    status: MessageSubscriptionStatus.ACTIVE,
    ...(account && {
      debitor: {
        accountName: account.accountName,
        bankAccountNumber: {
          accountNumber: account.accountNumber,
          clearingNumber: account.accountClearingNumber,
        },
      },
    }),
    amount,
  };
};

const subscribe = (eventType: MessageSubscriptionType, amount: number) =>
  createSubscription({
    eventType,
    contactChannelIdentifier: OWN_CHANNEL,
    accountCombinedKey: DemoAccount.SALARY,
    amount,
  });

/** At first the customer hears of larger payments on the account that their salary goes to. */
const getKept = keep(() => ({
  subscriptions: [
    subscribe(MessageSubscriptionType.INCOMING_PAYMENTS_GREATER_THAN, 5000),
    subscribe(MessageSubscriptionType.OUTGOING_PAYMENT_GREATER_THAN, 2000),
  ],
}));

export const getSubscriptions = () => getKept().subscriptions.map(describeSubscription);

export const addSubscription = (event: MessageSubscriptionEvent) => {
  // The list is fetched before the new event gets its id, so the two first subscriptions are
  // numbered ahead of it.
  getKept().subscriptions.push(createSubscription(event));
};

export const endSubscription = (subscriptionId: string) => {
  const kept = getKept();
  // Puts a new array into the kept object, which is why the list is wrapped in one: a later
  // getKept finds the replacement. An unknown id removes nothing.
  kept.subscriptions = kept.subscriptions.filter(({ id }) => id !== subscriptionId);
};

const describeEvent = (
  eventType: MessageSubscriptionType,
  isAboutAccount: boolean,
): MessageSubscriptionEventInfo => {
  // Account and amount go together: a limit makes sense only for the events that watch an account.
  // Bank messages have neither and just ask for a channel.
  const ofAccount = { enabled: isAboutAccount };
  return {
    eventType,
    rules: {
      account: ofAccount,
      amount: ofAccount,
      frequency: { enabled: false },
      contactChannel: { enabled: true },
      feeAccount: { enabled: false },
    },
  };
};

export const eventInfo: readonly MessageSubscriptionEventInfo[] = [
  describeEvent(MessageSubscriptionType.BANK_MESSAGE_NOTIFICATIONS, false),
  describeEvent(MessageSubscriptionType.INCOMING_PAYMENTS_GREATER_THAN, true),
  describeEvent(MessageSubscriptionType.OUTGOING_PAYMENT_GREATER_THAN, true),
  describeEvent(MessageSubscriptionType.BALANCE_GREATER_THAN, true),
  describeEvent(MessageSubscriptionType.BALANCE_LESS_THAN, true),
];

export const getFeeAccount = () => {
  // Fees are shown on the salary account, the same one that the first subscriptions watch.
  const { accountName, accountNumber, accountClearingNumber } = getAccount(DemoAccount.SALARY);
  return {
    bankAccount: {
      accountName,
      bankAccountNumber: { accountNumber, clearingNumber: accountClearingNumber },
    },
  };
};
