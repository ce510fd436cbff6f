import { renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { createTestStore } from '~/app/testing/createTestStore';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { createTestDataContext } from '~/content/dataContext/testing/createTestDataContext';
import { useSafelyFormatting } from './useSafelyFormatting';

it('an amount of 0 is formatted, a missing one is not', () => {
  const { store } = createTestStore();
  store.dispatch(SitecoreApiSagaActions.dataContextSuccess(createTestDataContext()));
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  const { safelyFormatCurrency } = renderHook(useSafelyFormatting, { wrapper }).result.current;
  expect(safelyFormatCurrency(0, 'DKK')).toBe('0,00');
  expect(safelyFormatCurrency(undefined, 'DKK')).toBeUndefined();
  expect(safelyFormatCurrency(1, undefined)).toBeUndefined();
});
