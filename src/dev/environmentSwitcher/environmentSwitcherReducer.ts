/*
 * Holds the flag that tells whether the switcher is open. It starts closed, and the submit handler
 * closes it after setting the environment.
 */
import type { RootState } from '~/app/store/rootReducer';
import { createAction } from '~/base/createAction';

const OPEN = 'environmentSwitcherReducer/open';
const CLOSE = 'environmentSwitcherReducer/close';

export const EnvironmentSwitcherReducerActions = {
  OPEN,
  open: () => createAction(OPEN),
  close: () => createAction(CLOSE),
} as const;

export type EnvironmentSwitcherState = { open: boolean };

const initialState: EnvironmentSwitcherState = { open: false };

export const environmentSwitcherReducer = (
  state = initialState,
  action: ReturnType<
    typeof EnvironmentSwitcherReducerActions.open | typeof EnvironmentSwitcherReducerActions.close
  >,
): EnvironmentSwitcherState => {
  switch (action.type) {
    case OPEN:
      return { open: true };
    case CLOSE:
      return { open: false };
    // Other reducers' actions arrive here too; returning the same object tells subscribers that
    // nothing changed.
    default:
      return state;
  }
};

export const environmentSwitcherStatusSelector = {
  open: (state: RootState) => state.ui.environmentSwitcher.open,
};
