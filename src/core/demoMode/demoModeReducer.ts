import type { RootState } from '~/app/store/rootReducer';
import { createAction } from '~/base/createAction';

const ACTIVATE = 'demoModeReducer/ACTIVATE';

export const DemoModeActions = { activate: () => createAction(ACTIVATE) };

export type DemoModeState = { active: boolean };

const initialState: DemoModeState = { active: false };

export const demoModeReducer = (
  state = initialState,
  action: ReturnType<typeof DemoModeActions.activate>,
): DemoModeState => (action.type === ACTIVATE ? { active: true } : state);

export const demoModeSelector = {
  /** The customer chose the demo at the login. It lasts until the app starts anew. */
  active: (state: RootState) => state.ui.demoMode.active,
  /** Whether the app answers its own requests, for whatever reason. */
  isBackEndMocked: ({ api, ui }: RootState) =>
    ui.demoMode.active || api.vyx.mock || Boolean(api.functionalTest.functionalTestEnabled),
};
