import { screen } from '@testing-library/react';
import { openMainArea } from '~/app/testing/openMainArea';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { N5MainTabNavigationRoutes } from '~/core/navigation/routeNames';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';

const none = 'Der er ingen samtykker';

test.each([
  [200, none],
  [500, 'Fejl'],
])('when the bank answers %s, the list of consents says "%s"', async (status, text) => {
  const { send } = await openMainArea({
    prepareBank: (bank) => {
      bank.onPost(tarnTestEndpoints.LIST_TERMS).reply(status, { terms: [] });
      bank.onGet(tarnTestEndpoints.ASSENT_LETTERS).reply(status, []);
    },
  });
  await send(AppNavigationActions.navigateTabRequest(N5MainTabNavigationRoutes.N5_MENU_TAB));
  await send(AppNavigationActions.navigateRequest(SceneProcedures.listConsentsScene()));
  await screen.findByText(text);
  expect(screen.queryByText(none) !== null).toBe(text === none);
});
