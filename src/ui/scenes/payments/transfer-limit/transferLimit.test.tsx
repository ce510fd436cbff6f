import { fireEvent, screen, waitFor } from '@testing-library/react';
import { openMainArea } from '~/app/testing/openMainArea';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';

it.each([
  ['takes the new limit', 200, true],
  ['refuses it, and the customer can try again', 500, false],
])('the bank %s', async (_, status, isClosed) => {
  const requests: unknown[] = [];
  const { send, actions } = await openMainArea({
    prepareBank: (bank) =>
      bank
        .onGet(tarnTestEndpoints.GET_TRANSACTION_LIMIT)
        .reply(200, { paymentLimit: 1000, currencyCode: 'DKK' })
        .onPost(tarnTestEndpoints.SET_TRANSACTION_LIMIT)
        .reply(({ data }) => {
          requests.push(JSON.parse(data));
          return [status, { permissions: [], status: 'COMPLETED' }];
        }),
  });
  await send(AppNavigationActions.navigateRequest(MutedSceneProcedures.transferLimitScene()));
  const field = await screen.findByLabelText('Beløbsgrænse');
  await waitFor(() => expect(field).toHaveProperty('value', '1000'));

  fireEvent.change(field, { target: { value: '1000,50' } });
  fireEvent.click(screen.getByRole('button', { name: 'Anvend' }));
  await screen.findByText('Kun tal er tilladt');
  expect(requests).toEqual([]);

  fireEvent.change(field, { target: { value: '10000' } });
  fireEvent.click(screen.getByRole('button', { name: 'Anvend' }));
  await waitFor(() => expect(requests).toEqual([{ limit: 10_000 }]));
  if (isClosed) {
    await waitFor(() => expect(screen.queryByLabelText('Beløbsgrænse')).toBeNull());
  } else {
    await waitFor(() =>
      expect(actions.some(({ type }) => type === ErrorHandlerActions.THROW_ERROR)).toBe(true),
    );
    expect(screen.getByRole('textbox')).toHaveProperty('value', '10000');
  }
});
