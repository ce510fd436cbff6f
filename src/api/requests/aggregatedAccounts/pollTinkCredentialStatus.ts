import { all, call, delay, put, select } from 'typed-redux-saga';
import { followCustomerSession } from '~/api/client/customerSession';
import { tinkCreateCredentialsSelector } from '~/api/entities/tinkCreateCredentialsReducer';
import { TinkCredentialStatusError } from '~/api/errors/TinkCredentialStatusError';
import { withoutLogin } from '~/api/queries/aggregatedAccounts/withoutLogin';
import type { ApiSagaContext } from '~/api/requests/ApiSagaContext';
import { type TinkCredential, TinkCredentialStatus, TinkCredentialType } from '~/api/types/tink';
import { createLogger } from '~/base/createLogger';
import { deleteConsentForProvider } from './deleteConsentForProvider';
import { TinkCredentialsSagaActions } from './TinkCredentialsSagaActions';

const logger = createLogger('pollTinkCredentialStatus');

const POLL_INTERVAL = 2000;

const { CREATED, UPDATED, AUTHENTICATION_ERROR, TEMPORARY_ERROR, PERMANENT_ERROR } =
  TinkCredentialStatus;

const failedStatuses: readonly TinkCredentialStatus[] = [
  AUTHENTICATION_ERROR,
  TEMPORARY_ERROR,
  PERMANENT_ERROR,
];
/** A login with a Mobile BankID that stopped here goes on when it is asked for again. */
const restartedStatuses: readonly TinkCredentialStatus[] = [
  CREATED,
  AUTHENTICATION_ERROR,
  TEMPORARY_ERROR,
];

/** Once the customer has begun another login, the screens follow that one. */
function* publish(credential: TinkCredential, flow: number) {
  if (flow === (yield* select(tinkCreateCredentialsSelector.flow))) {
    yield* put(TinkCredentialsSagaActions.createTinkCredentialStatus(credential));
  }
}

/** Whatever comes of it, the customer hears why the login has failed. What is left, the next list deletes. */
function* deleteFailed({ vyxApi }: ApiSagaContext, id: string) {
  try {
    yield* call(() => vyxApi.deleteTinkCredentials(id));
  } catch (error) {
    logger.warn('A failed connection is left', error);
  }
}

function* followLogin(
  context: ApiSagaContext,
  credential: TinkCredential,
  providerName: string,
  isDeletedOnFailure: boolean,
  flow: number,
) {
  const { vyxApi } = context;
  const assertLoggedIn = followCustomerSession();
  let current = credential;
  while (current.status !== UPDATED && current.id) {
    const { id } = current;
    yield* delay(POLL_INTERVAL);
    assertLoggedIn();
    current = withoutLogin(yield* call(() => vyxApi.getTinkCredentials(id)));
    const { status, type } = current;
    if (!status) {
      continue;
    }
    const isMobileBankId = type === TinkCredentialType.MOBILE_BANKID;
    if (isMobileBankId && restartedStatuses.includes(status)) {
      yield* call(() => vyxApi.refreshTinkCredentials(id));
      continue;
    }
    const hasFailed = !isMobileBankId && failedStatuses.includes(status);
    if (hasFailed && current.id && isDeletedOnFailure) {
      yield* all([
        call(deleteFailed, context, id),
        call(deleteConsentForProvider, context, providerName, id),
      ]);
    }
    yield* publish(current, flow);
    if (hasFailed) {
      throw new TinkCredentialStatusError(status);
    }
  }
  yield* publish(current, flow);
  return current;
}

/**
 * Follows a login at another bank until its data is there, and publishes every state on the way.
 * One that fails is deleted, with what allowed it, unless it worked before. Some wait for the customer
 * without end: a logout ends that, too.
 */
export function* pollTinkCredentialStatus(
  context: ApiSagaContext,
  credential: TinkCredential,
  providerName: string,
  isDeletedOnFailure = true,
) {
  const flow = yield* select(tinkCreateCredentialsSelector.flow);
  const login = withoutLogin(credential);
  try {
    return yield* followLogin(context, login, providerName, isDeletedOnFailure, flow);
  } catch (error) {
    if (!(error instanceof TinkCredentialStatusError)) {
      // Nobody hears any more how it goes on: the last state would look as if it were still so.
      yield* publish({ ...login, status: undefined }, flow);
    }
    throw error;
  }
}
