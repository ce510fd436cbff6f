import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { GlobalErrorCode } from '~/api/errors/GlobalErrorCode';
import { VyxApiError } from '~/api/errors/VyxApiError';
import { queryClient } from '~/api/provider/queryClient';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import { openMainArea } from '~/app/testing/openMainArea';
import { assertExists } from '~/base/assertExists';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { N5MainTabNavigationRoutes } from '~/core/navigation/routeNames';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { getCustody, listHoldings } from '~/mocks/customer/custodies';
import { resetDemo } from '~/mocks/customer/keep';
import { dataContextMockSE } from '~/mocks/dataContext/dataContextMockSE';
import { DialogActions } from '~/ui/components/dialog/DialogActions';
import { dragApproveHandle } from '~/ui/components/swipe-approve/testing/dragApproveHandle';
import { FundTradeMode } from '~/ui/scenes/trading/shared/FundTradeMode';
import errorHandlerSaga from './errorHandlerSaga';

const press = async (name: string | RegExp) =>
  fireEvent.click(await screen.findByRole('button', { name }));

test('a half-filled order survives an outage, and is sent when the bank is back', async () => {
  const { actions, send } = await openMainArea({
    dataContext: dataContextMockSE,
    routines: [errorHandlerSaga],
  });
  const fund = listHoldings(getCustody('custody-savings')).filter(
    ({ securityType }) => securityType === 'FUND',
  );
  // Lists that lie beneath the order fail too.
  await send(
    AppNavigationActions.navigateTabRequest(N5MainTabNavigationRoutes.N5_INVESTMENT_OVERVIEW),
  );
  await send(AppNavigationActions.navigateRequest(SceneProcedures.fundListBuyScene()));
  await screen.findByText(assertExists(fund[0]).securityName);
  await send(
    AppNavigationActions.navigateOverlayRequest(
      SceneProcedures.fundTradeScene({
        fundTradeMode: FundTradeMode.BUY,
        securities: fund.slice(0, 1),
        onSuccessCallback: () => undefined,
      }),
    ),
  );
  await press(/7024183318/);

  const requests = jest
    .spyOn(assertExists(VyxApiProvider.api), 'request')
    .mockRejectedValue(new VyxApiError('No answer', GlobalErrorCode.UNKNOWN, undefined));
  await act(() => queryClient.refetchQueries({ type: 'active' }));
  expect(requests).toHaveBeenCalled();
  requests.mockRestore();

  // The custody account's own money pays.
  await press(/^Investeringssparkonto\W*7024183318/);
  await press(/Købsbeløb/);
  for (const digit of '250') {
    fireEvent.click(await screen.findByTestId(`numKeyboard${digit}`));
  }
  fireEvent.click(screen.getAllByTestId('rightButtonId')[0] as HTMLElement);
  await waitFor(() => expect(screen.getByRole('button', { name: /Købsbeløb.*250/ })).toBeTruthy());
  await press('Køb');
  dragApproveHandle();
  expect(await screen.findByText('Ordren er modtaget')).toBeTruthy();
  expect(actions.filter(({ type }) => type === DialogActions.SHOW_DIALOG_REQUEST)).toEqual([]);
  resetDemo();
});
