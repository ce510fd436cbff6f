import {
  type TinkCredential,
  type TinkMarket,
  type TinkProvider,
  TinkSignupMode,
} from '~/api/types/tink';
import type { RootState } from '~/app/store/rootReducer';
import { assertExists } from '~/base/assertExists';
import { createAction } from '~/base/createAction';

const SET_MODE = 'tinkSignupReducer/SET_MODE';
const SET_PROVIDER = 'tinkSignupReducer/SET_PROVIDER';
const SET_CREDENTIAL = 'tinkSignupReducer/SET_CREDENTIAL';
const SET_MARKET = 'tinkSignupReducer/SET_MARKET';
const SET_VALUES = 'tinkSignupReducer/SET_VALUES';
const RESET = 'tinkSignupReducer/RESET';

export type TinkSignupState = {
  mode: TinkSignupMode;
  /** The other bank that is being connected. */
  provider?: TinkProvider;
  /** The connection that is being renewed or read anew. */
  credential?: TinkCredential;
  /** Whose banks are listed. */
  market?: TinkMarket;
};

export const TinkSignupReducerActions = {
  setMode: (mode: TinkSignupMode) => createAction(SET_MODE, { mode }),
  setProvider: (provider: TinkProvider) => createAction(SET_PROVIDER, { provider }),
  setCredential: (credential: TinkCredential) => createAction(SET_CREDENTIAL, { credential }),
  setMarket: (market: TinkMarket) => createAction(SET_MARKET, { market }),
  setValues: (values: Partial<TinkSignupState>) => createAction(SET_VALUES, { values }),
  reset: () => createAction(RESET),
} as const;

type TinkSignupAction = ReturnType<
  (typeof TinkSignupReducerActions)[keyof typeof TinkSignupReducerActions]
>;

const initialState: TinkSignupState = { mode: TinkSignupMode.CREATE };

/** What the screens share that connect another bank. */
export const tinkSignupReducer = (
  state = initialState,
  action: TinkSignupAction,
): TinkSignupState => {
  switch (action.type) {
    case SET_MODE:
      return { ...state, mode: action.mode };
    case SET_PROVIDER:
      return { ...state, provider: action.provider };
    case SET_CREDENTIAL:
      return { ...state, credential: action.credential };
    case SET_MARKET:
      return { ...state, market: action.market };
    case SET_VALUES:
      return { ...state, ...action.values };
    case RESET:
      return { ...initialState, market: state.market };
    default:
      return state;
  }
};

const getState = ({ ui }: RootState) => ui.domain.tinkSignup;

export const tinkSignupSelector = {
  mode: (state: RootState) => assertExists(getState(state).mode, 'No mode specified'),
  provider: (state: RootState) => assertExists(getState(state).provider, 'No provider specified'),
  chosenProvider: (state: RootState) => getState(state).provider,
  market: (state: RootState) => assertExists(getState(state).market, 'No market specified'),
  credential: (state: RootState) => getState(state).credential,
};
