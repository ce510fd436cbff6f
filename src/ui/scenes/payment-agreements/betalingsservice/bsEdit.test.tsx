import { fireEvent, screen, waitFor } from '@testing-library/react';
import { queryClient } from '~/api/provider/queryClient';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import { openMainArea } from '~/app/testing/openMainArea';
import { assertExists } from '~/base/assertExists';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';

test('an account that is chosen before the present one is known stays chosen', async () => {
  const { send } = await openMainArea();
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  const api = assertExists(VyxApiProvider.api);
  const listAccounts = api.listCustomerAccounts.bind(api);
  let answer = () => {};
  const isAnswered = new Promise<void>((resolve) => {
    answer = resolve;
  });
  jest.spyOn(api, 'listCustomerAccounts').mockImplementation(async (payload) => {
    await isAnswered;
    return listAccounts(payload);
  });
  const debitor = {
    accountName: 'Budgetkonto',
    accountNumber: '0041702487',
    clearingNumber: '6690',
  };
  const bsAgreement = { paymentAgreementCombinedKey: '7', bsAgreement: { debitor } } as never;
  await send(
    AppNavigationActions.navigateOverlayRequest(
      SceneProcedures.paymentAgreementBsEditScene({ bsAgreement }),
    ),
  );
  fireEvent.click(await screen.findByRole('button', { name: /^Fra konto/ }));
  fireEvent.click(await screen.findByRole('button', { name: /^Madkonto/ }));
  await screen.findByRole('button', { name: /^Fra konto.*Madkonto/ });
  answer();
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(screen.queryByRole('button', { name: /^Fra konto.*Madkonto/ })).toBeTruthy();
});
