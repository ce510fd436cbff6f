import { StorageKey } from '~/base/storage/StorageKey';
import { getSecurely, storeSecurely } from '~/base/storage/secureDeviceStorage';
import type { DismissedNotification } from './internalNotifications';

export const getDismissedNotifications = async () =>
  (await getSecurely<readonly DismissedNotification[]>(StorageKey.NOTIFICATION_CENTER)) ?? [];

const storeDismissedNotifications = (notifications: readonly DismissedNotification[]) =>
  storeSecurely(StorageKey.NOTIFICATION_CENTER, notifications);

let lastChange: Promise<unknown> = Promise.resolve();

/** One after the other: each change is written over what was stored before it. */
export const addDismissedNotifications = (notifications: readonly DismissedNotification[]) => {
  const change = lastChange.then(async () =>
    storeDismissedNotifications([
      ...(await getDismissedNotifications()),
      ...notifications.map(({ id, type }) => ({ id, type })),
    ]),
  );
  lastChange = change.catch(() => undefined);
  return change;
};
