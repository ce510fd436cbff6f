import {
  CREATE_TINK_CREDENTIALS_STATUS,
  RESET_TINK_CREDENTIALS_STATUS,
  type TinkCredentialsSagaActions,
} from '~/api/requests/aggregatedAccounts/TinkCredentialsSagaActions';
import type { TinkCredential } from '~/api/types/tink';
import type { RootState } from '~/app/store/rootReducer';

/** The login at another bank that the customer is following. */
export type TinkCreateCredentialsState = { current?: TinkCredential };

const initialState: TinkCreateCredentialsState = {};

export const tinkCreateCredentialsReducer = (
  state = initialState,
  action: ReturnType<
    | typeof TinkCredentialsSagaActions.createTinkCredentialStatus
    | typeof TinkCredentialsSagaActions.resetTinkCredentialStatus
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

export const tinkCreateCredentialsSelector = {
  current: ({ entities }: RootState) => entities.tinkCreateCredentials.current,
};
