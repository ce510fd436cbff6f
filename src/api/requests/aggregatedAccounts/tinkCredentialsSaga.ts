import type { Effect } from 'redux-saga/effects';
import { all, call, put, type SagaGenerator } from 'typed-redux-saga';
import { accountHoldersQueryCategory } from '~/api/queries/accountHolders/accountHoldersQueryCategory';
import { holdConsentCleanUp } from '~/api/queries/aggregatedAccounts/consentCleanUp';
import { tinkAccountHoldersQueryCategory } from '~/api/queries/aggregatedAccounts/useTinkAccountHolders';
import { tinkAccountsQueryCategory } from '~/api/queries/aggregatedAccounts/useTinkAccounts';
import { tinkCredentialsQueryCategory } from '~/api/queries/aggregatedAccounts/useTinkCredentials';
import { tinkProvidersQueryCategory } from '~/api/queries/aggregatedAccounts/useTinkProviders';
import type { ApiSagaContext } from '~/api/requests/ApiSagaContext';
import { AccountSagaActions } from '~/api/requests/accounts/AccountSagaActions';
import callApi from '~/api/requests/callApi';
import takeEveryApiRequest from '~/api/requests/takeEveryApiRequest';
import takeLatestApiRequest from '~/api/requests/takeLatestApiRequest';
import { TinkCredentialStatus, type TinkCredentialsPayload } from '~/api/types/tink';
import { assertExists } from '~/base/assertExists';
import { createOrRefreshConsent, findConsent, refreshConsent } from './consentSaga';
import { deleteConsentForProvider } from './deleteConsentForProvider';
import { pollTinkCredentialStatus } from './pollTinkCredentialStatus';
import * as actions from './TinkCredentialsSagaActions';

const { TinkCredentialsSagaActions } = actions;

const categories: readonly unknown[] = [
  accountHoldersQueryCategory,
  tinkAccountHoldersQueryCategory,
  tinkCredentialsQueryCategory,
  tinkProvidersQueryCategory,
  tinkAccountsQueryCategory,
];

/** All at once: some of these are made of the others, and would otherwise be made of old ones. */
const readAnew = ({ queryClient }: ApiSagaContext) =>
  queryClient.invalidateQueries({
    predicate: ({ queryKey }) => categories.includes(queryKey[0]),
  });

/** After silence, what has failed may be done all the same: the lists tell, and nobody waits for them. */
function* changeConnections<Result>(
  context: ApiSagaContext,
  change: () => SagaGenerator<Result, Effect>,
) {
  try {
    const result = yield* call(change);
    yield* call(readAnew, context);
    return result;
  } catch (error) {
    void readAnew(context);
    throw error;
  }
}

function* connect(context: ApiSagaContext, payload: TinkCredentialsPayload) {
  const { providerName, country, consentText, validMonths } = payload;
  const releaseCleanUp = holdConsentCleanUp();
  try {
    yield* call(createOrRefreshConsent, context, providerName, country, consentText, validMonths);
    return yield* call(() => context.vyxApi.createTinkCredentials(payload));
  } finally {
    releaseCleanUp();
  }
}

function* createTinkCredential(
  context: ApiSagaContext,
  { request }: ReturnType<typeof TinkCredentialsSagaActions.createTinkCredential>,
) {
  const { payload, resolve, reject } = request;
  function* createAndFollow() {
    const created = yield* call(connect, context, payload);
    const credential = yield* pollTinkCredentialStatus(context, created, payload.providerName);
    yield* put(TinkCredentialsSagaActions.createTinkCredentialSuccess(credential));
    return credential;
  }
  yield* callApi(() => changeConnections(context, createAndFollow), {
    successActionCreator: () => undefined,
    failedActionCreator: TinkCredentialsSagaActions.createTinkCredentialFailed,
    resolve,
    reject,
  });
}

function* reauthenticateTinkCredential(
  context: ApiSagaContext,
  { request }: ReturnType<typeof TinkCredentialsSagaActions.reauthenticateTinkCredentials>,
) {
  const { payload, resolve, reject } = request;
  const { providerName, country, consentText, validMonths } = payload;
  function* renewAndFollow() {
    const consent = assertExists(
      yield* call(findConsent, providerName, country, context),
      'Unable to find consent for existing credential',
    );
    yield* call(refreshConsent, consent, consentText, validMonths, context);
    const id = assertExists(payload.id);
    const renewed = yield* call(() => context.vyxApi.updateTinkCredentials({ ...payload, id }));
    const credential = yield* pollTinkCredentialStatus(context, renewed, providerName, false);
    yield* put(TinkCredentialsSagaActions.reauthenticateTinkCredentialsSuccess(credential));
    return credential;
  }
  yield* callApi(() => changeConnections(context, renewAndFollow), {
    successActionCreator: () => undefined,
    failedActionCreator: TinkCredentialsSagaActions.reauthenticateTinkCredentialsFailed,
    resolve,
    reject,
  });
}

/** Its failure is reported there, and ends the wait too. */
function* fetchAccountsOf(accountHolderId: string) {
  let settle = () => {};
  const settled = new Promise<void>((resolve) => {
    settle = resolve;
  });
  yield* put(
    AccountSagaActions.fetchAccountsRequest({
      payload: { accountHolderIds: [accountHolderId] },
      requestConfig: { cache: false },
      resolve: settle,
      reject: settle,
    }),
  );
  yield* call(() => settled);
}

export function* refreshTinkCredential(
  context: ApiSagaContext,
  { request }: ReturnType<typeof TinkCredentialsSagaActions.refreshTinkCredentials>,
) {
  const { payload: credential, resolve, reject } = request;
  function* refreshAndFollow() {
    const id = assertExists(credential.id);
    yield* call(() => context.vyxApi.refreshTinkCredentials(id));
    yield* pollTinkCredentialStatus(
      context,
      { ...credential, status: TinkCredentialStatus.UPDATING },
      credential.providerName,
      false,
    );
    yield* call(fetchAccountsOf, id);
    yield* put(TinkCredentialsSagaActions.refreshTinkCredentialsSuccess());
  }
  yield* callApi<void>(() => changeConnections(context, refreshAndFollow), {
    successActionCreator: () => undefined,
    failedActionCreator: TinkCredentialsSagaActions.refreshTinkCredentialsFailed,
    resolve,
    reject,
  });
}

function* deleteTinkCredential(
  context: ApiSagaContext,
  { request }: ReturnType<typeof TinkCredentialsSagaActions.deleteTinkCredential>,
) {
  const { payload: credential, resolve, reject } = request;
  function* disconnect() {
    const id = assertExists(credential.id);
    yield* call(deleteConsentForProvider, context, credential.providerName, id);
    const reply = yield* call(() => context.vyxApi.deleteTinkCredentials(id));
    yield* put(TinkCredentialsSagaActions.deleteTinkCredentialSuccess(reply));
    return reply;
  }
  yield* callApi(() => changeConnections(context, disconnect), {
    successActionCreator: () => undefined,
    failedActionCreator: TinkCredentialsSagaActions.deleteTinkCredentialFailed,
    resolve,
    reject,
  });
}

function* addSupplementalInformation(
  { vyxApi }: ApiSagaContext,
  {
    request,
  }: ReturnType<typeof TinkCredentialsSagaActions.addSupllementalInformationToTinkCredentials>,
) {
  const { payload, resolve, reject } = request;
  yield* callApi(() => vyxApi.addSupplementalInformationToTinkCredentials(payload), {
    successActionCreator:
      TinkCredentialsSagaActions.addSupllementalInformationToTinkCredentialsSuccess,
    failedActionCreator:
      TinkCredentialsSagaActions.addSupllementalInformationToTinkCredentialsFailed,
    resolve,
    reject,
  });
}

export default function* tinkCredentialsSaga(context: ApiSagaContext) {
  yield* all([
    takeLatestApiRequest(actions.CREATE_TINK_CREDENTIALS_REQUEST, createTinkCredential, context),
    takeEveryApiRequest(actions.DELETE_TINK_CREDENTIALS_REQUEST, deleteTinkCredential, context),
    takeEveryApiRequest(
      actions.REAUTHENTICATE_TINK_CREDENTIALS_REQUEST,
      reauthenticateTinkCredential,
      context,
    ),
    takeEveryApiRequest(actions.REFRESH_TINK_CREDENTIALS_REQUEST, refreshTinkCredential, context),
    takeEveryApiRequest(
      actions.ADD_SUPPLEMENTAL_INFORMATION_TINK_CREDENTIALS_REQUEST,
      addSupplementalInformation,
      context,
    ),
  ]);
}
