import { renderHook } from '@testing-library/react';
import { Provider } from 'react-redux';
import { createTestStore } from '~/app/testing/createTestStore';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import { dataContextMockFO } from '~/mocks/dataContext/dataContextMockFO';
import { dataContextMockNO } from '~/mocks/dataContext/dataContextMockNO';
import { dataContextMockSE } from '~/mocks/dataContext/dataContextMockSE';
import { usePaymentLabels } from './usePaymentLabels';

test.each([
  ['Danish', dataContextMockDK],
  ['Faroese', dataContextMockFO],
  ['Norwegian', dataContextMockNO],
  ['Swedish', dataContextMockSE],
])('the content of a %s bank has every text that payments show', (_country, dataContext) => {
  const { store } = createTestStore();
  store.dispatch(SitecoreApiSagaActions.dataContextSuccess(dataContext));
  const { result } = renderHook(usePaymentLabels, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  const missing = Object.entries(result.current).flatMap(([key, value]) =>
    value === undefined ? key : [],
  );
  expect(missing).toEqual([]);
  expect(Object.keys(result.current)).toHaveLength(108);
});
