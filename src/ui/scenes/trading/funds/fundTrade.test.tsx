import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { templatePathToRegex } from '~/api/client/urls';
import { queryClient } from '~/api/provider/queryClient';
import { openMainArea } from '~/app/testing/openMainArea';
import { SceneType } from '~/content/dataContext/SceneType';
import { NAVIGATE_BACK_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { N5MainTabNavigationRoutes } from '~/core/navigation/routeNames';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { describeCustody, getCustody, listHoldings } from '~/mocks/customer/custodies';
import { resetDemo } from '~/mocks/customer/keep';
import { dataContextMockSE } from '~/mocks/dataContext/dataContextMockSE';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { dragApproveHandle } from '~/ui/components/swipe-approve/testing/dragApproveHandle';
import { FundTradeMode, type FundTradePayload } from '../shared/FundTradeMode';
import { FundPanelKey } from './panels/fundPanelConfigurations';

afterEach(resetDemo);

const getFunds = () =>
  listHoldings(getCustody('custody-savings')).filter(({ securityType }) => securityType === 'FUND');

const openTrade = async (
  payload: Omit<FundTradePayload, 'securities'>,
  count: number,
  prepareDemo = () => {},
) => {
  const app = await openMainArea({ dataContext: dataContextMockSE });
  const securities = getFunds().slice(0, count);
  prepareDemo();
  await app.send(
    AppNavigationActions.navigateOverlayRequest(
      SceneProcedures.fundTradeScene({ ...payload, securities }),
    ),
  );
  return app;
};

const press = async (name: string | RegExp) =>
  fireEvent.click(await screen.findByRole('button', { name }));

const enterAmount = async (digits: string) => {
  await press(/Købsbeløb/);
  for (const digit of digits) {
    fireEvent.click(await screen.findByTestId(`numKeyboard${digit}`));
  }
  fireEvent.click(screen.getAllByTestId('rightButtonId')[0] as HTMLElement);
  const entered = new RegExp(`Købsbeløb.*${digits}`);
  await waitFor(() => expect(screen.getByRole('button', { name: entered })).toBeTruthy());
};

test('a fund is bought with the money of its custody account, once there is enough', async () => {
  const onSuccessCallback = jest.fn();
  const { actions } = await openTrade({ fundTradeMode: FundTradeMode.BUY, onSuccessCallback }, 1);
  const custody = getCustody('custody-savings');
  const { cash } = custody;
  await press(/7024183318/);
  // The custody account's own money pays. Behind a dash, the header of the panel before names it too.
  await press(/(?<!- )7024183318/);
  custody.cash = 100;
  await enterAmount('250');
  await press('Køb');
  dragApproveHandle();
  // Whoever has read why is back where they came from.
  const errorConfig = expect.objectContaining(NAVIGATE_BACK_ERROR_CONFIG);
  await waitFor(() => expect(actions).toContainEqual(expect.objectContaining({ errorConfig })));
  expect(custody.cash).toBe(100);
  custody.cash = cash;
  // The handle slides back.
  await act(() => new Promise((resolve) => setTimeout(resolve, 1000)));
  dragApproveHandle();
  expect(await screen.findByText('Ordren er modtaget')).toBeTruthy();
  expect(onSuccessCallback).toHaveBeenCalledTimes(1);
  expect(custody.cash).toBeLessThan(cash - 200);
});

test('a sale from a custody account begins with all that it holds, and ends with its receipt', async () => {
  const onSuccessCallback = jest.fn();
  await openTrade(
    { fundTradeMode: FundTradeMode.SELL, selectedCustody: 'custody-savings', onSuccessCallback },
    2,
  );
  fireEvent.click(await screen.findByTestId(`panelHeader${FundPanelKey.QUANTITY}`));
  expect(await screen.findAllByText('100.00 %')).toHaveLength(2);
  await press('Sælg');
  dragApproveHandle();
  expect(await screen.findByText('Ordren er modtaget')).toBeTruthy();
  expect(getFunds()).toEqual([]);
  // However the customer closes the receipt.
  expect(onSuccessCallback).toHaveBeenCalledTimes(1);
  // The account is read anew, and holds nothing more to sell.
  await act(() => queryClient.refetchQueries());
  expect(screen.getByText('Ordren er modtaget')).toBeTruthy();
});

test.each([
  ['from a custody account that lacks one of them', 'custody-depot', 2, undefined],
  [
    'if only accounts of other kinds hold them',
    undefined,
    1,
    () => getCustody('custody-savings').holdings.clear(),
  ],
])('no funds are sold %s', async (_, selectedCustody, count, prepareDemo) => {
  const showModal = jest.spyOn(Dialog, 'showModal').mockResolvedValue({ id: 'RESOLVE' } as never);
  await openTrade({ fundTradeMode: FundTradeMode.SELL, selectedCustody }, count, prepareDemo);
  await waitFor(() =>
    expect(showModal).toHaveBeenCalledWith(expect.objectContaining({ title: 'Ikke tilladt' })),
  );
  // Whatever the customer answers, the sale is over.
  await waitFor(() => expect(screen.queryByTestId(SceneType.FUND_TRADE)).toBeNull());
});

test('a fund that is held in two parts has a row for each, and is sold as one', async () => {
  const { send } = await openMainArea({
    dataContext: dataContextMockSE,
    prepareBank: (bank) =>
      bank.onGet(templatePathToRegex(tarnTestEndpoints.LIST_SECURITIES)).reply(() => {
        const [fund] = getFunds();
        return [200, [fund, fund]];
      }),
  });
  const custodyAccount = describeCustody(getCustody('custody-savings'));
  await send(
    AppNavigationActions.navigateTabRequest(N5MainTabNavigationRoutes.N5_INVESTMENT_OVERVIEW),
  );
  await send(
    AppNavigationActions.navigateRequest(SceneProcedures.custodyScene({ custodyAccount })),
  );
  const [part, otherPart] = await screen.findAllByRole('checkbox');
  expect(otherPart).toBeTruthy();
  fireEvent.click(part as HTMLElement);
  await press('Sælg');
  fireEvent.click(await screen.findByTestId(`panelHeader${FundPanelKey.QUANTITY}`));
  expect(await screen.findAllByText('100.00 %')).toHaveLength(1);
});
