import { endCustomerSession } from '~/api/client/customerSession';
import { templatePathToRegex } from '~/api/client/urls';
import { tinkCreateCredentialsSelector } from '~/api/entities/tinkCreateCredentialsReducer';
import { queryClient } from '~/api/provider/queryClient';
import { getTinkCredentialQueryOptions } from '~/api/queries/aggregatedAccounts/useTinkCredentials';
import type { ApiRequestCreator } from '~/api/requests/ApiRequest';
import { ApiSagaActions } from '~/api/requests/ApiSagaActions';
import {
  TinkCredentialStatus,
  type TinkCredentialsPayload,
  TinkCredentialType,
  TinkMarket,
} from '~/api/types/tink';
import { createTestStore } from '~/app/testing/createTestStore';
import { assertExists } from '~/base/assertExists';
import { serializeError } from '~/content/tracking/serializeError';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { resetDemo } from '~/mocks/customer/keep';
import { getBankConsents } from '~/mocks/customer/other-banks/bankConsents';
import { listConnections } from '~/mocks/customer/other-banks/connections';
import { hasForm, providers } from '~/mocks/customer/other-banks/providers';
import { createMockedVyxApi } from '~/mocks/testing/createMockedVyxApi';
import consentSaga from './consentSaga';
import { TinkCredentialsSagaActions } from './TinkCredentialsSagaActions';
import tinkCredentialsSaga from './tinkCredentialsSaga';

const { createTinkCredential, reauthenticateTinkCredentials, deleteTinkCredential } =
  TinkCredentialsSagaActions;
const PASSWORD = 'hemmelig';
const WRONG_PASSWORD = '0000';

beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] }));
afterEach(() => {
  jest.useRealTimers();
  queryClient.clear();
  resetDemo();
});

const openBank = () => {
  const { api, adapter } = createMockedVyxApi();
  const context = { vyxApi: api, queryClient };
  const { store, actions } = createTestStore(
    () => consentSaga(context),
    () => tinkCredentialsSaga(context),
  );
  /** Gives the other bank time for all its states, and tells how the request has ended by then. */
  const ask = async <Payload, Result>(
    createRequest: ApiRequestCreator<Payload, Result>,
    payload: Payload,
  ) => {
    let outcome = 'open';
    const resolve = () => {
      outcome = 'done';
    };
    const reject = (error: unknown) => {
      outcome = String(error);
    };
    store.dispatch(createRequest({ payload, resolve, reject }));
    await jest.advanceTimersByTimeAsync(10_000);
    return outcome;
  };
  const listAnew = async () => {
    const list = queryClient.fetchQuery({ ...getTinkCredentialQueryOptions(api), staleTime: 0 });
    await jest.advanceTimersByTimeAsync(1000);
    return await list;
  };
  return { api, adapter, store, actions, ask, listAnew };
};

const logIn = (providerName: string, password = PASSWORD, id?: string): TinkCredentialsPayload => ({
  id,
  providerName,
  fields: { username: 'karen', password },
  country: TinkMarket.DK,
  consentText: 'Yes',
  validMonths: 3,
  appUri: '',
  callbackUri: '',
});

const getConnected = () => listConnections().map(({ providerName }) => providerName);
const getAllowed = () =>
  [...getBankConsents().values()].map(({ serviceProvider }) => serviceProvider.orgId);
const getConnection = () => assertExists(listConnections()[0]);
const newBank = assertExists(providers[2]).name;

it('a bank is connected together with the consent to read there', async () => {
  const { ask } = openBank();
  const before = getConnected();
  expect(await ask(createTinkCredential, logIn(newBank))).toBe('done');
  expect(getConnected()).toEqual([...before, newBank]);
  expect(getAllowed()).toEqual([...before, newBank]);
});

it.each([
  ['new at this bank', () => logIn(newBank, WRONG_PASSWORD), createTinkCredential],
  [
    'a second one at a connected bank',
    () => logIn(getConnection().providerName, WRONG_PASSWORD),
    createTinkCredential,
  ],
  [
    'renewed',
    () => logIn(getConnection().providerName, WRONG_PASSWORD, getConnection().id),
    reauthenticateTinkCredentials,
  ],
])('a refused login leaves connections and consents as they were: %s', async (_, get, request) => {
  const { ask } = openBank();
  const before = getConnected();
  expect(await ask(request, get())).toContain(TinkCredentialStatus.AUTHENTICATION_ERROR);
  expect(getConnected()).toEqual(before);
  expect(getAllowed()).toEqual(before);
});

it('a refused login that the aggregator removes by itself is told as refused, without the bank’s words', async () => {
  const { adapter, store, actions, ask } = openBank();
  const { DELETE_CONSENT, DELETE_TINK_CREDENTIALS } = tarnTestEndpoints;
  for (const path of [DELETE_CONSENT, DELETE_TINK_CREDENTIALS]) {
    adapter.onDelete(templatePathToRegex(path)).reply(404);
  }
  expect(await ask(createTinkCredential, logIn(newBank, WRONG_PASSWORD))).toContain(
    TinkCredentialStatus.AUTHENTICATION_ERROR,
  );
  const { statusPayload } = assertExists(tinkCreateCredentialsSelector.current(store.getState()));
  const errors = actions.flatMap((action) => ('error' in action ? [action.error] : []));
  expect(errors).toHaveLength(1);
  expect(JSON.stringify(serializeError(errors))).not.toContain(assertExists(statusPayload));
});

it('disconnecting ends the consent too, and can be tried again after a failure', async () => {
  const { api, ask } = openBank();
  const connection = getConnection();
  const [, ...others] = getConnected();
  jest.spyOn(api, 'deleteTinkCredentials').mockRejectedValueOnce(new Error('no network'));
  expect(await ask(deleteTinkCredential, connection)).toContain('no network');
  expect(getConnected()).toContain(connection.providerName);
  expect(getAllowed()).toEqual(others);

  expect(await ask(deleteTinkCredential, connection)).toBe('done');
  expect(getConnected()).toEqual(others);
  expect(getAllowed()).toEqual(others);
});

it('nobody logs in at a new bank whose consent is refused', async () => {
  const { api, ask } = openBank();
  jest.spyOn(api, 'createConsent').mockRejectedValue(new Error('refused'));
  const login = jest.spyOn(api, 'createTinkCredentials');
  expect(await ask(createTinkCredential, logIn(newBank))).toContain('refused');
  expect(login).not.toHaveBeenCalled();
});

it('a login is renewed on the earlier consent if that can’t be renewed, which the customer is told', async () => {
  const { api, actions, ask } = openBank();
  const refusal = new Error('refused');
  jest.spyOn(api, 'updateConsent').mockRejectedValue(refusal);
  const { providerName, id } = getConnection();
  expect(await ask(reauthenticateTinkCredentials, logIn(providerName, PASSWORD, id))).toBe('done');
  expect(actions).toContainEqual(ApiSagaActions.unhandledError(refusal));
});

it.each(['deleteConsent', 'deleteTinkCredentials'] as const)(
  'a leftover takes no other bank away when the bank refuses: %s',
  async (deletion) => {
    const { api, ask, listAnew } = openBank();
    const before = getConnected();
    jest.spyOn(api, deletion).mockRejectedValue(new Error('refused'));
    expect(await ask(createTinkCredential, logIn(newBank, WRONG_PASSWORD))).toContain(
      TinkCredentialStatus.AUTHENTICATION_ERROR,
    );
    expect((await listAnew()).map(({ providerName }) => providerName)).toEqual(before);
  },
);

it('a Mobile BankID that ran out is asked for again, unseen by the customer', async () => {
  const { api, actions, ask } = openBank();
  const status = TinkCredentialStatus.TEMPORARY_ERROR;
  const type = TinkCredentialType.MOBILE_BANKID;
  const ranOut = { providerName: newBank, type, status };
  jest.spyOn(api, 'getTinkCredentials').mockImplementationOnce(async (id) => ({ ...ranOut, id }));
  const refresh = jest.spyOn(api, 'refreshTinkCredentials');
  expect(await ask(createTinkCredential, logIn(newBank))).toBe('done');
  expect(refresh).toHaveBeenCalledTimes(1);
  expect(JSON.stringify(actions)).not.toContain(status);
});

it('keeps nothing that was typed to log in, though the aggregator repeats it', async () => {
  const { api, store, ask, listAnew } = openBank();
  const { fields } = logIn(newBank);
  const [status, type] = [TinkCredentialStatus.UPDATED, TinkCredentialType.PASSWORD];
  const repeated = { id: '1', providerName: newBank, type, status, fields };
  jest.spyOn(api, 'getTinkCredentials').mockResolvedValue(repeated);
  jest.spyOn(api, 'listTinkCredentials').mockResolvedValue({ credentials: [repeated] });
  expect(await ask(createTinkCredential, logIn(newBank))).toBe('done');
  expect(await listAnew()).toHaveLength(1);
  const cached = queryClient.getQueryCache().getAll();
  expect(JSON.stringify([store.getState(), cached.map(({ state }) => state)])).not.toContain(
    PASSWORD,
  );
});

it('a list that is read during a sign-up leaves its consent alone; a broken off one is cleaned up', async () => {
  const { api, ask, listAnew } = openBank();
  let breakOff = (_: Error) => {};
  jest.spyOn(api, 'createTinkCredentials').mockReturnValueOnce(
    new Promise((_, reject) => {
      breakOff = reject;
    }),
  );
  expect(await ask(createTinkCredential, logIn(newBank))).toBe('open');
  await listAnew();
  expect(getAllowed()).toContain(newBank);

  breakOff(new Error('no network'));
  await jest.advanceTimersByTimeAsync(0);
  await listAnew();
  expect(getAllowed()).toEqual(getConnected());
});

/** Its login waits for a code without end. */
const findBankWithCode = () => {
  const connected = getConnected();
  const isAskingForCode = ({ name }: { readonly name: string }) =>
    hasForm(name, 'mobileCode') && !connected.includes(name);
  return assertExists(providers.find(isAskingForCode)).name;
};

it('after a logout nobody asks on how a login at another bank goes', async () => {
  const { api, store, ask } = openBank();
  expect(await ask(createTinkCredential, logIn(findBankWithCode()))).toBe('open');
  const follow = jest.spyOn(api, 'getTinkCredentials');
  endCustomerSession();
  await jest.advanceTimersByTimeAsync(10_000);
  expect(follow).not.toHaveBeenCalled();
  expect(tinkCreateCredentialsSelector.current(store.getState())?.status).toBeUndefined();
});

it('a login that still waits for its code is not shown once the customer has begun another', async () => {
  const { store, ask } = openBank();
  const left = findBankWithCode();
  expect(await ask(createTinkCredential, logIn(left))).toBe('open');
  expect(tinkCreateCredentialsSelector.current(store.getState())?.providerName).toBe(left);

  const connection = getConnection();
  store.dispatch(TinkCredentialsSagaActions.resetTinkCredentialStatus());
  await ask(TinkCredentialsSagaActions.refreshTinkCredentials, connection);
  expect(tinkCreateCredentialsSelector.current(store.getState())?.id).toBe(connection.id);
});
