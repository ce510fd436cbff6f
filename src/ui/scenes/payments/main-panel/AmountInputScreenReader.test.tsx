import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { Locale } from '~/api/types/Locale';
import { createTestStore } from '~/app/testing/createTestStore';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { createTestDataContext } from '~/content/dataContext/testing/createTestDataContext';
import { LocaleReducerActions } from '~/content/locale/localeReducer';
import { AmountInputScreenReader } from './AmountInputScreenReader';

const Field = () => {
  const [amount, setAmount] = useState(0);
  return (
    <>
      <AmountInputScreenReader
        amount={amount}
        currencyCode="DKK"
        headerTitle="Beløb"
        onValueChange={setAmount}
      />
      {amount}
    </>
  );
};

test('an amount typed with a screen reader is paid as it is read out', () => {
  const { store } = createTestStore();
  store.dispatch(LocaleReducerActions.setLocale(Locale.DA_DK));
  store.dispatch(SitecoreApiSagaActions.dataContextSuccess(createTestDataContext()));
  render(
    <Provider store={store}>
      <Field />
    </Provider>,
  );
  // A digit too many makes it no thousand times as much.
  fireEvent.change(screen.getByRole('textbox'), { target: { value: '12,345' } });
  screen.getByText('12.345');
  screen.getByLabelText('Beløb 12,345 DKK');
});
