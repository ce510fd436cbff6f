import { createAction } from '~/app/store/createAction';
import type { RootState } from '~/app/store/rootReducer';

const SET_VISIBLE = 'marketingOverlayReducer/SET_VISIBLE';

export const MarketingOverlayReducerActions = {
  setVisible: (visible: boolean) => createAction(SET_VISIBLE, { visible }),
};

export type MarketingOverlayState = { visible: boolean };

const initialState: MarketingOverlayState = { visible: false };

export const marketingOverlayReducer = (
  state = initialState,
  action: ReturnType<typeof MarketingOverlayReducerActions.setVisible>,
): MarketingOverlayState => (action.type === SET_VISIBLE ? { visible: action.visible } : state);

export const marketingOverlaySelector = {
  visible: (state: RootState) => state.ui.domain.marketingOverlay.visible,
};
