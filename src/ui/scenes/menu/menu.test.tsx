import { act, cleanup, fireEvent, render, screen, waitFor, within } from '@testing-library/react';
import { Provider } from 'react-redux';
import type { TarnAccountHolder } from '~/api/types/accountHolders';
import { AccountHolderType } from '~/api/types/enums';
import { openMainArea } from '~/app/testing/openMainArea';
import { TestPhone } from '~/app/testing/TestPhone';
import type { DataContext } from '~/content/dataContext/DataContext';
import { CompanySelectorReducerActions } from '~/core/accountHolders/companySelectorReducer';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { FlowSagaActions } from '~/core/login/FlowSagaActions';
import { LogoutCause } from '~/core/login/LogoutCause';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { N5MainTabNavigationRoutes } from '~/core/navigation/routeNames';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import { dataContextMockNO } from '~/mocks/dataContext/dataContextMockNO';
import { DialogView } from '~/ui/components/dialog/DialogView';
import dialogSagas from '~/ui/components/dialog/dialogSagas';

const company = {
  id: 'company',
  name: 'Birkedal Keramik',
  type: AccountHolderType.BUSINESS,
} as TarnAccountHolder;

type Options = Parameters<typeof openMainArea>[0] & { isBusiness?: boolean };

const openMenu = async ({ isBusiness, ...options }: Options = {}) => {
  const app = await openMainArea({ ...options, routines: [dialogSagas] });
  render(
    <TestPhone>
      <Provider store={app.store}>
        <DialogView />
      </Provider>
    </TestPhone>,
  );
  if (isBusiness) {
    await app.send(CompanySelectorReducerActions.setSelectedAccountHolder(company));
  }
  await app.send(AppNavigationActions.navigateTabRequest(N5MainTabNavigationRoutes.N5_MENU_TAB));
  await screen.findByTestId('menu');
  return app;
};

const press = async (name: string) => {
  const button = (await screen.findAllByRole('button', { name })).at(-1) as HTMLElement;
  await act(async () => void fireEvent.click(button));
};

const getRows = () =>
  within(screen.getByTestId('menu'))
    .getAllByRole('button')
    .map((row) => row.getAttribute('aria-label') ?? row.textContent);

afterEach(cleanup);

type Case = [string, DataContext, boolean, string[], string[]];

it.each<Case>([
  ['private in Denmark', dataContextMockDK, false, ['e-Boks', 'PensionsInfo'], ['eFaktura']],
  ['business in Denmark', dataContextMockDK, true, ['e-Boks'], ['eFaktura', 'PensionsInfo']],
  ['private in Norway', dataContextMockNO, false, ['eFaktura'], ['e-Boks', 'PensionsInfo']],
])(
  'the menu has what is for customers who are %s',
  async (_, dataContext, isBusiness, own, foreign) => {
    await openMenu({ dataContext, isBusiness });
    await waitFor(() => expect(getRows()).toEqual(expect.arrayContaining([...own, 'Betalinger'])));
    for (const row of [...foreign, 'Totalengagement']) {
      expect(getRows()).not.toContain(row);
    }
    expect(screen.getAllByText(isBusiness ? company.name : 'Privat')).not.toHaveLength(0);
  },
);

it('customers are logged out when they confirm it, and only then', async () => {
  const { actions } = await openMenu();
  const logout = FlowSagaActions.logout(LogoutCause.MANUAL);
  await press('Log af');
  await press('Nej');
  expect(actions).not.toContainEqual(logout);
  await press('Log af');
  await press('Ja');
  expect(actions).toContainEqual(logout);
});

it.each([
  ['https://pensions.invalid/session', true],
  ['http://pensions.invalid/session', false],
  ['javascript:alert(1)', false],
])('PensionsInfo is handed over at %s: %s', async (uri, isOpened) => {
  const requests: unknown[] = [];
  const { actions } = await openMenu({
    prepareBank: (adapter) =>
      adapter.onPost(tarnTestEndpoints.INIT_SSO).reply(({ baseURL, url, data }) => {
        requests.push([`${baseURL}${url}`, JSON.parse(data)]);
        return [200, { uri }];
      }),
  });
  const getFailures = () => actions.filter(({ type }) => type === ErrorHandlerActions.THROW_ERROR);
  await press('PensionsInfo');
  await press('Del');
  if (isOpened) {
    expect((await screen.findByTitle('Web page')).getAttribute('src')).toBe(uri);
  } else {
    await waitFor(() => expect(getFailures()).toHaveLength(1));
    expect(screen.queryByTitle('Web page')).toBeNull();
  }
  expect(requests).toEqual([
    ['https://access.invalid/initsso', { system: 'PENSIONSINFO', isApp: true }],
  ]);
});
