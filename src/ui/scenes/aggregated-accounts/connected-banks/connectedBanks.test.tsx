import type { Query } from '@tanstack/react-query';
import { act, screen, waitFor } from '@testing-library/react';
import { templatePathToRegex } from '~/api/client/urls';
import { queryClient } from '~/api/provider/queryClient';
import { tinkAccountsQueryCategory } from '~/api/queries/aggregatedAccounts/useTinkAccounts';
import { TinkMarket } from '~/api/types/tink';
import { answerDialogs } from '~/app/testing/answerDialogs';
import { openMainArea } from '~/app/testing/openMainArea';
import { SceneType } from '~/content/dataContext/SceneType';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { navigationRef } from '~/core/navigation/navigationRef';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { providers } from '~/mocks/customer/other-banks/providers';
import { TinkSignupReducerActions } from '../shared/tinkSignupReducer';

test.each([
  ['connections', tarnTestEndpoints.LIST_TINK_CREDENTIALS],
  ['accounts', tarnTestEndpoints.LIST_TINK_ACCOUNTS],
])('%s at other banks that nobody can list are not taken for none', async (_, path) => {
  const { send } = await openMainArea({ prepareBank: (bank) => bank.onGet(path).reply(500) });
  await send(
    TinkSignupReducerActions.setMarket(TinkMarket.DK),
    AppNavigationActions.navigateTabRequest('N5MenuTab'),
  );
  await send(
    AppNavigationActions.navigateRequest(SceneProcedures.psd2SignupAdditionalBanksScene()),
  );
  await screen.findByText(/Der skete en fejl/);
  screen.getByText('Tilføj bank');
  expect(screen.queryByText(/vises på tværs/)).toBeNull();
});

test('connections without any accounts are no outage', async () => {
  const { send } = await openMainArea({
    prepareBank: (bank) => bank.onGet(tarnTestEndpoints.LIST_TINK_ACCOUNTS).reply(200, {}),
  });
  await send(AppNavigationActions.navigateTabRequest('N5MenuTab'));
  await send(
    AppNavigationActions.navigateRequest(SceneProcedures.psd2SignupAdditionalBanksScene()),
  );
  await screen.findByText(/vises på tværs/);
});

test('accounts at other banks that are still awaited are not taken for none', async () => {
  const { LIST_TINK_ACCOUNTS } = tarnTestEndpoints;
  const { send } = await openMainArea({
    prepareBank: (bank) => bank.onGet(LIST_TINK_ACCOUNTS).reply(() => new Promise(() => {})),
  });
  await send(
    TinkSignupReducerActions.setMarket(TinkMarket.DK),
    AppNavigationActions.navigateTabRequest('N5MenuTab'),
  );
  await send(
    AppNavigationActions.navigateRequest(SceneProcedures.psd2SignupAdditionalBanksScene()),
  );
  await screen.findByText('Tilføj bank');
  const isOther = ({ queryKey: [category] }: Query) => category !== tinkAccountsQueryCategory;
  await waitFor(() => expect(queryClient.isFetching({ predicate: isOther })).toBe(0));
  expect(screen.queryByText(/vises på tværs/)).toBeNull();
});

test('banks that nobody can list are not taken for none', async () => {
  const { send } = await openMainArea({
    prepareBank: (bank) =>
      bank.onGet(templatePathToRegex(tarnTestEndpoints.LIST_TINK_PROVIDERS)).reply(500),
  });
  await send(
    TinkSignupReducerActions.setMarket(TinkMarket.DK),
    AppNavigationActions.navigateOverlayRequest(SceneProcedures.psd2SignupBankListScene()),
  );
  await screen.findByText(/Der skete en fejl/);
  screen.getByText('Tilføj bank');
});

test('a market without banks doesn’t pass for an outage', async () => {
  const dialogs = answerDialogs();
  const { send } = await openMainArea({
    prepareBank: (bank) =>
      bank
        .onGet(templatePathToRegex(tarnTestEndpoints.LIST_TINK_PROVIDERS))
        .reply(({ url }) => [200, { providers: url?.endsWith(TinkMarket.FO) ? [] : providers }]),
  });
  await send(
    TinkSignupReducerActions.setMarket(TinkMarket.FO),
    AppNavigationActions.navigateTabRequest('N5MenuTab'),
  );
  await send(
    AppNavigationActions.navigateRequest(SceneProcedures.psd2SignupAdditionalBanksScene()),
  );
  await screen.findByText('Aksel Bank');
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(dialogs).not.toHaveBeenCalled();
});

test('a late word that no bank can be connected takes away nothing begun since', async () => {
  const dialogs = answerDialogs('OK');
  const waiting: (() => void)[] = [];
  const { send } = await openMainArea({
    prepareBank: (bank) =>
      bank
        .onGet(templatePathToRegex(tarnTestEndpoints.LIST_TINK_PROVIDERS))
        .reply(
          () => new Promise((resolve) => waiting.push(() => resolve([200, { providers: [] }]))),
        ),
  });
  await send(AppNavigationActions.navigateTabRequest('N5MenuTab'));
  await send(
    AppNavigationActions.navigateRequest(SceneProcedures.psd2SignupAdditionalBanksScene()),
  );
  await screen.findByText('Tilføj bank');
  await send(AppNavigationActions.navigateOverlayRequest(SceneProcedures.createAccountScene()));
  for (const answer of waiting) {
    answer();
  }
  await waitFor(() => expect(dialogs).toHaveBeenCalled());
  await act(async () => {});
  expect(navigationRef.getCurrentRoute()?.name).toBe(SceneType.CREATE_ACCOUNT);
});
