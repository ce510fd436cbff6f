import { type TinkMarket, TinkSignupMode } from '~/api/types/tink';
import { createAction } from '~/base/createAction';

const SET_MODE = 'tinkSignupReducer/SET_MODE';
const RESET = 'tinkSignupReducer/RESET';

export const TinkSignupReducerActions = {
  setMode: (mode: TinkSignupMode) => createAction(SET_MODE, { mode }),
  reset: () => createAction(RESET),
} as const;

export type TinkSignupState = {
  mode: TinkSignupMode;
  provider?: object;
  credential?: object;
  market?: TinkMarket;
};

const initialState: TinkSignupState = { mode: TinkSignupMode.CREATE };

/** What the screens share that connect another bank. */
export const tinkSignupReducer = (
  state = initialState,
  action: ReturnType<
    typeof TinkSignupReducerActions.setMode | typeof TinkSignupReducerActions.reset
  >,
): TinkSignupState => {
  switch (action.type) {
    case SET_MODE:
      return { ...state, mode: action.mode };
    case RESET:
      return { ...initialState, market: state.market };
    default:
      return state;
  }
};
