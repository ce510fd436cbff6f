import { fireEvent, screen, waitFor } from '@testing-library/react';
import { queryClient } from '~/api/provider/queryClient';
import { securityDetailsQueryCategory } from '~/api/queries/investment/useSecurityDetails';
import type { TradeOrderPayload } from '~/api/types/custody';
import { type SecurityDetails, SecurityOrderType } from '~/api/types/securities';
import { openMainArea } from '~/app/testing/openMainArea';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { getCustody } from '~/mocks/customer/custodies';
import { resetDemo } from '~/mocks/customer/keep';
import { dragApproveHandle } from '~/ui/components/swipe-approve/testing/dragApproveHandle';
import { SecurityTradeMode } from '../shared/SecurityTradeMode';
import { TradePanelObj } from './panels/TradePanel';

afterEach(resetDemo);

const securityCombinedKey = 'DK-share-1';

const openOrder = async (securityTradeMode: SecurityTradeMode) => {
  const sent: TradeOrderPayload[] = [];
  const app = await openMainArea({
    prepareBank: (bank) =>
      bank.onPost(tarnTestEndpoints.CREATE_TRADE_ORDER).reply(({ data }) => {
        sent.push(JSON.parse(data));
        return [200, { bundleId: '7', bundleStatus: 'COMPLETED' }];
      }),
  });
  await app.send(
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

const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }));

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

test('a limit follows the price until the customer enters one', async () => {
  await openOrder(SecurityTradeMode.BUY);
  await press('Marked med limit');
  setPrice(130);
  fireEvent.click(await screen.findByRole('button', { name: /Limit.*130/ }));
  fireEvent.click(await screen.findByTestId('numKeyboard1'));
  const [submit] = screen.getAllByTestId('rightButtonId');
  fireEvent.click(submit as HTMLElement);
  setPrice(1301);
  setPrice(140);
  await waitFor(() => expect(screen.getByRole('button', { name: /Limit.*1\.301/ })).toBeTruthy());
});
