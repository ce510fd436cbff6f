import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { NotificationView } from './stack/NotificationView';
import { getTopAreaHeight, STACKHEIGHT } from './stack/stackMeasures';
import { useNotificationCenter } from './useNotificationCenter';

/** Lies over the home screen, as a stack of cards that can be drawn up into a list. */
export const NotificationCenter = () => {
  const { notifications, show, dismiss, openNotification } = useNotificationCenter();
  const { top } = useSafeAreaInsets();
  const fullHeight = useSafeAreaFrame().height - getTopAreaHeight(top);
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
