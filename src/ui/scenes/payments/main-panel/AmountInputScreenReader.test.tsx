import { fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { createTestStore } from '~/app/testing/createTestStore';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { createTestDataContext } from '~/content/dataContext/testing/createTestDataContext';
import { AmountInputScreenReader } from './AmountInputScreenReader';

test('an amount typed with a screen reader has the two decimals that are read out', () => {
  const { store } = createTestStore();
  store.dispatch(SitecoreApiSagaActions.dataContextSuccess(createTestDataContext()));
  const take = jest.fn();
  render(
    <Provider store={store}>
      <AmountInputScreenReader currencyCode="DKK" headerTitle="Amount" onValueChange={take} />
    </Provider>,
  );
  fireEvent.change(screen.getByRole('textbox'), { target: { value: '1234,567' } });
  expect(take).toHaveBeenCalledWith(1234.57);
});
