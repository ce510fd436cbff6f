import { cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { openMainArea } from '~/app/testing/openMainArea';
import { assertExists } from '~/base/assertExists';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { N5MainTabNavigationRoutes } from '~/core/navigation/routeNames';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { DemoAccount } from '~/mocks/customer/DemoCustomer';
import { listMortgageLoans } from '~/mocks/customer/mortgages';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import { authBrowser } from '~/platform/authBrowser/authBrowser';

type Options = Parameters<typeof openMainArea>[0];

const {
  CALCULATE_MORTGAGE_LOAN,
  LIST_BRF_LOANS,
  LIST_DLR_LOANS,
  LIST_LOAN_PRODUCTS,
  LIST_MORTGAGE_LOANS,
  LIST_TERMS,
} = tarnTestEndpoints;

/** The topmost of the screens that show it. */
const press = async (text: string) => {
  const [button] = (await screen.findAllByText(text)).slice(-1) as [HTMLElement];
  await waitFor(() => expect(button.closest('[aria-disabled="true"]')).toBeNull());
  fireEvent.click(button);
};

const openMortgages = async (options?: Options) => {
  const app = await openMainArea(options);
  const { N5_FINANCIAL_OVERVIEW_TAB } = N5MainTabNavigationRoutes;
  await app.send(AppNavigationActions.navigateTabRequest(N5_FINANCIAL_OVERVIEW_TAB));
  await screen.findByText('Fastforrentet 4 %');
  return app;
};

const chooseRemortgage = async () => {
  const [calculateHome] = await screen.findAllByText('Beregn nyt lån');
  fireEvent.click(calculateHome as HTMLElement);
  await press('Omlægge til et andet lån');
  await press('Fortsæt');
  return screen.findByLabelText('Tilpasningslån F5');
};

afterEach(() => {
  jest.restoreAllMocks();
  cleanup();
});

it('a customer has one of two loans replaced, and compares what is proposed', async () => {
  await openMortgages();
  fireEvent.click(await chooseRemortgage());
  await press('Beregn');
  await screen.findByText('Her er vores 3 forslag til et nyt lån');
  expect(screen.getAllByText('2.183.400,00 DKK').length).toBeGreaterThan(0);

  await press('Sammenlign lån');
  await screen.findByText('Valgt lån');
  await press('F-Kort');
  expect(await screen.findAllByText('Vælg et andet lån')).toHaveLength(2);
});

it.each([
  ['a verdict that is new to the app', { categoryEvaluation: 'URGENT' }],
  ['no other loan to propose', { newLoan: null }],
  ['another loan without a name', { newLoan: {} }],
])('a loan with %s can be calculated all the same', async (_, told) => {
  const [loan] = listMortgageLoans();
  const loanSurveillance = { ...loan?.loanSurveillance, ...told };
  await openMortgages({
    prepareBank: (bank) =>
      bank.onPost(LIST_MORTGAGE_LOANS).reply(200, [{ ...loan, loanSurveillance }]),
  });
  const calculateButtons = screen.getAllByText('Beregn nyt lån').length;
  await press('Fastforrentet 4 %');
  await waitFor(() =>
    expect(screen.getAllByText('Beregn nyt lån').length).toBeGreaterThan(calculateButtons),
  );
});

it('a refusal is shown in the words of the lender, and the answers stay', async () => {
  const { actions } = await openMortgages({
    prepareBank: (bank) =>
      bank.onPost(CALCULATE_MORTGAGE_LOAN).reply(400, { title: 'Lånet er for lille' }),
  });
  const choice = await chooseRemortgage();
  fireEvent.click(choice);
  await press('Beregn');
  await waitFor(() =>
    expect(actions).toContainEqual(
      expect.objectContaining({
        errorConfig: expect.objectContaining({ modalMessage: 'Lånet er for lille' }),
      }),
    ),
  );
  expect(choice.getAttribute('aria-checked')).toBe('false');
});

it('proposed loans stay when the lender cannot tell what else it has', async () => {
  await openMortgages({
    prepareBank: (bank) => bank.onPost(LIST_LOAN_PRODUCTS).reply(503),
  });
  await chooseRemortgage();
  await press('Beregn');
  await screen.findByText('Her er vores 3 forslag til et nyt lån');
  await press('Tilpas lån');
  expect(await screen.findByText('Fejl')).toBeTruthy();
});

it('loans that cannot be read are no lack of loans, and are read when the customer returns', async () => {
  let isSilent = true;
  const { send } = await openMainArea({
    prepareBank: (bank) => {
      bank.onPost(LIST_BRF_LOANS).reply(503);
      bank.onPost(LIST_DLR_LOANS).reply(503);
      bank.onPost(LIST_MORTGAGE_LOANS).reply(() => (isSilent ? [503] : [200, listMortgageLoans()]));
    },
  });
  const { N5_FINANCIAL_OVERVIEW_TAB, N5_MENU_TAB } = N5MainTabNavigationRoutes;
  await send(AppNavigationActions.navigateTabRequest(N5_FINANCIAL_OVERVIEW_TAB));
  expect(await screen.findByText('Fejl')).toBeTruthy();
  expect(screen.queryByText('Kontakt rådgiver')).toBeNull();

  isSilent = false;
  await send(AppNavigationActions.navigateTabRequest(N5_MENU_TAB));
  await send(AppNavigationActions.navigateTabRequest(N5_FINANCIAL_OVERVIEW_TAB));
  expect(await screen.findByText('Fastforrentet 4 %')).toBeTruthy();
});

it.each([
  ['refuses a customer', 404, dataContextMockDK.features],
  [
    'the bank does not show',
    503,
    dataContextMockDK.features.filter(({ name }) => name !== SitecoreFeatureFlagName.DLR_LOANS),
  ],
])('a lender that %s has no loans for them', async (_, status, features) => {
  const { send } = await openMainArea({
    dataContext: { ...dataContextMockDK, features },
    prepareBank: (bank) => {
      bank.onPost(LIST_BRF_LOANS).reply(403);
      bank.onPost(LIST_DLR_LOANS).reply(status);
      bank.onPost(LIST_MORTGAGE_LOANS).reply(200, []);
    },
  });
  const { N5_FINANCIAL_OVERVIEW_TAB } = N5MainTabNavigationRoutes;
  await send(AppNavigationActions.navigateTabRequest(N5_FINANCIAL_OVERVIEW_TAB));
  expect(await screen.findByText('Kontakt rådgiver')).toBeTruthy();
});

it('nobody is handed over to the portal while it is unknown whether they agreed to that', async () => {
  const open = jest.spyOn(authBrowser, 'open').mockResolvedValue();
  const { actions } = await openMortgages({
    prepareBank: (bank) => bank.onPost(LIST_TERMS).reply(503),
  });
  const countErrors = () => actions.filter(({ type }) => /THROW_ERROR/.test(type)).length;
  const errors = countErrors();
  await press('Gå til Rav Ovur');
  await waitFor(() => expect(countErrors()).toBeGreaterThan(errors));
  expect(open).not.toHaveBeenCalled();
});

it('a customer sees what a higher instalment would save', async () => {
  const { send } = await openMainArea();
  await send(
    AppNavigationActions.navigateOverlayRequest(
      SceneProcedures.calculateLoanPlanScene({ accountCombinedKey: DemoAccount.LOAN }),
    ),
  );
  const [option] = await screen.findAllByText('Ydelse');
  fireEvent.click(option as HTMLElement);
  await press('Næste');
  await screen.findByText('Indtast den nye ydelse.');
  await press('Ny ydelse');
  const input = await waitFor(() => assertExists(document.querySelector('input')));
  fireEvent.change(input, { target: { value: '5000' } });
  await press('Godkend');
  await press('Beregn');
  expect(await screen.findByText('Ny samlet rente')).toBeTruthy();
  expect(screen.getAllByText('5.000,00 DKK').length).toBeGreaterThan(0);

  await press('Beregn igen');
  await waitFor(() => expect(screen.queryByText('Ny samlet rente')).toBeNull());
  expect(document.querySelectorAll('[role="radio"][aria-checked="true"]')).toHaveLength(0);
});
