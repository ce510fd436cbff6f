import { act, render } from '@testing-library/react';
import type MockAdapter from 'axios-mock-adapter';
import { Provider } from 'react-redux';
import type { Action } from 'redux';
import { queryClient } from '~/api/provider/queryClient';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import { fetchTarnAccountHolders } from '~/api/queries/accountHolders/useTarnAccountHolders';
import { Locale } from '~/api/types/Locale';
import type { Routine } from '~/app/routines/Routine';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import type { DataContext } from '~/content/dataContext/DataContext';
import { LocaleReducerActions } from '~/content/locale/localeReducer';
import { CompanySelectorReducerActions } from '~/core/accountHolders/companySelectorReducer';
import { selectedAccountHoldersSaga } from '~/core/accountHolders/selectedAccountHoldersSaga';
import { AppArea } from '~/core/appStatus/AppArea';
import { AppStatusActions } from '~/core/appStatus/AppStatusActions';
import { CustomerSettingsReducerActions } from '~/core/customerSettings/customerSettingsReducer';
import { showCountry } from '~/mocks/customer/demoCountry';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import { createMockedVyxApi } from '~/mocks/testing/createMockedVyxApi';
import { ScreenReaderProvider } from '~/ui/components/accessibility/ScreenReaderProvider';
import { Dialog } from '~/ui/components/dialog/Dialog';
import navigationSaga from '~/ui/navigation5/navigationSaga';
import { N5MainNavigationContainer } from '~/ui/navigation5/stacks/N5MainNavigationContainer';
import { createTestStore } from './createTestStore';
import { TestPhone } from './TestPhone';

type Options = {
  /** The bank's content; the Danish demo's if nothing is said. */
  dataContext?: DataContext;
  /** Changes what the back end answers. */
  prepareBank?: (adapter: MockAdapter) => void;
  /** Beside those that lead from screen to screen. */
  routines?: readonly Routine[];
};

/**
 * The screens behind the login, drawn for the demo's private customer: the app's own store, cache
 * and navigation, and its own mock back end in place of the bank.
 */
export const openMainArea = async ({
  dataContext = dataContextMockDK,
  prepareBank,
  routines = [],
}: Options = {}) => {
  showCountry(dataContext.locale.countryCode);
  const { api, adapter } = createMockedVyxApi();
  prepareBank?.(adapter);
  queryClient.clear();
  VyxApiProvider.api = api;
  VyxApiProvider.authApi = {} as never;
  const { store, actions } = createTestStore(
    navigationSaga,
    selectedAccountHoldersSaga,
    ...routines,
  );
  Dialog.setStore(store);
  const send = (...list: Action[]) =>
    act(async () => {
      for (const action of list) {
        store.dispatch(action);
      }
    });

  const { private: selectedAccountHolders } = await fetchTarnAccountHolders();
  await send(
    LocaleReducerActions.setLocale(Locale.DA_DK),
    SitecoreApiSagaActions.dataContextSuccess(dataContext),
    AppStatusActions.changeArea(AppArea.MAIN),
    CustomerSettingsReducerActions.setCustomerSettings({
      customerName: 'Karen',
      selectedAccountHolders,
    }),
    CompanySelectorReducerActions.setSelectedAccountHolder(selectedAccountHolders),
  );
  await act(async () => {
    render(
      <Provider store={store}>
        <VyxApiProvider>
          <TestPhone>
            <ScreenReaderProvider>
              <N5MainNavigationContainer />
            </ScreenReaderProvider>
          </TestPhone>
        </VyxApiProvider>
      </Provider>,
    );
  });
  return { store, actions, send, adapter };
};
