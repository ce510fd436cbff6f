import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { createLogger } from '~/base/createLogger';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { TrackingActions } from '~/content/tracking/TrackingActions';
import { appStatusSelector } from '~/core/appStatus/appStatusReducer';
import {
  NotificationType,
  notificationCenterSelector,
} from '~/core/appStatus/notificationCenterReducer';
import { openInAppLinking } from '~/core/navigation/openInAppLinking';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import {
  type WebviewContentPayload,
  WebviewContentType,
} from '~/ui/views/web-content/WebviewContentConfig';
import { addDismissedNotifications, getDismissedNotifications } from './dismissedNotifications';
import {
  equalNotifications,
  type InternalNotification,
  selectNotifications,
  updateNotifications,
} from './internalNotifications';

const logger = createLogger('useNotificationCenter');

/** What the bank tells the customer on the home screen. */
export const useNotificationCenter = () => {
  const dispatch = useDispatch();
  const { navigateOverlayRequest } = useAppNavigation();
  const published = useSelector(dataContextSelector.notifications);
  const isContentCurrent = useSelector(appStatusSelector.contextModelFetchedAfterLogin);
  const isWanted = useSelector(notificationCenterSelector.show);
  const [notifications, setNotifications] = useState<readonly InternalNotification[]>();
  const mustLoad = isContentCurrent && isWanted && !notifications;

  const load = useEffectEvent(async () => {
    try {
      setNotifications(selectNotifications(published, await getDismissedNotifications()));
    } catch (error) {
      // Without the list, removed notifications would come back. The next visit tries again.
      logger.warn('Unable to read the removed notifications', error);
    }
  });
  useEffect(() => {
    if (mustLoad) {
      void load();
    }
  }, [mustLoad]);

  const dismiss = async (removed: readonly InternalNotification[]) => {
    try {
      await addDismissedNotifications(removed);
      setNotifications((current) =>
        current?.filter(
          (notification) => !removed.some((other) => equalNotifications(other, notification)),
        ),
      );
    } catch (error) {
      logger.warn('Unable to store the removed notifications', error);
    }
  };

  const openNotification = (notification: InternalNotification) => {
    if (notification.tracking) {
      dispatch(TrackingActions.engagement(notification.tracking));
    }
    dispatch(TrackingActions.tapCta(notification.type));
    if (notification.type === NotificationType.IN_APP_NAVIGATION) {
      openInAppLinking(notification.inAppUrl);
    } else {
      const payload: WebviewContentPayload = {
        config: { type: WebviewContentType.DYNAMIC_YIELD_CONTENT, uri: notification.uri },
        headerTitle: notification.header,
      };
      navigateOverlayRequest(SceneProcedures.webviewContentOverlayScene(payload));
    }
  };

  return {
    notifications: updateNotifications(notifications ?? [], published),
    show: isWanted && notifications !== undefined,
    dismiss,
    openNotification,
  };
};
