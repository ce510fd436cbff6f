import { act, render } from '@testing-library/react';
import { Provider } from 'react-redux';
import type { Action } from 'redux';
import { queryClient } from '~/api/provider/queryClient';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import errorHandlerSaga from '~/app/errors/errorHandlerSaga';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { LocaleReducerActions } from '~/content/locale/localeReducer';
import { AppArea } from '~/core/appStatus/AppArea';
import { AppStatusActions } from '~/core/appStatus/AppStatusActions';
import { DemoModeActions } from '~/core/demoMode/demoModeReducer';
import { FeatureFlagsAction } from '~/core/featureFlags/featureFlagsReducer';
import globalActivitySaga from '~/core/globalActivity/globalActivitySaga';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import { createMockedVyxApi } from '~/mocks/testing/createMockedVyxApi';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { N5AuthNavigationContainer } from '~/ui/navigation5/auth/N5AuthNavigationContainer';
import navigationSaga from '~/ui/navigation5/navigationSaga';
import { createTestStore } from './createTestStore';

/** The screens of the login in the Danish demo, in front of the mock back end. */
export const showAuthArea = async () => {
  const { api, adapter } = createMockedVyxApi();
  VyxApiProvider.api = api;
  VyxApiProvider.authApi = { baseUrl: 'https://access.invalid' } as never;
  queryClient.clear();
  const { store, actions } = createTestStore(navigationSaga, globalActivitySaga, errorHandlerSaga);
  Dialog.setStore(store);
  const send = (...list: Action[]) =>
    act(async () => {
      for (const action of list) {
        store.dispatch(action);
      }
    });
  await send(
    LocaleReducerActions.setLocale('da-DK'),
    SitecoreApiSagaActions.dataContextSuccess(dataContextMockDK),
    FeatureFlagsAction.setFlags({ SsnPinLogin: false }),
    DemoModeActions.activate(),
    AppStatusActions.changeArea(AppArea.AUTH),
  );
  await act(async () => {
    render(
      <Provider store={store}>
        <VyxApiProvider>
          <N5AuthNavigationContainer />
        </VyxApiProvider>
      </Provider>,
    );
  });
  return { store, actions, send, adapter };
};
