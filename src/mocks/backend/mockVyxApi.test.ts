import axios from 'axios';
import { TinkMarket } from '~/api/types/tink';
import { MockProfileId } from '~/dev/fakeLogin/MockProfileId';
import { createMockedVyxApi } from '~/mocks/testing/createMockedVyxApi';
import { mockAuthApi } from './authReplies';
import { createMockAdapter } from './createMockAdapter';
import { mockProfiles } from './mockProfiles';
import { mockRoutes } from './mockRoutes';
import { tarnTestEndpoints } from './tarnTestEndpoints';

beforeEach(() => {
  jest.spyOn(console, 'debug').mockImplementation();
});

const connection = {
  country: TinkMarket.DK,
  consentText: '',
  validMonths: 3,
  appUri: '',
  callbackUri: '',
};

test('every route leads to a path of the client', () => {
  const paths = mockRoutes.map(([, target]) =>
    typeof target === 'string' ? tarnTestEndpoints[target] : target,
  );
  expect(paths).not.toContain(undefined);
});

test('replies are copies: what a screen does to its data never reaches the next one', async () => {
  const { api } = createMockedVyxApi();
  const { selfServiceList } = await api.listSelfServiceAgreements();
  const list = async () =>
    (await api.listCustomerAccounts({ selfServiceAgreement: selfServiceList![0]! }))
      .accountList![0]!;
  const first = await list();
  const { accountName } = first;
  Object.assign(first, { accountName: 'changed' });
  expect((await list()).accountName).toBe(accountName);
});

test('a request without a route is told apart by its address', async () => {
  const { api } = createMockedVyxApi();
  await expect(api.request({ url: '/api/nowhere' })).rejects.toMatchObject({
    statusCode: 404,
    logId: '/api/nowhere',
  });
});

const follow = async (bank: string, code: string) => {
  const { api } = createMockedVyxApi();
  const provider = (await api.listTinkProviders()).providers.find(
    ({ displayName }) => displayName === bank,
  );
  const { id } = await api.createTinkCredentials({
    ...connection,
    providerName: provider!.name,
    fields: { code },
  });
  const states = [await api.getTinkCredentials(id!), await api.getTinkCredentials(id!)];
  return states.map(({ status }) => status);
};

test.each([
  ['Egelys Bank', '1234', ['UPDATING', 'UPDATED']],
  ['Egelys Bank', '0000', ['AUTHENTICATION_ERROR', 'AUTHENTICATION_ERROR']],
  [
    'Birkemose Sparekasse',
    '1234',
    ['AWAITING_SUPPLEMENTAL_INFORMATION', 'AWAITING_SUPPLEMENTAL_INFORMATION'],
  ],
  ['Havtorn Sparekasse', '1234', ['TEMPORARY_ERROR', 'TEMPORARY_ERROR']],
])('who logs in at %s with %s sees the states %j', async (bank, code, states) => {
  expect(await follow(bank, code)).toEqual(states);
});

test('every country has other banks', async () => {
  const { api } = createMockedVyxApi();
  const { providers } = await api.listTinkProviders({ market: TinkMarket.NO });
  expect(new Set(providers.map(({ market }) => market))).toEqual(
    new Set(Object.values(TinkMarket)),
  );
});

test.each([
  ['10203040506', false],
  ['11111111111', true],
])('the Norwegian account %s needs a KID: %s', async (accountNumber, isKidRequired) => {
  const { api } = createMockedVyxApi();
  const reply = await api.validateNorwegianAccountNumber({ accountNumber });
  const { accountNumberInformation } = reply.validateNorwegianAccountNumberResponse;
  expect(accountNumberInformation.isKidRequired).toBe(isKidRequired);
});

test('an unknown Norwegian account is refused with the title of the bank', async () => {
  const { httpInstance } = createMockedVyxApi();
  const body = { validateNorwegianAccountNumberRequest: { accountNumber: '99999999999' } };
  const path = tarnTestEndpoints.VALIDATE_NORWEGIAN_ACCOUNT_NUMBER;
  await expect(httpInstance.post(path, body)).rejects.toMatchObject({
    response: { status: 400, data: { title: 'TIASC002: Account number not found.' } },
  });
});

test('a transaction has the key that was asked for, special characters included', async () => {
  const { api } = createMockedVyxApi();
  const { commonData } = await api.getTransactionDetails('a b/c');
  expect(commonData.transactionCombinedKey).toBe('a b/c');
});

test('a chosen preference is in the next list', async () => {
  const { api } = createMockedVyxApi();
  const list = async () =>
    (await api.listCustomerPreferences({})).listCustomerPreferencesResponse.customerPreferencesList;
  await api.createCustomerPreferences({ customerPreferences: { name: 'theme', value: 'light' } });
  const id = (await list())!.at(-1)!.id;
  await api.updateCustomerPreferences({ customerPreferences: { id, value: 'dark' } });
  expect(await list()).toContainEqual(expect.objectContaining({ name: 'theme', value: 'dark' }));
});

test('a new one-time code can be asked for four times', async () => {
  const { httpInstance } = createMockedVyxApi();
  const statuses: number[] = [];
  for (let request = 0; request < 5; request += 1) {
    const { status } = await httpInstance.post(
      tarnTestEndpoints.GENERATE_NEXT_OTP_MESSAGE,
      {},
      { validateStatus: () => true },
    );
    statuses.push(status);
  }
  expect(statuses.indexOf(500)).toBe(4);
});

test('a profile changes replies of the table', async () => {
  const { api, adapter } = createMockedVyxApi();
  const profile = mockProfiles.find(({ id }) => id === MockProfileId.NON_CUSTOMER_DK);
  profile?.mockVyxApi?.(adapter);
  expect(await api.getUserInformation()).toEqual({ anonymisedId: '90059' });
  expect((await api.listSelfServiceAgreements()).selfServiceList).toHaveLength(4);
});

test('a login and its renewal get the same tokens', async () => {
  const instance = axios.create();
  mockAuthApi(createMockAdapter(instance));
  const [login, renewal] = [await instance.post('/Token', {}), await instance.post('/Token', {})];
  expect(login.data.access_token).toBeTruthy();
  expect(renewal.data).toEqual(login.data);
});
