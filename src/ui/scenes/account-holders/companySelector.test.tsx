import type { NavigationState, PartialState } from '@react-navigation/native';
import { act, cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import { BiometricAuthenticationSupport } from '~/api/auth/BiometricAuthenticationSupport';
import { queryClient } from '~/api/provider/queryClient';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import { Locale } from '~/api/types/Locale';
import { GlobalActivityContainer } from '~/app/overlays/GlobalActivityContainer';
import { createTestStore } from '~/app/testing/createTestStore';
import { TestPhone } from '~/app/testing/TestPhone';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { SceneType } from '~/content/dataContext/SceneType';
import { LocaleReducerActions } from '~/content/locale/localeReducer';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { AppArea } from '~/core/appStatus/AppArea';
import { AppStatusActions } from '~/core/appStatus/AppStatusActions';
import {
  CustomerSettingsReducerActions,
  customerSettingsSelector,
} from '~/core/customerSettings/customerSettingsReducer';
import localCustomerSettingsSaga from '~/core/customerSettings/localCustomerSettingsSaga';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { globalActivitySelector } from '~/core/globalActivity/globalActivityReducer';
import globalActivitySaga from '~/core/globalActivity/globalActivitySaga';
import { LoginReducerActions } from '~/core/login/loginReducer';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { navigationRef } from '~/core/navigation/navigationRef';
import { N5MainTabNavigationRoutes } from '~/core/navigation/routeNames';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import { createMockedVyxApi } from '~/mocks/testing/createMockedVyxApi';
import navigationSaga from '~/ui/navigation5/navigationSaga';
import { N5MainNavigationContainer } from '~/ui/navigation5/stacks/N5MainNavigationContainer';

const startApp = async () => {
  const { api, adapter } = createMockedVyxApi();
  VyxApiProvider.api = api;
  VyxApiProvider.authApi = {} as never;
  const { store, actions } = createTestStore(
    navigationSaga,
    globalActivitySaga,
    localCustomerSettingsSaga,
  );
  const send = (...list: { type: string }[]) =>
    act(async () => {
      for (const action of list) {
        store.dispatch(action);
      }
    });
  await send(
    LocaleReducerActions.setLocale(Locale.DA_DK),
    SitecoreApiSagaActions.dataContextSuccess(dataContextMockDK),
    LoginReducerActions.setBiometricAuthenticationSupport(BiometricAuthenticationSupport.NONE),
    AppStatusActions.changeArea(AppArea.MAIN),
    CustomerSettingsReducerActions.setCustomerSettings({ customerName: 'Anna' }),
  );
  await act(async () => {
    render(
      <Provider store={store}>
        <VyxApiProvider>
          <TestPhone>
            <N5MainNavigationContainer />
          </TestPhone>
          <GlobalActivityContainer />
        </VyxApiProvider>
      </Provider>,
    );
  });
  return { store, actions, send, adapter };
};

afterEach(() => {
  cleanup();
  queryClient.clear();
});

const { N5_MENU_TAB, N5_FINANCIAL_OVERVIEW_TAB } = N5MainTabNavigationRoutes;

/** The scenes open in each tab that was visited. */
const readTabs = (
  state: NavigationState | PartialState<NavigationState> | undefined,
): string[][] =>
  state?.type === 'tab'
    ? state.routes.flatMap(({ state: tab }) => (tab ? [tab.routes.map(({ name }) => name)] : []))
    : (state?.routes ?? []).flatMap(({ state: nested }) => readTabs(nested));

const openCompanySelector = async (app: Awaited<ReturnType<typeof startApp>>) => {
  const { navigateOverlayRequest, navigateRequest, navigateTabRequest } = AppNavigationActions;
  await app.send(navigateTabRequest(N5_MENU_TAB));
  await app.send(navigateRequest(SceneProcedures.userSettingsScene()));
  await app.send(navigateTabRequest(N5_FINANCIAL_OVERVIEW_TAB));
  await app.send(navigateOverlayRequest(SceneProcedures.companySelectorScene()));
  return screen.findByRole('button', { name: /Birkedal Keramik/ });
};

const isBusy = ({ store }: Awaited<ReturnType<typeof startApp>>) =>
  Boolean(globalActivitySelector.currentActivity(store.getState()));

it('whoever chooses a company returns to the tab they came from, and all tabs start anew', async () => {
  const app = await startApp();
  const company = await openCompanySelector(app);
  expect(readTabs(navigationRef.getRootState()).flat()).toContain(SceneType.USER_SETTINGS);
  fireEvent.click(company);
  await waitFor(() =>
    expect(navigationRef.getCurrentRoute()?.name).toBe(SceneType.FINANCIAL_OVERVIEW),
  );
  await waitFor(() => expect(isBusy(app)).toBe(false));
  expect(readTabs(navigationRef.getRootState()).flat()).toEqual([SceneType.FINANCIAL_OVERVIEW]);
  const state = app.store.getState();
  expect(companySelectorSelector.selectedCompanies(state)).toMatchObject([
    { name: 'Birkedal Keramik ApS' },
  ]);
});

it('a choice whose accounts cannot be read changes nothing that is shown', async () => {
  const app = await startApp();
  const company = await openCompanySelector(app);
  app.adapter.resetHandlers();
  fireEvent.click(company);
  const hasFailed = ({ type }: { type: string }) => type === ErrorHandlerActions.THROW_ERROR;
  await waitFor(() => expect(app.actions.some(hasFailed)).toBe(true));
  await waitFor(() => expect(isBusy(app)).toBe(false));
  expect(navigationRef.getCurrentRoute()?.name).toBe(SceneType.COMPANY_SELECTOR);
  const state = app.store.getState();
  expect(companySelectorSelector.selectedAccountHolders(state)).toEqual([]);
  expect(customerSettingsSelector.customerSettings(state).selectedAccountHolders).toEqual([]);
});
