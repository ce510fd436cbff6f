import type { SitecoreNotification } from '~/content/dataContext/SceneRendering';
import { NotificationType } from '~/core/appStatus/notificationCenterReducer';

type Fields = Pick<
  SitecoreNotification,
  'id' | 'image' | 'accessibilityLabelImageAltText' | 'tracking'
> & {
  readonly header: string;
  readonly body: string;
  readonly date: string;
};

export type InternalNotification = Fields &
  (
    | { readonly type: typeof NotificationType.ARTICLE; readonly uri: string }
    | { readonly type: typeof NotificationType.IN_APP_NAVIGATION; readonly inAppUrl: string }
  );

/** Nothing for a kind that this version of the app doesn't know. */
export const mapSitecoreNotificationToInternalNotification = (
  notification: SitecoreNotification,
): InternalNotification | undefined => {
  const { id, headline, bodytext, created, image, accessibilityLabelImageAltText, tracking } =
    notification;
  const fields: Fields = {
    id,
    header: headline,
    body: bodytext,
    date: created,
    image,
    accessibilityLabelImageAltText,
    tracking,
  };
  switch (notification.type) {
    case NotificationType.ARTICLE:
      return { ...fields, type: notification.type, uri: notification.link };
    case NotificationType.IN_APP_NAVIGATION:
      return { ...fields, type: notification.type, inAppUrl: notification.inAppUrl };
    default:
      return undefined;
  }
};

/** What is remembered of a notification that the customer has removed. */
export type DismissedNotification = Pick<InternalNotification, 'id' | 'type'>;

export const equalNotifications = (a: DismissedNotification, b: DismissedNotification) =>
  a.id === b.id && a.type === b.type;

const mapNotifications = (published: readonly SitecoreNotification[]) =>
  published.flatMap(
    (notification) => mapSitecoreNotificationToInternalNotification(notification) ?? [],
  );

/** The same notifications in the words of today's content: the customer can choose another language. */
export const updateNotifications = (
  notifications: readonly InternalNotification[],
  published: readonly SitecoreNotification[],
) => {
  const current = mapNotifications(published);
  return notifications.map(
    (notification) =>
      current.find((other) => equalNotifications(other, notification)) ?? notification,
  );
};

/** Those to show, in the bank's order and each once. */
export const selectNotifications = (
  published: readonly SitecoreNotification[],
  dismissed: readonly DismissedNotification[],
) => {
  const notifications = mapNotifications(published);
  return notifications.filter(
    (notification, index) =>
      notifications.findIndex((other) => equalNotifications(other, notification)) === index &&
      !dismissed.some((other) => equalNotifications(other, notification)),
  );
};
