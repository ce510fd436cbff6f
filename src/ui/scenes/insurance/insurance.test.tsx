import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { queryClient } from '~/api/provider/queryClient';
import { TermStatus } from '~/api/types/terms';
import { openMainArea } from '~/app/testing/openMainArea';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { N5MainTabNavigationRoutes } from '~/core/navigation/routeNames';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { getTerms, setTermStatus } from '~/mocks/customer/consents';
import { listInsurances } from '~/mocks/customer/insurances';
import { resetDemo } from '~/mocks/customer/keep';

afterEach(() => {
  resetDemo();
  cleanup();
});

const openInsurances = async (options?: Parameters<typeof openMainArea>[0]) => {
  const app = await openMainArea(options);
  await app.send(AppNavigationActions.navigateTabRequest(N5MainTabNavigationRoutes.N5_MENU_TAB));
  await app.send(AppNavigationActions.navigateRequest(SceneProcedures.pskInsuranceScene()));
  await screen.findByText('Give consent');
  return app;
};

const consent = async () => {
  for (const { termCombinedKey } of getTerms()) {
    setTermStatus(termCombinedKey, TermStatus.ACCEPTED);
  }
  await act(() => queryClient.invalidateQueries());
};

it('policies are asked for only once the customer has agreed, and tell what they lack', async () => {
  const answer = jest.fn((): [number, unknown] => [200, listInsurances()]);
  await openInsurances({
    prepareBank: (bank) => bank.onGet(tarnTestEndpoints.LIST_INSURANCES).reply(answer),
  });
  expect(answer).not.toHaveBeenCalled();

  await consent();
  fireEvent.click(await screen.findByText('Bilforsikring'));
  fireEvent.click(await screen.findByText('Førerulykke'));
  expect(await screen.findByText('You are not covered')).toBeTruthy();
});

it('a consent is not asked for again while the bank tells whether it was given', async () => {
  const { adapter } = await openInsurances();
  adapter.onPost(tarnTestEndpoints.LIST_TERMS).reply(() => new Promise(() => {}));
  act(() => void queryClient.invalidateQueries());
  await waitFor(() => expect(screen.queryByText('Give consent')).toBeNull());
});

it('whoever is insured is not told otherwise while the policies cannot be read', async () => {
  await openInsurances({
    prepareBank: (bank) => bank.onGet(tarnTestEndpoints.LIST_INSURANCES).reply(503),
  });
  await consent();
  expect(await screen.findByText('Fejl')).toBeTruthy();
});
