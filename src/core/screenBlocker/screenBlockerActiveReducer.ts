import type { RootState } from '~/app/store/rootReducer';
import { createAction } from '~/base/createAction';

const SET_ACTIVE = 'screenBlockerActiveReducer/SET_ACTIVE';

/** Only the routine puts this; everybody else asks with `ScreenBlockerSagaActions`. */
export const ScreenBlockerActiveReducerActions = {
  setActive: (active: boolean) => createAction(SET_ACTIVE, { active }),
};

export const screenBlockerActiveReducer = (
  state = true,
  action: ReturnType<typeof ScreenBlockerActiveReducerActions.setActive>,
): boolean => (action.type === SET_ACTIVE ? action.active : state);

export const screenBlockerActiveSelector = {
  active: (state: RootState) => state.ui.screenBlockerActive,
};
