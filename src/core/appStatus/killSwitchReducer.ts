import type { RootState } from '~/app/store/rootReducer';
import type { KillSwitchDocument } from '~/content/client/KillSwitchDocument';
import {
  type SitecoreApiSagaAction,
  SitecoreApiSagaActions,
} from '~/content/client/SitecoreApiSagaActions';

/** While on, the bank has stopped this version of the app; `error` tells the customer why. */
export type KillSwitchState = { on: false } | { on: true; error: KillSwitchDocument };

const initialState: KillSwitchState = { on: false };

export const killSwitchReducer = (
  state: KillSwitchState = initialState,
  action: SitecoreApiSagaAction,
): KillSwitchState => {
  if (action.type !== SitecoreApiSagaActions.KILL_SWITCH_SUCCESS) {
    return state;
  }
  return action.result.success ? { on: false } : { on: true, error: action.result.error };
};

export const killSwitchSelector = {
  error: (state: RootState): KillSwitchDocument | undefined =>
    state.ui.killSwitch.on ? state.ui.killSwitch.error : undefined,
};
