import { render, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import { createTestStore } from '~/app/testing/createTestStore';
import { LocaleReducerActions } from '~/content/locale/localeReducer';
import { createMockedVyxApi } from '~/mocks/testing/createMockedVyxApi';
import { authBrowser } from '~/platform/authBrowser/authBrowser';
import type { AuthBrowserResult } from '~/platform/authBrowser/types';
import { ClosedPageError, SigningError } from '../shared/signingErrors';
import { NationalSchemeRedirectSigning } from './NationalSchemeRedirectSigning';

const bundle = { requestId: '7', requestIdType: 'id', version: 'v2' } as never;

test.each<[AuthBrowserResult, unknown]>([
  [{ type: 'success', url: 'tarn://' }, 'signed'],
  // Only the bank knows whether they had signed.
  [{ type: 'cancel' }, expect.any(ClosedPageError)],
  [{ type: 'success', url: 'tarn://?result=error' }, new SigningError('Signing failed')],
])('a browser that ends with %j', async (result, outcome) => {
  jest.spyOn(authBrowser, 'isAvailable').mockResolvedValue(true);
  jest.spyOn(authBrowser, 'openAuth').mockResolvedValue(result);
  VyxApiProvider.api = createMockedVyxApi().api;
  VyxApiProvider.authApi = { baseUrl: 'https://access.invalid' } as never;
  const { store } = createTestStore();
  store.dispatch(LocaleReducerActions.setLocale('da-DK'));
  const told: unknown[] = [];
  render(
    <Provider store={store}>
      <VyxApiProvider>
        <NationalSchemeRedirectSigning
          bundle={bundle}
          onBegin={() => told.push('begun')}
          onSuccess={() => told.push('signed')}
          onError={(error) => told.push(error)}
        />
      </VyxApiProvider>
    </Provider>,
  );
  await waitFor(() => expect(told).toEqual(['begun', outcome]));
});
