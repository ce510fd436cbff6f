import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NAVIGATION_BAR_HEIGHT } from '~/ui/components/headers/navigationSizes';

/** The header lies over the results, and these over the screen's normal content. */
export const SEARCH_BACKGROUND_VIEW_Z_INDEX = 0;
export const SEARCH_OVERLAY_VIEW_Z_INDEX = 1;
export const SEARCH_HEADER_Z_INDEX = 3;

/** Of the back button, and of the room that the bar keeps free on the other side. */
export const SEARCH_HEADER_SLOT_WIDTH = 64;

export const SEARCH_FIELD_HEIGHT = 40;
const FIELD_STRIP_HEIGHT = 56;

export const useSearchHeaderHeight = (inputPositionBelowHeader: boolean) => {
  const { top } = useSafeAreaInsets();
  const headerHeight = NAVIGATION_BAR_HEIGHT + top;
  const extendedHeight = inputPositionBelowHeader ? FIELD_STRIP_HEIGHT : 0;
  return { top, headerHeight, extendedHeight, fullHeaderHeight: headerHeight + extendedHeight };
};
