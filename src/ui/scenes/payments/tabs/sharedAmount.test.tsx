import { act, fireEvent, screen } from '@testing-library/react';
import { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';
import { openPayment, press } from '~/ui/scenes/payments/testing/openPayment';

afterEach(() => jest.restoreAllMocks());

test('whoever deletes the amount, and chooses another kind of payment, has to type one', async () => {
  await openPayment({
    payload: { type: PaymentTransferType.UNDETERMINED, values: { amount: 5 } },
  });
  const [header] = await screen.findAllByRole('button', { name: 'Gå til Indtast beløb' });
  await act(async () => fireEvent.click(header as HTMLElement));
  await act(async () => fireEvent.click(await screen.findByTestId('deleteKey')));
  await press('Indbetalingskort');
  expect(screen.queryByRole('button', { name: 'Gå til Indtast beløb' })).toBeNull();
});

test('a digit counts also for the kind of payment that is chosen in the same moment', async () => {
  await openPayment({
    payload: {
      type: PaymentTransferType.UNDETERMINED,
      values: { amount: 100 },
      requestInitialPanelIndex: 0,
    },
  });
  const digit = await screen.findByTestId('numKeyboard5');
  const slip = await screen.findByText('Indbetalingskort');
  await act(async () => {
    fireEvent.click(digit);
    fireEvent.click(slip);
  });
  await screen.findAllByText('1.005,00 kr.');
});
