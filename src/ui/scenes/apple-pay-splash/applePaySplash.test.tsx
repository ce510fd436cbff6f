import { act, fireEvent, render, screen } from '@testing-library/react';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';
import { AuthApi } from '~/api/auth/AuthApi';
import { queryClient } from '~/api/provider/queryClient';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import { GlobalActivityContainer } from '~/app/overlays/GlobalActivityContainer';
import { createTestStore } from '~/app/testing/createTestStore';
import { prepareDevice } from '~/app/testing/startTestApp';
import { TestPhone } from '~/app/testing/TestPhone';
import { StorageKey } from '~/base/storage/StorageKey';
import { getSecurely } from '~/base/storage/secureDeviceStorage';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { LocaleReducerActions } from '~/content/locale/localeReducer';
import { AppArea } from '~/core/appStatus/AppArea';
import { AppStatusActions } from '~/core/appStatus/AppStatusActions';
import { FeatureFlagsAction } from '~/core/featureFlags/featureFlagsReducer';
import { LOGIN_MAIN_ACTIVITY_ID } from '~/core/globalActivity/activityIds';
import globalActivitySaga from '~/core/globalActivity/globalActivitySaga';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import { paymentCardStub } from '~/mocks/stubs/cards/paymentCards';
import { createMockedVyxApi } from '~/mocks/testing/createMockedVyxApi';
import { wallet } from '~/platform/wallet/wallet';
import { N5AuthNavigationContainer } from '~/ui/navigation5/auth/N5AuthNavigationContainer';
import navigationSaga from '~/ui/navigation5/navigationSaga';
import { handleApplePaySplashScreenFlow } from './shared/handleApplePaySplashScreenFlow';
import { getEarlierShowings } from './shared/splashShowings';

const card = paymentCardStub({
  tokens: [],
  enrollments: [],
  inAppWallets: [{ type: 'APPLE_PAY' }],
});
const foreignCard = paymentCardStub({ userIsCardOwner: false, maskedCardNumber: '9999' });

const startStep = async () => {
  await prepareDevice({});
  queryClient.clear();
  const { api } = createMockedVyxApi();
  const authApi = new AuthApi({ baseUrl: 'https://auth.invalid', defaultHeaders: {} }, 'client');
  Object.assign(VyxApiProvider, { api, authApi });
  const { store, run } = createTestStore(navigationSaga, globalActivitySaga);
  store.dispatch(SitecoreApiSagaActions.dataContextSuccess(dataContextMockDK));
  store.dispatch(LocaleReducerActions.setLocale('da-DK'));
  store.dispatch(FeatureFlagsAction.setFlags({ SsnPinLogin: false }));
  store.dispatch(AppStatusActions.changeArea(AppArea.AUTH));
  render(
    <TestPhone>
      <Provider store={store}>
        <VyxApiProvider>
          <N5AuthNavigationContainer />
          <GlobalActivityContainer />
        </VyxApiProvider>
      </Provider>
    </TestPhone>,
  );
  await act(async () => {});
  const start = () => {
    // Only the step itself asks for the phone: screens are drawn for a browser here.
    const platform = jest.replaceProperty(Platform, 'OS', 'ios');
    const step = run(handleApplePaySplashScreenFlow, LOGIN_MAIN_ACTIVITY_ID);
    return { step, platform };
  };
  return { api, start };
};

test('a card is added to the wallet, once the bank lists it there, and the login goes on', async () => {
  const { api, start } = await startStep();
  jest.spyOn(wallet, 'canAddPaymentCard').mockResolvedValue(true);
  jest
    .spyOn(wallet, 'getWalletData')
    .mockResolvedValue({ certificates: ['a'], nonce: 'b', nonceSignature: 'c' });
  jest.spyOn(wallet, 'activateCard').mockResolvedValue(true);
  const enrol = jest.spyOn(api, 'enrollApplePay').mockResolvedValue(undefined);
  const list = jest.spyOn(api, 'listPaymentCards');
  list.mockResolvedValue({ cards: [foreignCard, card] });
  const { step, platform } = start();

  const button = await screen.findByRole('button', { name: 'Føj til Apple Wallet' });
  platform.restore();
  expect(screen.queryByText('9999')).toBeNull();
  expect(await getSecurely(StorageKey.APPLE_PAY_SPLASH_SCREEN)).toMatchObject({ shownCount: 1 });

  const [token] = paymentCardStub().tokens;
  const addedCard = { ...card, tokens: token ? [token] : [], enrollments: ['APPLE_PAY' as const] };
  list.mockResolvedValueOnce({ cards: [card] }).mockResolvedValue({ cards: [addedCard] });
  fireEvent.click(button);
  await screen.findByRole('heading', { name: 'Du är klar!' });
  expect(enrol).toHaveBeenCalledWith(
    expect.objectContaining({ cardCombinedKey: card.cardCombinedKey, nonce: 'b' }),
  );

  fireEvent.click(screen.getByRole('button', { name: 'Stäng' }));
  await screen.findByRole('heading', { name: 'Apple Pay' });
  expect(step.isRunning()).toBe(true);
  fireEvent.click(screen.getByRole('button', { name: 'Stäng' }));
  await step.toPromise();
});

test('the login goes on when the cards cannot be read', async () => {
  const { api, start } = await startStep();
  jest.spyOn(api, 'listPaymentCards').mockRejectedValue(new Error('Unavailable'));
  const { step, platform } = start();
  await step.toPromise();
  platform.restore();
  expect(await getSecurely(StorageKey.APPLE_PAY_SPLASH_SCREEN)).toBeNull();
});

const now = '2026-05-20T12:00:00.000Z';

test.each([
  [null, 0],
  [{ shownCount: 2, lastShownDate: '2026-04-25T12:00:00.000Z' }, 2],
  [{ shownCount: 3, lastShownDate: '2026-04-30T12:00:00.000Z' }, undefined],
  [{ shownCount: 3, lastShownDate: '2026-04-20T12:00:00.000Z' }, undefined],
  [{ shownCount: 3, lastShownDate: '2026-04-19T12:00:00.000Z' }, 0],
])('after %j the invitation is shown for the time after %s', (showings, expected) => {
  expect(getEarlierShowings(showings, now)).toBe(expected);
});
