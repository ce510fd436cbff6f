import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { queryClient } from '~/api/provider/queryClient';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import { openMainArea } from '~/app/testing/openMainArea';
import { assertExists } from '~/base/assertExists';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';

afterEach(() => jest.restoreAllMocks());

const payload = { tradeOrderCombinedKey: '7' };

const order = (quantity: number) => ({
  expirationDate: '2030-01-31',
  quantity: { decimalValue: quantity },
  limitPrice: { amount: { decimalValue: 100 }, currencyCode: 'USD' },
  // Of the account that pays.
  currency: 'DKK',
});

test('of an order carried out in part meanwhile, only the rest is ordered at the new limit', async () => {
  const { send } = await openMainArea();
  const api = assertExists(VyxApiProvider.api);
  const read = jest.spyOn(api, 'getSecurityOrderDetails').mockResolvedValue(order(10) as never);
  const edit = jest.spyOn(api, 'editSecurity').mockResolvedValue([] as never);
  await send(
    AppNavigationActions.navigateOverlayRequest(SceneProcedures.securityOrderEdit(payload)),
  );
  fireEvent.click(await screen.findByText('Beløbsgrænse'));
  fireEvent.click(await screen.findByTestId('numKeyboard1'));
  fireEvent.click(screen.getAllByTestId('rightButtonId')[0] as HTMLElement);
  await screen.findByText('1.001,00 USD');
  read.mockResolvedValue(order(4.5) as never);
  await act(() => queryClient.invalidateQueries());
  await screen.findByText('4,5');
  fireEvent.click(screen.getByText('Gem'));
  await waitFor(() =>
    expect(edit).toHaveBeenCalledWith(expect.objectContaining({ quantity: 4.5, limit: 1001 })),
  );
  await screen.findByText('Dine ændringer er gemt');
  // Beneath the receipt, the form would change an order that is no longer there.
  await waitFor(() => expect(screen.queryByText('Gem')).toBeNull());
});
