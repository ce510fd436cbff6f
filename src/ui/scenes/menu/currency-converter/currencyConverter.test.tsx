import { fireEvent, screen, waitFor } from '@testing-library/react';
import { openMainArea } from '~/app/testing/openMainArea';
import { prepareDevice } from '~/app/testing/startTestApp';
import { StorageKey } from '~/base/storage/StorageKey';
import { builtInCustomerSettings } from '~/core/customerSettings/customerSettingsReducer';
import localCustomerSettingsSaga from '~/core/customerSettings/localCustomerSettingsSaga';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { convertCurrencyResponseStub } from '~/mocks/stubs/currencies/convertCurrencyResponseStub';

const openConverter = AppNavigationActions.navigateOverlayRequest(
  SceneProcedures.currencyConverter(),
);

it('amounts are converted both ways, and the last currency is remembered', async () => {
  await prepareDevice({
    [StorageKey.CUSTOMER_ID]: 'karen',
    [StorageKey.CUSTOMER_SETTINGS]: { karen: builtInCustomerSettings },
  });
  const { send } = await openMainArea({ routines: [localCustomerSettingsSaga] });
  await send(openConverter);
  await screen.findByText('746.00 DKK');

  fireEvent.change(screen.getByLabelText('Euro'), { target: { value: '1.234,50' } });
  await screen.findByText('9209.37 DKK');
  for (const value of ['12,500', '12.500', '12,5']) {
    fireEvent.change(screen.getByLabelText('Euro'), { target: { value: '' } });
    await screen.findByText('746.00 DKK');
    fireEvent.change(screen.getByLabelText('Euro'), { target: { value } });
    await screen.findByText('93.25 DKK');
  }
  fireEvent.click(screen.getByRole('button', { name: 'Byt om på valutaerne' }));
  await screen.findByText('1.68 EUR');

  fireEvent.click(screen.getByTestId('currencySelector'));
  fireEvent.change(await screen.findByLabelText('Søg efter land eller valuta'), {
    target: { value: 'DOLLAR' },
  });
  await waitFor(() => expect(screen.queryByRole('button', { name: /^Japan/ })).toBeNull());
  fireEvent.click(await screen.findByRole('button', { name: /^USA/ }));
  await screen.findByText('1.81 USD');

  await send(AppNavigationActions.closeOverlay());
  await waitFor(() => expect(screen.queryByTestId('currencyInput')).toBeNull());
  await send(openConverter);
  await screen.findByText('690.00 DKK');
});

it('while the bank gives no currencies, one that was used before can be chosen', async () => {
  const { send } = await openMainArea({
    prepareBank: (bank) => bank.onGet(tarnTestEndpoints.LIST_CURRENCIES).reply(500),
  });
  const onSelectCurrency = jest.fn();
  const payload = { selectedCurrency: 'EUR', onSelectCurrency, latestCurrencies: ['USD'] };
  await send(
    AppNavigationActions.navigateRequest(MutedSceneProcedures.selectCurrencyScene(payload)),
  );
  await screen.findByText('Ingen resultater');
  fireEvent.click(await screen.findByRole('button', { name: /^USA/ }));
  expect(onSelectCurrency).toHaveBeenCalledWith('USD');
});

it('a currency without a rate does not keep the converter closed', async () => {
  await prepareDevice({
    [StorageKey.CUSTOMER_ID]: 'karen',
    [StorageKey.CUSTOMER_SETTINGS]: { karen: builtInCustomerSettings },
  });
  const { send, actions } = await openMainArea({
    routines: [localCustomerSettingsSaga],
    prepareBank: (bank) =>
      bank.onPost(tarnTestEndpoints.CONVERT_CURRENCY).reply(({ data }) => {
        const request = JSON.parse(data);
        return request.currencyCodeFrom === 'HRK'
          ? [400]
          : [200, convertCurrencyResponseStub(request)];
      }),
  });
  await send(openConverter);
  await screen.findByText('746.00 DKK');
  fireEvent.click(screen.getByRole('button', { name: 'Vælg valuta' }));
  fireEvent.click(await screen.findByRole('button', { name: /^Croatia/ }));
  await waitFor(() =>
    expect(actions.map(({ type }) => type)).toContain(ErrorHandlerActions.THROW_ERROR),
  );

  await send(AppNavigationActions.closeOverlay());
  await waitFor(() => expect(screen.queryByTestId('currencyInput')).toBeNull());
  await send(openConverter);
  await screen.findByText('746.00 DKK');
});
