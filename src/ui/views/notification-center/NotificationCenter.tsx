import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { NotificationView } from './stack/NotificationView';
import { STACKHEIGHT, TOP_AREA_HEIGHT } from './stack/stackMeasures';
import { useNotificationCenter } from './useNotificationCenter';

/** Lies over the home screen, as a stack of cards that can be drawn up into a list. */
export const NotificationCenter = () => {
  const { notifications, show, dismiss, openNotification } = useNotificationCenter();
  const fullHeight = useSafeAreaFrame().height - TOP_AREA_HEIGHT;
  // Before the window is measured there is no room to draw the stack up.
  if (!show || fullHeight <= STACKHEIGHT) {
    return null;
  }
  return (
    <NotificationView
      data={notifications}
      fullHeight={fullHeight}
      onRemove={dismiss}
      onOpen={openNotification}
    />
  );
};
