import type { TinkCredential } from '~/api/types/tink';
import { createAction } from '~/base/createAction';

export const CREATE_TINK_CREDENTIALS_STATUS = 'tink-credentials/CREATE_TINK_STATUS';
export const RESET_TINK_CREDENTIALS_STATUS = 'tink-credentials/RESET_TINK_STATUS';

export const TinkCreateCredentialsActions = {
  createStatus: (credential: TinkCredential) =>
    createAction(CREATE_TINK_CREDENTIALS_STATUS, { credential }),
  resetStatus: () => createAction(RESET_TINK_CREDENTIALS_STATUS),
};

/** The login at another bank whose creation the customer is following. */
export type TinkCreateCredentialsState = { current?: TinkCredential };

const initialState: TinkCreateCredentialsState = {};

export const tinkCreateCredentialsReducer = (
  state = initialState,
  action: ReturnType<
    | typeof TinkCreateCredentialsActions.createStatus
    | typeof TinkCreateCredentialsActions.resetStatus
  >,
): TinkCreateCredentialsState => {
  switch (action.type) {
    case CREATE_TINK_CREDENTIALS_STATUS:
      return { current: action.credential };
    case RESET_TINK_CREDENTIALS_STATUS:
      return initialState;
    default:
      return state;
  }
};
