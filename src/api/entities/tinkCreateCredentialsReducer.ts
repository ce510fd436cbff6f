import {
  CREATE_TINK_CREDENTIALS_STATUS,
  RESET_TINK_CREDENTIALS_STATUS,
  type TinkCredentialsSagaActions,
} from '~/api/requests/aggregatedAccounts/TinkCredentialsSagaActions';
import type { TinkCredential } from '~/api/types/tink';
import type { RootState } from '~/app/store/rootReducer';

/** The login at another bank that the customer is following. */
export type TinkCreateCredentialsState = {
  current?: TinkCredential;
  /** Counts them: one that the customer has left for another is no longer shown. */
  flow: number;
};

const initialState: TinkCreateCredentialsState = { flow: 0 };

export const tinkCreateCredentialsReducer = (
  state = initialState,
  action: ReturnType<
    | typeof TinkCredentialsSagaActions.createTinkCredentialStatus
    | typeof TinkCredentialsSagaActions.resetTinkCredentialStatus
  >,
): TinkCreateCredentialsState => {
  switch (action.type) {
    case CREATE_TINK_CREDENTIALS_STATUS:
      return { ...state, current: action.credential };
    case RESET_TINK_CREDENTIALS_STATUS:
      return { flow: state.flow + 1 };
    default:
      return state;
  }
};

export const tinkCreateCredentialsSelector = {
  current: ({ entities }: RootState) => entities.tinkCreateCredentials.current,
  flow: ({ entities }: RootState) => entities.tinkCreateCredentials.flow,
};
