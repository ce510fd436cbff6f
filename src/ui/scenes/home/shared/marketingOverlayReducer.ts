/*
 * Keeps one flag that tells whether a marketing overlay is up. The saga reads it before it shows
 * another, raises it for a new one and lowers it on a dismissal.
 */
import type { RootState } from '~/app/store/rootReducer';
import { createAction } from '~/base/createAction';
import { AppStatusActions } from '~/core/appStatus/AppStatusActions';

const SET_VISIBLE = 'marketingOverlayReducer/SET_VISIBLE';

export const MarketingOverlayReducerActions = {
  setVisible: (visible: boolean) => createAction(SET_VISIBLE, { visible }),
};

export type MarketingOverlayState = { visible: boolean };

const initialState: MarketingOverlayState = { visible: false };

export const marketingOverlayReducer = (
  state = initialState,
  action: ReturnType<
    typeof MarketingOverlayReducerActions.setVisible | typeof AppStatusActions.changeArea
  >,
): MarketingOverlayState => {
  switch (action.type) {
    case SET_VISIBLE:
      return { visible: action.visible };
    case AppStatusActions.CHANGE_AREA:
      // A link can lead elsewhere before the overlay is drawn, and then nothing takes it back.
      return initialState;
    default:
      // Other actions get the same object back, so selectors see no change.
      return state;
  }
};

export const marketingOverlaySelector = {
  visible: (state: RootState) => state.ui.domain.marketingOverlay.visible,
};
