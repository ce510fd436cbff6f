import { replaceEqualDeep } from '@tanstack/react-query';
import type {
  PushNotificationSubscriptionConfig,
  PushNotificationSubscriptionEntry,
} from '../subscriptionRecords';

type Config = PushNotificationSubscriptionConfig;

/** What the customer has changed and not saved yet. */
export type SubscriptionEdits = {
  /** New or changed; at most one for each account. */
  readonly added: readonly Config[];
  readonly removed: readonly Config[];
  /** Whether the category is on. */
  readonly isOn: boolean;
};

const isSameAccount = (a: Config, b: Config) => a.accountCombinedKey === b.accountCombinedKey;

const isEqual = (a: Config, b: Config) => replaceEqualDeep(a, b) === a;

const isDefined = ([, value]: [string, unknown]) => value !== undefined;

/** An account's two thresholds are two subscriptions at the bank, and one card here. */
const mergeEntries = (entries: readonly PushNotificationSubscriptionEntry[]) => {
  let cards: readonly Config[] = [];
  for (const { config } of entries) {
    if (config) {
      const card = cards.find((other) => isSameAccount(other, config));
      cards = card
        ? cards.map((other) =>
            other === card
              ? {
                  ...config,
                  ...(Object.fromEntries(Object.entries(card).filter(isDefined)) as Config),
                }
              : other,
          )
        : [config, ...cards];
    }
  }
  return cards;
};

/** An account that was changed shows the change. */
export const getShownConfigs = (
  { added, removed }: SubscriptionEdits,
  entries: readonly PushNotificationSubscriptionEntry[],
) =>
  [...added, ...mergeEntries(entries)]
    .filter(
      (config, index, all) => all.findIndex((other) => isSameAccount(other, config)) === index,
    )
    .filter((config) => !removed.some((other) => isEqual(other, config)));

export const addConfig = (edits: SubscriptionEdits, config: Config): SubscriptionEdits => ({
  ...edits,
  added: edits.added.some((other) => isSameAccount(other, config))
    ? edits.added.map((other) => (isSameAccount(other, config) ? config : other))
    : [...edits.added, config],
});

/** Removing a change brings back what the bank has; removing that ends it at the next save. */
export const removeConfig = (edits: SubscriptionEdits, config: Config): SubscriptionEdits =>
  edits.added.includes(config)
    ? { ...edits, added: edits.added.filter((other) => !isSameAccount(other, config)) }
    : { ...edits, removed: [...edits.removed, config] };

export const canSave = (
  { added, removed, isOn }: SubscriptionEdits,
  hadSubscriptions: boolean,
  needsAccount: boolean,
) => {
  const isSwitched = isOn !== hadSubscriptions;
  if (!needsAccount) {
    return isSwitched;
  }
  return (
    removed.length > 0 ||
    (added.length > 0 && (hadSubscriptions || isSwitched)) ||
    (added.length === 0 && hadSubscriptions && isSwitched)
  );
};

/** Which subscriptions end, and which take their place. */
export const getChange = (
  { added, removed, isOn }: SubscriptionEdits,
  entries: readonly PushNotificationSubscriptionEntry[],
) => {
  const replaced = [...added, ...removed];
  const ending = isOn
    ? entries.filter(
        ({ config }) => config && replaced.some((other) => isSameAccount(other, config)),
      )
    : entries;
  return {
    revoked: ending.map(({ subscriptionId }) => subscriptionId),
    added: isOn ? added : [],
  };
};
