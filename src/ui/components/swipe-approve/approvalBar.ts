import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useScreenReaderStatus } from '~/ui/components/accessibility/ScreenReaderProvider';

/** Of the bar that rises over the end of a form. */
export const useApprovalBarHeight = () => 100 + useSafeAreaInsets().bottom;

/**
 * What a form leaves free for the bar. A double tap of an iPhone's screen reader presses whatever lies over
 * the middle of the field that was read out: that must never be the button that approves.
 */
export const useRoomForApproval = (isShown: boolean) => {
  const { isScreenReaderEnabled } = useScreenReaderStatus();
  const height = useApprovalBarHeight();
  return isShown && isScreenReaderEnabled ? height : 0;
};
