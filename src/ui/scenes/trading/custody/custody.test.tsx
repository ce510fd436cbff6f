import { fireEvent, screen, waitFor, within } from '@testing-library/react';
import { templatePathToRegex } from '~/api/client/urls';
import { Country } from '~/api/types/Country';
import { type CustodySecurity, TradeOrderStatus, TradeOrderType } from '~/api/types/custody';
import { SecurityType } from '~/api/types/securities';
import { openMainArea } from '~/app/testing/openMainArea';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { closeOverlayButtonId } from '~/core/functionalTestIds';
import { globalActivitySelector } from '~/core/globalActivity/globalActivityReducer';
import globalActivitySaga from '~/core/globalActivity/globalActivitySaga';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { N5MainTabNavigationRoutes } from '~/core/navigation/routeNames';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { describeCustody, getCustody } from '~/mocks/customer/custodies';
import { resetDemo } from '~/mocks/customer/keep';
import { money } from '~/mocks/stubs/kit/amounts';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { TransactionTimeSpan } from '~/ui/scenes/trading/shared/transactionFilter';
import { filterCustodySecurities, sortCustodySecurities } from './securities/custodySecurities';
import { getTransactionDateRange } from './transactions/transactionDateRange';

afterEach(() => {
  resetDemo();
  jest.restoreAllMocks();
});

test.each([
  [TransactionTimeSpan.WEEK, '2024-03-24', '2024-03-31'],
  [TransactionTimeSpan.MONTH, '2024-02-29', '2024-03-31'],
  [TransactionTimeSpan.MONTH3, '2023-12-31', '2024-03-31'],
  [TransactionTimeSpan.YEAR, '2023-03-31', '2024-03-31'],
  [TransactionTimeSpan.CUSTOM, '2020-01-01', '2020-02-02'],
])('the period %s begins on %s', (timespan, startDate, endDate) => {
  const customDateRange = { startDate: '2020-01-01', endDate: '2020-02-02' };
  expect(
    getTransactionDateRange({ timespan, customDateRange }, new Date('2024-03-31T10:00:00Z')),
  ).toEqual({ startDate, endDate });
});

test('Swedish funds stand after all else; a search looks in name, currency and kind', () => {
  const security = (securityName: string, securityType: SecurityType, currencyCode: string) =>
    ({ securityName, securityType, price: { currencyCode } }) as CustodySecurity;
  const held = [
    security('Beta fund', SecurityType.FUND, 'SEK'),
    security('Zeta share', SecurityType.SHARE, 'SEK'),
    security('Alfa fund', SecurityType.FUND, 'EUR'),
  ];
  const names = (list: readonly CustodySecurity[]) => list.map(({ securityName }) => securityName);
  expect(names(sortCustodySecurities(held, Country.SE))).toEqual([
    'Zeta share',
    'Alfa fund',
    'Beta fund',
  ]);
  expect(names(sortCustodySecurities(held, Country.DK))).toEqual([
    'Alfa fund',
    'Beta fund',
    'Zeta share',
  ]);
  expect(names(filterCustodySecurities(held, 'sek'))).toEqual(['Beta fund', 'Zeta share']);
  expect(names(filterCustodySecurities(held, 'ALFA'))).toEqual(['Alfa fund']);
});

const openCustody = async (options?: Parameters<typeof openMainArea>[0]) => {
  const app = await openMainArea(options);
  await app.send(
    AppNavigationActions.navigateTabRequest(N5MainTabNavigationRoutes.N5_INVESTMENT_OVERVIEW),
  );
  await app.send(
    AppNavigationActions.navigateRequest(
      SceneProcedures.custodyScene({
        custodyAccount: describeCustody(getCustody('custody-depot')),
      }),
    ),
  );
  return app;
};

test('lists that the bank does not give are not called empty, and lead nobody away', async () => {
  const { actions } = await openCustody({
    prepareBank: (bank) => {
      for (const path of [
        tarnTestEndpoints.LIST_SECURITIES,
        tarnTestEndpoints.LIST_CUSTODY_TRADE_ORDERS,
        tarnTestEndpoints.LIST_CUSTODY_TRANSACTIONS,
      ]) {
        bank.onGet(templatePathToRegex(path)).reply(500);
      }
    },
  });
  expect(await screen.findAllByText('Fejl')).toHaveLength(3);
  expect(screen.queryByText(/^Ingen /)).toBeNull();
  const errors = actions.filter(({ type }) => /error/i.test(type));
  const unspoken = { errorConfig: { suppress: true } };
  expect(errors).toMatchObject([unspoken, unspoken, { errorConfig: NO_ACTION_ERROR_CONFIG }]);
});

const findOrder = async () =>
  screen.findByRole('button', { name: /10 stk.*Sælg.*Birkelund Pharma/ });

test('an order that the bank refuses to delete comes back, and the customer is told', async () => {
  let refuse = () => {};
  const { actions, store } = await openCustody({
    routines: [globalActivitySaga],
    prepareBank: (bank) =>
      bank.onDelete(templatePathToRegex(tarnTestEndpoints.DELETE_SECURITY_ORDER)).reply(
        () =>
          new Promise((resolve) => {
            refuse = () => resolve([400, { title: 'No' }]);
          }),
      ),
  });
  jest.spyOn(Dialog, 'showActionSheet').mockImplementation(async ({ actions: [, , deletion] }) => ({
    dialogId: 1,
    payload: { actionId: deletion?.id ?? '' },
  }));
  fireEvent.click(await screen.findByRole('button', { name: 'Ordrer' }));
  const row = (await findOrder()).parentElement as HTMLElement;
  fireEvent.click(within(row).getByRole('button', { name: 'Handlinger, Birkelund Pharma' }));
  await screen.findByText('Ingen aktive ordrer');
  // Another one that is deleted meanwhile would stay without a word.
  const isCovered = () => Boolean(globalActivitySelector.currentActivity(store.getState()));
  await waitFor(() => expect(isCovered()).toBe(true));
  refuse();
  await waitFor(() => expect(isCovered()).toBe(false));
  await findOrder();
  await waitFor(() =>
    expect(actions.map(({ type }) => type)).toContainEqual(expect.stringMatching(/error/i)),
  );
});

test('an expired order opens from its list, which leaves the custody account beneath', async () => {
  await openCustody();
  const press = async (text: string) => fireEvent.click(await screen.findByText(text));
  await press('Vis udløbne ordrer');
  await press('Udløbet');
  await screen.findByText('Ordrenummer');
  fireEvent.click(screen.getByTestId(closeOverlayButtonId));
  await waitFor(() => expect(screen.queryByText('Ordrenummer')).toBeNull());
  expect(screen.getByText('Vis udløbne ordrer')).toBeTruthy();
});

test('a transaction whose details can’t be read keeps its name, and its screen, which asks again', async () => {
  const { actions, send } = await openMainArea({
    prepareBank: (bank) =>
      bank
        .onGet(templatePathToRegex(tarnTestEndpoints.GET_SECURITY_TRANSACTION_DETAILS))
        .reply(500),
  });
  await send(
    AppNavigationActions.navigateOverlayRequest(
      SceneProcedures.securityTransactionDetails({
        transactionCombinedKey: '1',
        securityName: 'Birkelund Pharma',
      }),
    ),
  );
  await screen.findByText('Fejl');
  screen.getByText('Birkelund Pharma');
  const errors = actions.filter(({ type }) => /error/i.test(type));
  expect(errors).toMatchObject([{ errorConfig: { suppress: true } }]);
});

test('orders behind a page without any are found, and one for an amount has no number of pieces', async () => {
  const order = {
    tradeOrderCombinedKey: '1',
    securityName: 'Birkelund Pharma',
    isin: '',
    securityType: SecurityType.SHARE,
    tradeType: TradeOrderType.SELL,
    tradeAmount: money(4321, 'DKK'),
    status: TradeOrderStatus.ACTIVE,
  };
  await openCustody({
    prepareBank: (bank) => {
      const list = templatePathToRegex(tarnTestEndpoints.LIST_CUSTODY_TRADE_ORDERS);
      bank
        .onGet(list)
        .reply(({ params }) => [
          200,
          params['scrollKey.seq']
            ? { data: [order] }
            : { data: [], scrollKey: { seq: '1', tms: '2' } },
        ]);
    },
  });
  fireEvent.click(await screen.findByRole('button', { name: 'Ordrer' }));
  await screen.findByRole('button', { name: /^Sælg.*Birkelund Pharma.*4\.321,00 DKK/ });
});
