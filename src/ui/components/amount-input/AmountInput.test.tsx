import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef, type Ref, useState } from 'react';
import { Provider } from 'react-redux';
import { createTestStore } from '~/app/testing/createTestStore';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { createTestDataContext } from '~/content/dataContext/testing/createTestDataContext';
import { AmountInput, type AmountInputHandle } from './AmountInput';
import { getAmountFontSize } from './getAmountFontSize';

const Owner = ({ inputRef }: { inputRef: Ref<AmountInputHandle> }) => {
  const [amount, setAmount] = useState(0);
  return (
    <>
      <AmountInput ref={inputRef} amount={amount} onValueChange={setAmount} currencyCode="DKK" />
      <button type="button" aria-label="Turn" onClick={() => setAmount(-amount)} />
      <output>{amount}</output>
    </>
  );
};

test('keys that come before the next drawing all count; an owner can change the amount', () => {
  const { store } = createTestStore();
  store.dispatch(SitecoreApiSagaActions.dataContextSuccess(createTestDataContext()));
  const input = createRef<AmountInputHandle>();
  render(
    <Provider store={store}>
      <Owner inputRef={input} />
    </Provider>,
  );
  const type = (keys: string) =>
    act(() => {
      for (const key of keys) {
        input.current?.keyInput(key);
      }
    });
  const getShown = () => screen.getByTestId('amountTextField').textContent;

  type('1122,50');
  expect(getShown()).toBe('1.122,50');
  expect(screen.getByRole('status').textContent).toBe('1122.5');

  fireEvent.click(screen.getByLabelText('Turn'));
  expect(getShown()).toBe('-1.122,5');
  type('5');
  expect(screen.getByRole('status').textContent).toBe('-1122.55');
});

test.each([
  ['9.876.543', '', 375, 32],
  ['98.765.432', '', 375, 26],
  ['99.999.999.999', 'kr.', 320, 16],
  ['2 500', 'DKK', 320, 28],
])('%s %s is drawn on a screen of %s points at size %s', (amount, symbol, width, size) => {
  expect(getAmountFontSize(amount, symbol, width)).toBe(size);
});
