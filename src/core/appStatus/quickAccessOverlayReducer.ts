import type { RootState } from '~/app/store/rootReducer';
import { createAction } from '~/base/createAction';

const SHOW = 'quickAccessOverlay/SHOW';
const HIDE = 'quickAccessOverlay/HIDE';

export const QuickAccessOverlayActions = {
  show: () => createAction(SHOW),
  hide: () => createAction(HIDE),
};

export type QuickAccessOverlayState = { showOverlay: boolean };

const initialState: QuickAccessOverlayState = { showOverlay: false };

export const quickAccessOverlayReducer = (
  state = initialState,
  action: ReturnType<typeof QuickAccessOverlayActions.show | typeof QuickAccessOverlayActions.hide>,
): QuickAccessOverlayState => {
  switch (action.type) {
    case SHOW:
      return { showOverlay: true };
    case HIDE:
      return { showOverlay: false };
    default:
      return state;
  }
};

export const quickAccessOverlaySelector = {
  showOverlay: (state: RootState) => state.ui.quickAccessOverlay.showOverlay,
};
