export type TinkSignupState = {
  mode: number;
  provider?: object;
  credential?: object;
  market?: string;
};

const initialState: TinkSignupState = { mode: 0 };

export const tinkSignupReducer = (state = initialState): TinkSignupState => state;
