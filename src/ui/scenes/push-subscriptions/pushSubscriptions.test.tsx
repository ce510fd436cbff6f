import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { templatePathToRegex } from '~/api/client/urls';
import { Country } from '~/api/types/Country';
import type { MessageSubscription } from '~/api/types/messageSubscriptions';
import { openMainArea } from '~/app/testing/openMainArea';
import { assertExists } from '~/base/assertExists';
import { SceneType } from '~/content/dataContext/SceneType';
import { AppStatusActions } from '~/core/appStatus/AppStatusActions';
import type { ErrorConfig } from '~/core/errors/ErrorHandlerActions';
import { leadsOn } from '~/core/errors/errorConfigs';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { navigationRef } from '~/core/navigation/navigationRef';
import { N5MainTabNavigationRoutes } from '~/core/navigation/routeNames';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { getAccount } from '~/mocks/customer/accounts';
import { DemoAccount } from '~/mocks/customer/DemoCustomer';
import { fallbackPaymentCategoryConfig } from './shared/pushNotificationCategories';
import { createSubscriptionEvents, isValidFeeAccount } from './subscriptionEvents';
import { createConfigFromSubscription } from './subscriptionRecords';

type Options = NonNullable<Parameters<typeof openMainArea>[0]>;

const openList = async (
  answers: readonly [status: number, body?: unknown][] = [],
  prepareBank?: Options['prepareBank'],
) => {
  const sent: unknown[] = [];
  const phone = [{ id: 'channel', type: 'APP', value: 'Phone', deviceId: 'phone' }];
  const app = await openMainArea({
    prepareBank: (bank) => {
      bank
        .onGet(tarnTestEndpoints.GET_MESSAGE_SUBSCRIPTIONS_CONTACT_CHANNELS)
        .reply(200, phone)
        .onGet(tarnTestEndpoints.LIST_MESSAGE_SUBSCRIPTIONS)
        .reply(200, [])
        .onPost(tarnTestEndpoints.ADD_MESSAGE_SUBSCRIPTIONS_EVENT)
        .reply(({ data }) => {
          sent.push(JSON.parse(data));
          return answers[sent.length - 1] ?? [200, []];
        });
      prepareBank?.(bank);
    },
  });
  await app.send(
    AppStatusActions.setDeviceId('phone'),
    AppNavigationActions.navigateTabRequest(N5MainTabNavigationRoutes.N5_MENU_TAB),
  );
  await app.send(
    AppNavigationActions.navigateRequest(SceneProcedures.pushNotificationsListScene()),
  );
  return { sent, actions: app.actions };
};

const press = async (name: string | RegExp) =>
  fireEvent.click(assertExists((await screen.findAllByRole('button', { name })).at(-1)));

const leaveSigning = async () => {
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(SceneType.SIGNING));
  await act(async () => navigationRef.goBack());
};

it.each<[string, [status: number, body?: unknown], () => Promise<void>]>([
  ['the bank has failed', [400], async () => {}],
  ['they haven’t signed', [200, [{ uri: '1', status: 'WAITING_FOR_SIGNING' }]], leaveSigning],
])('a customer asks to hear of an account, and again after %s', async (_, answer, endAttempt) => {
  const { sent } = await openList([answer, [200, []]]);
  await press(/^Saldo/);
  await press('Vælg konto');
  await press(new RegExp(getAccount(DemoAccount.SAVINGS).accountNumber));
  await press('Brug');
  await screen.findByText('Saldo under 1.000,00 DKK');
  expect(screen.getByRole('button', { name: 'Gem' }).getAttribute('aria-disabled')).toBe('true');

  fireEvent.click(screen.getByRole('switch', { name: 'Tilmeld' }));
  await press('Gem');
  await waitFor(() => expect(sent).toHaveLength(1));
  await endAttempt();
  await waitFor(() =>
    expect(screen.getByRole('button', { name: 'Gem' }).getAttribute('aria-disabled')).not.toBe(
      'true',
    ),
  );
  await press('Gem');
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Gem' })).toBeNull());
  const event = { contactChannelIdentifier: 'channel', accountCombinedKey: DemoAccount.SAVINGS };
  expect(sent[1]).toEqual([
    { ...event, eventType: 'BALANCE_LESS_THAN', amount: 1000 },
    { ...event, eventType: 'BALANCE_GREATER_THAN', amount: 20_000 },
  ]);
});

it('what has ended already is no reason not to end the others', async () => {
  const account = getAccount(DemoAccount.SAVINGS);
  const subscriptions = ['BALANCE_LESS_THAN', 'BALANCE_GREATER_THAN'].map((subscriptionType) => ({
    id: subscriptionType,
    subscriptionType,
    amount: 1000,
    contactChannelType: 'APP',
    contactChannelIdentifier: 'channel',
    debitor: account,
  }));
  const ended = new Set<string>();
  const asked: string[] = [];
  await openList([], (bank) =>
    bank
      .onGet(tarnTestEndpoints.LIST_MESSAGE_SUBSCRIPTIONS)
      .reply(200, subscriptions)
      .onDelete(templatePathToRegex(tarnTestEndpoints.REVOKE_MESSAGE_SUBSCRIPTION))
      .reply(({ url = '' }) => {
        asked.push(url);
        if (ended.has(url)) {
          return [404];
        }
        // Two at once are too many.
        if (asked.length === 2) {
          return [429];
        }
        ended.add(url);
        return ended.size === 1
          ? [200, { uri: '1', permissions: ['Delete'], status: 'COMPLETED' }]
          : [204];
      }),
  );
  await press(/^Saldo/);
  fireEvent.click(await screen.findByRole('switch', { name: 'Tilmeld' }));
  await press('Gem');
  await waitFor(() => expect(asked).toHaveLength(2));
  await waitFor(() =>
    expect(screen.getByRole('button', { name: 'Gem' }).getAttribute('aria-disabled')).not.toBe(
      'true',
    ),
  );
  await press('Gem');
  // While it is saved, and beneath an error, the button is away, too.
  await waitFor(() =>
    expect(navigationRef.getCurrentRoute()?.name).toBe(SceneType.PUSH_NOTIFICATIONS_LIST),
  );
  expect(ended.size).toBe(2);
});

it('a customer whose fee account can’t be read is asked for one in the same step, and not led away', async () => {
  const { sent, actions } = await openList([], (bank) =>
    bank.onGet(tarnTestEndpoints.GET_FEE_ACCOUNT).reply(503),
  );
  await press(/^Beskeder fra banken/);
  fireEvent.click(await screen.findByRole('switch', { name: 'Tilmeld' }));
  await press('Gem');
  await waitFor(() => expect(sent).toHaveLength(1));
  expect(sent[0]).toEqual([expect.objectContaining({ feeAccount: expect.any(String) })]);
  const reports = actions.flatMap((action) =>
    'errorConfig' in action ? [action.errorConfig as ErrorConfig] : [],
  );
  expect(reports.filter(leadsOn)).toEqual([]);
});

it('nobody is told that they hear of nothing while that can’t be read', async () => {
  await openList([], (bank) => bank.onGet(tarnTestEndpoints.LIST_MESSAGE_SUBSCRIPTIONS).reply(503));
  expect(await screen.findByText('Fejl')).toBeTruthy();
  expect(screen.queryByText('ikke tilmeldt')).toBeNull();
});

test('a subscription without a threshold belongs to its account all the same, and ends with the others', () => {
  const account = getAccount(DemoAccount.SAVINGS);
  const { accountCombinedKey, accountNumber, accountClearingNumber: clearingNumber } = account;
  const subscription = {
    subscriptionType: 'ELECTRONIC_GIRO_RECEIVED',
    debitor: { bankAccountNumber: { accountNumber, clearingNumber } },
  } as MessageSubscription;
  expect(createConfigFromSubscription([account], subscription)).toMatchObject({
    accountCombinedKey,
  });
});

test('events are grouped by their kinds, the last kind first, and only for thresholds that are set', () => {
  const watch = (accountCombinedKey: string, incoming: number, outgoing?: number) => ({
    category: 'paymentNotification' as const,
    accountCombinedKey,
    accountName: '',
    currencyCode: 'DKK',
    incomingPaymentsGreaterThan: incoming,
    outgoingPaymentsGreaterThan: outgoing,
  });
  const events = createSubscriptionEvents({
    category: fallbackPaymentCategoryConfig,
    contactChannelIdentifier: 'channel',
    configs: [watch('A', 1, 2), watch('B', 3, 4), watch('C', 5)],
  });
  expect(events.map(({ accountCombinedKey, amount }) => [accountCombinedKey, amount])).toEqual([
    ['A', 2],
    ['B', 4],
    ['A', 1],
    ['B', 3],
    ['C', 5],
  ]);
});

test.each([
  [Country.DK, 'dpar', true, true],
  [Country.DK, 'kkpd', true, false],
  [Country.NO, 'kkpd', true, true],
  [Country.NO, 'dpar', false, false],
] as const)('in %s, a %s account that is one’s own (%s) can pay: %s', (...row) => {
  const [country, productType, isPrimaryOwner, expected] = row;
  const account = getAccount(DemoAccount.SALARY);
  const ownerList = account.ownerList.map((owner) => ({ ...owner, isPrimaryOwner }));
  expect(isValidFeeAccount({ ...account, productType, ownerList }, country)).toBe(expected);
});
