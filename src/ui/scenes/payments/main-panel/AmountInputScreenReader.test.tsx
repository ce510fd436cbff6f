import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { Country } from '~/api/types/Country';
import { Locale } from '~/api/types/Locale';
import { createTestStore } from '~/app/testing/createTestStore';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { createTestDataContext } from '~/content/dataContext/testing/createTestDataContext';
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

const danishNumbers = new Intl.NumberFormat('da-DK');

// A digit too many makes it no thousand times as much.
test.each([
  [Locale.DA_DK, '12.345', 'Beløb 12,345 DKK'],
  [Locale.EN_US, '0', 'Beløb DKK'],
])('"12,345", typed on a Danish phone in the language %s', (languageTag, paid, spoken) => {
  jest.spyOn(Intl, 'NumberFormat').mockReturnValue(danishNumbers);
  const { store } = createTestStore();
  const locale = { countryCode: Country.DK, language: '', languageTag, languages: [] };
  store.dispatch(SitecoreApiSagaActions.dataContextSuccess(createTestDataContext({ locale })));
  render(
    <Provider store={store}>
      <Field />
    </Provider>,
  );
  fireEvent.change(screen.getByRole('textbox'), { target: { value: '12,345' } });
  screen.getByText(paid);
  screen.getByLabelText(spoken);
});
