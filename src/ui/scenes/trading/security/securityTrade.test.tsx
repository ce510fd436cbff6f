import { notifyManager } from '@tanstack/react-query';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { AxiosError } from 'axios';
import { queryClient } from '~/api/provider/queryClient';
import { securityDetailsQueryCategory } from '~/api/queries/investment/useSecurityDetails';
import type { TradeOrderPayload } from '~/api/types/custody';
import { type SecurityDetails, SecurityOrderType } from '~/api/types/securities';
import errorHandlerSaga from '~/app/errors/errorHandlerSaga';
import { openMainArea } from '~/app/testing/openMainArea';
import { assertExists } from '~/base/assertExists';
import { SceneType } from '~/content/dataContext/SceneType';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { N5MainTabNavigationRoutes } from '~/core/navigation/routeNames';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { getCustody } from '~/mocks/customer/custodies';
import { resetDemo } from '~/mocks/customer/keep';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { dragApproveHandle } from '~/ui/components/swipe-approve/testing/dragApproveHandle';
import { SecurityTradeMode } from '../shared/SecurityTradeMode';
import { TradePanelObj } from './panels/TradePanel';

afterEach(() => {
  resetDemo();
  jest.restoreAllMocks();
});

const securityCombinedKey = 'DK-share-1';

const receive = async (): Promise<[number, object]> => [
  200,
  { bundleId: '7', bundleStatus: 'COMPLETED' },
];

const openOrder = async (securityTradeMode: SecurityTradeMode, answer = receive) => {
  const sent: TradeOrderPayload[] = [];
  const app = await openMainArea({
    routines: [errorHandlerSaga],
    prepareBank: (bank) =>
      bank.onPost(tarnTestEndpoints.CREATE_TRADE_ORDER).reply(({ data }) => {
        sent.push(JSON.parse(data));
        return answer();
      }),
  });
  await app.send(
    AppNavigationActions.navigateTabRequest(N5MainTabNavigationRoutes.N5_INVESTMENT_OVERVIEW),
    AppNavigationActions.navigateOverlayRequest(
      SceneProcedures.securityTradeScene({ securityCombinedKey, securityTradeMode }),
    ),
  );
  fireEvent.click(
    await screen.findByTestId(`panelHeader${TradePanelObj.TRADE_PANEL_CUSTODY_ACCOUNT}`),
  );
  fireEvent.click(await screen.findByRole('button', { name: /7024183300/ }));
  return { ...app, sent };
};

/** The topmost control of that name. Looking for roles takes long in so many screens. */
const press = async (name: string) => {
  const find = () => [screen.queryAllByLabelText(name), screen.queryAllByText(name)].flat().at(-1);
  fireEvent.click(await waitFor(() => assertExists(find())));
};

const isToBeApproved = () =>
  screen.queryByTestId('swipeToApproveHandle')?.closest('[aria-hidden="true"]') === null;

test('a customer sells what is held, once, and sees the receipt', async () => {
  const { sent } = await openOrder(SecurityTradeMode.SELL);
  const held = getCustody('custody-depot').holdings.get(securityCombinedKey);
  await press('+1');
  await press('Sælg');
  dragApproveHandle();
  dragApproveHandle();
  expect(await screen.findByText('Ordren er modtaget')).toBeTruthy();
  expect(sent).toEqual([
    expect.objectContaining({
      tradeType: 'SELL',
      securityCombinedKey,
      custodyAccountCombinedKey: 'custody-depot',
      orderType: SecurityOrderType.INSTANT,
    }),
  ]);
  expect(sent[0]?.quantity).toBeLessThanOrEqual(held ?? 0);
});

test('what one account holds is not sold from another that holds less', async () => {
  await openOrder(SecurityTradeMode.SELL);
  const savings = getCustody('custody-savings');
  savings.holdings.set(securityCombinedKey, 1);
  await act(() => queryClient.invalidateQueries());
  const isSaleOffered = () =>
    screen.getAllByText('Sælg').at(-1)?.closest('[aria-disabled="true"]') === null;
  await press('+1');
  expect(isSaleOffered()).toBe(true);
  const [accounts] = screen.getAllByLabelText(/^Vælg depot/);
  fireEvent.click(accounts as HTMLElement);
  fireEvent.click(await screen.findByRole('button', { name: new RegExp(savings.accountNumber) }));
  await waitFor(() => expect(isSaleOffered()).toBe(false));
});

test('an order that the bank never answers is sent once, and looked for among the orders', async () => {
  let decide = (_: unknown) => {};
  const showModal = jest
    .spyOn(Dialog, 'showModal')
    .mockReturnValue(new Promise((resolve) => (decide = resolve)) as never);
  const { sent } = await openOrder(SecurityTradeMode.BUY, async () => {
    throw new AxiosError('timeout of 60000ms exceeded', AxiosError.ECONNABORTED);
  });
  await press('Køb');
  dragApproveHandle();
  await waitFor(() =>
    expect(showModal).toHaveBeenCalledWith(
      expect.objectContaining({ title: 'Banken har ikke svaret endnu' }),
    ),
  );
  await waitFor(() => expect(screen.queryByTestId(SceneType.SECURITY_TRADE)).toBeNull());
  expect(sent).toHaveLength(1);

  const [orders] = showModal.mock.calls[0]?.[0].buttons ?? [];
  decide({ payload: { buttonId: orders?.id } });
  // Of the account from which the order was given.
  const order = (await screen.findByText(/10 stk/)).closest('[role="button"]');
  expect(order?.textContent).toMatch(/Sælg.*Birkelund Pharma/);
});

test('an order stays as it was sent while the bank answers', async () => {
  const { sent } = await openOrder(SecurityTradeMode.BUY, () => new Promise(() => {}));
  const isUntouchable = () =>
    screen.getByLabelText('Marked med limit').closest('[aria-hidden="true"]') !== null;
  await press('Køb');
  expect(isUntouchable()).toBe(false);
  dragApproveHandle();
  await waitFor(() => expect(sent).toHaveLength(1));
  expect(isUntouchable()).toBe(true);
});

test('an order that becomes one of another kind is to be looked at before it is approved', async () => {
  await openOrder(SecurityTradeMode.BUY);
  await press('Køb');
  await waitFor(() => expect(isToBeApproved()).toBe(true));
  await press('Marked med limit');
  await waitFor(() => expect(isToBeApproved()).toBe(false));
});

test('an order reads as it is sent, also once the exchange takes no more of its kind', async () => {
  const { sent } = await openOrder(SecurityTradeMode.BUY);
  await act(async () => {
    queryClient.setQueriesData<SecurityDetails>(
      { queryKey: [securityDetailsQueryCategory] },
      (details) =>
        details?.price && { ...details, supportedOrderTypes: [SecurityOrderType.LIMIT_ORDER] },
    );
  });
  // What is left is a press away.
  await waitFor(() => expect(screen.getAllByLabelText('Limitordre').length).toBeGreaterThan(0));
  expect(screen.getByText('Instant')).toBeTruthy();
  await press('Limitordre');
  await press('+1');
  await press('Køb');
  dragApproveHandle();
  await waitFor(() => expect(sent).toHaveLength(1));
  expect(sent[0]?.orderType).toBe(SecurityOrderType.LIMIT_ORDER);
});

const setPrice = (decimalValue: number) =>
  queryClient.setQueriesData<SecurityDetails>(
    { queryKey: [securityDetailsQueryCategory] },
    (details) =>
      details?.price && {
        ...details,
        price: {
          ...details.price,
          amount: { decimalValue, integerValue: decimalValue, noOfDecimals: 0 },
        },
      },
  );

test('a limit follows the price until the customer enters one, or approves the order', async () => {
  await openOrder(SecurityTradeMode.BUY);
  await press('Marked med limit');
  setPrice(130);
  await screen.findByText('130');
  await press('+1');
  await press('Køb');
  await waitFor(() => expect(isToBeApproved()).toBe(true));
  setPrice(135);
  await act(() => new Promise<void>((resolve) => notifyManager.schedule(resolve)));
  await press('130');
  fireEvent.click(await screen.findByTestId('numKeyboard1'));
  const [submit] = screen.getAllByTestId('rightButtonId');
  fireEvent.click(submit as HTMLElement);
  setPrice(1301);
  setPrice(140);
  expect(await screen.findByText('1.301')).toBeTruthy();
});
