import { fireEvent, screen, waitFor } from '@testing-library/react';
import { templatePathToRegex } from '~/api/client/urls';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import { Locale } from '~/api/types/Locale';
import errorHandlerSaga from '~/app/errors/errorHandlerSaga';
import { answerDialogs } from '~/app/testing/answerDialogs';
import { openMainArea } from '~/app/testing/openMainArea';
import { assertExists } from '~/base/assertExists';
import { LocaleReducerActions } from '~/content/locale/localeReducer';
import { type ErrorConfig, ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { leadsOn } from '~/core/errors/errorConfigs';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { N5MainTabNavigationRoutes } from '~/core/navigation/routeNames';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { getAccountsOf } from '~/mocks/customer/accounts';
import { referToAccount } from '~/mocks/stubs/accounts/avoidOverdraft';
import { MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A } from '~/mocks/stubs/agreements/mockAgreements';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { dragApproveHandle } from '~/ui/components/swipe-approve/testing/dragApproveHandle';
import type { OverdraftAgreementScenePayload } from './agreement/OverdraftAgreementScene';
import {
  getAvoidOverdraftAgreementOptions,
  OverdraftAgreementSceneMode,
} from './getAvoidOverdraftAgreementOptions';

afterEach(() => jest.restoreAllMocks());

type Options = Parameters<typeof openMainArea>[0];

const {
  CREATE_AVOID_OVERDRAFT_AGREEMENT,
  EDIT_AVOID_OVERDRAFT_AGREEMENT,
  LIST_AVAILABLE_COVERAGE_ACCOUNTS,
} = tarnTestEndpoints;
const accounts = getAccountsOf(MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A);
const getAccount = (position: number) => assertExists(accounts[position]);
const sweepAgreement = {
  sweepAgreement: 'abc1',
  protectedAccount: referToAccount(getAccount(0)),
  coverageAccounts: [referToAccount(getAccount(3))],
};

const openAgreement = async (payload: OverdraftAgreementScenePayload, options?: Options) => {
  const app = await openMainArea(options);
  await app.send(
    LocaleReducerActions.setLocale(Locale.DA_DK),
    AppNavigationActions.navigateOverlayRequest(SceneProcedures.overdraftAgreementScene(payload)),
  );
  await screen.findByText('Konti, der dækker');
  return app;
};

const isDisabled = (name: string | RegExp) =>
  screen.getByRole('button', { name }).getAttribute('aria-disabled') === 'true';

/** The picker's rows are named by their account numbers. */
const findAccount = (position: number) =>
  screen.findByRole('button', { name: new RegExp(getAccount(position).accountNumber) });

const choose = async (opener: string | RegExp, position: number) => {
  await waitFor(() => expect(isDisabled(opener)).toBe(false));
  fireEvent.click(screen.getByRole('button', { name: opener }));
  fireEvent.click(await findAccount(position));
  await waitFor(() => expect(screen.queryByText('Disponibelt beløb')).toBeNull());
};

const save = async () => {
  await waitFor(() => expect(isDisabled('Gem')).toBe(false));
  fireEvent.click(screen.getByRole('button', { name: 'Gem' }));
  dragApproveHandle();
};

it('a customer protects an account; those that cover it are chosen anew for another one', async () => {
  const create = jest.fn();
  await openAgreement(
    { sceneMode: OverdraftAgreementSceneMode.CREATE },
    {
      prepareBank: (bank) =>
        bank.onPost(CREATE_AVOID_OVERDRAFT_AGREEMENT).reply(({ data }) => {
          create(JSON.parse(data));
          return [200, { bundleId: '7', bundleStatus: 'COMPLETED' }];
        }),
    },
  );
  expect(isDisabled('Tilføj')).toBe(true);
  await choose(/^Fra konto/, 2);
  await choose('Tilføj', 5);
  await choose(/^Fra konto/, 6);
  expect(screen.queryByRole('button', { name: /^Slet, / })).toBeNull();
  expect(isDisabled('Gem')).toBe(true);

  await choose('Tilføj', 5);
  await save();
  await screen.findByText('Godkendt');
  expect(create.mock.calls).toEqual([
    [
      {
        protectedAccount: getAccount(6).accountCombinedKey,
        coverageAccounts: [getAccount(5).accountCombinedKey],
      },
    ],
  ]);
});

it('accounts that can cover another one are asked for again after a failure, and the form stays', async () => {
  const withoutOwners = accounts.map(({ ownerList, ...account }) => account);
  const answer = jest
    .fn()
    .mockReturnValueOnce([500])
    .mockReturnValue([200, { accounts: withoutOwners }]);
  const { actions } = await openAgreement(
    { sceneMode: OverdraftAgreementSceneMode.EDIT, sweepAgreement },
    {
      prepareBank: (bank) =>
        bank.onGet(templatePathToRegex(LIST_AVAILABLE_COVERAGE_ACCOUNTS)).reply(answer),
    },
  );
  await choose('Tilføj', 5);
  await waitFor(() => expect(screen.getAllByRole('button', { name: /^Slet, / })).toHaveLength(2));
  expect(answer).toHaveBeenCalledTimes(2);
  const reports = actions.flatMap((action) =>
    'errorConfig' in action ? [action.errorConfig as ErrorConfig] : [],
  );
  expect(reports).toHaveLength(1);
  expect(reports.filter(leadsOn)).toEqual([]);
});

it('an account that is part of an agreement cannot be protected by another one', async () => {
  await openAgreement({ sceneMode: OverdraftAgreementSceneMode.CREATE });
  fireEvent.click(screen.getByRole('button', { name: /^Fra konto/ }));
  const rows = await Promise.all([0, 1, 2, 3, 4].map(findAccount));
  expect(rows.map((row) => row.getAttribute('aria-disabled') === 'true')).toEqual([
    true,
    true,
    false,
    true,
    true,
  ]);
});

it('an account holder whose last agreement has ended stays listed', () => {
  const ended = [{ agreement: 'a', sweepAgreements: [] }, { agreement: 'b' }];
  expect(getAvoidOverdraftAgreementOptions(ended).overdraftAgreements).toEqual(ended);
  expect(getAvoidOverdraftAgreementOptions().overdraftAgreements).toEqual([]);
});

it('an agreement keeps its protected account, and its form stays when nobody signs', async () => {
  const sweepAgreements = [{ ...sweepAgreement, sweepAgreement: 'older' }, sweepAgreement];
  const { send } = await openAgreement(
    { sceneMode: OverdraftAgreementSceneMode.EDIT, sweepAgreement },
    {
      prepareBank: (bank) =>
        bank
          .onPost(tarnTestEndpoints.LIST_AVOID_OVERDRAFT_AGREEMENTS)
          .reply(200, { reverseSweeps: [{ agreement: 'a', sweepAgreements }] }),
    },
  );
  const edit = jest.spyOn(assertExists(VyxApiProvider.api), 'editAvoidOverdraftAgreement');
  expect(isDisabled(/^Fra konto/)).toBe(true);
  await choose('Tilføj', 5);
  fireEvent.click(screen.getAllByRole('button', { name: /^Slet, / })[0] as HTMLElement);
  await save();
  await screen.findByText('Godkend');
  expect(edit.mock.calls).toEqual([
    [
      {
        reverseSweepCombinedKey: sweepAgreement.sweepAgreement,
        coverageAccounts: [getAccount(5).accountCombinedKey],
      },
    ],
  ]);

  await send(AppNavigationActions.goBack());
  await waitFor(() => expect(screen.queryByText('Godkend')).toBeNull());
  await screen.findByText('Konti, der dækker');
  expect(screen.getAllByRole('button', { name: /^Slet, / })).toHaveLength(1);
  await save();
  await waitFor(() => expect(edit).toHaveBeenCalledTimes(2));
});

it('whoever has read why an agreement is refused is back where they came from', async () => {
  const read = answerDialogs('OK');
  await openAgreement(
    { sceneMode: OverdraftAgreementSceneMode.EDIT, sweepAgreement },
    {
      routines: [errorHandlerSaga],
      prepareBank: (bank) =>
        bank.onPut(templatePathToRegex(EDIT_AVOID_OVERDRAFT_AGREEMENT)).reply(400),
    },
  );
  await choose('Tilføj', 5);
  await save();
  await waitFor(() => expect(screen.queryByText('Konti, der dækker')).toBeNull());
  expect(read).toHaveBeenCalledTimes(1);
});

it('an agreement is made also while the others can’t be read', async () => {
  const list = jest
    .fn()
    .mockReturnValueOnce([503])
    .mockReturnValue(new Promise(() => {}));
  const { actions } = await openAgreement(
    { sceneMode: OverdraftAgreementSceneMode.CREATE },
    {
      prepareBank: (bank) => {
        bank.onPost(tarnTestEndpoints.LIST_AVOID_OVERDRAFT_AGREEMENTS).reply(list);
        bank
          .onPost(CREATE_AVOID_OVERDRAFT_AGREEMENT)
          .reply(200, { bundleId: '7', bundleStatus: 'COMPLETED' });
      },
    },
  );
  await choose(/^Fra konto/, 0);
  await choose('Tilføj', 5);
  await save();
  const receipt = screen.getByText('Godkendt');
  await waitFor(() => expect(receipt.closest('[aria-hidden=true]')).toBeNull());
  expect(list.mock.calls.length).toBeGreaterThan(1);
  expect(actions.filter(({ type }) => type === ErrorHandlerActions.THROW_ERROR)).toEqual([]);
});

it('an agreement whose account is not among the accounts cannot be emptied by saving', async () => {
  const protectedAccount = { ...sweepAgreement.protectedAccount, account: 'elsewhere' };
  await openAgreement({
    sceneMode: OverdraftAgreementSceneMode.EDIT,
    sweepAgreement: { ...sweepAgreement, sweepAgreement: 'elsewhere', protectedAccount },
  });
  await waitFor(() => expect(isDisabled('Tilføj')).toBe(true));
  expect([isDisabled(/^Fra konto/), isDisabled('Gem')]).toEqual([true, true]);
});

it('a customer ends one of the listed agreements, once however often they press', async () => {
  const { send } = await openMainArea();
  const end = jest.spyOn(assertExists(VyxApiProvider.api), 'deleteAvoidOverdraftAgreement');
  await send(
    LocaleReducerActions.setLocale(Locale.DA_DK),
    AppNavigationActions.navigateTabRequest(N5MainTabNavigationRoutes.N5_MENU_TAB),
  );
  await send(AppNavigationActions.navigateRequest(SceneProcedures.overdraftAgreementListScene()));
  jest.spyOn(Dialog, 'showActionSheet').mockImplementation(async ({ actions }) => ({
    dialogId: 0,
    payload: { actionId: assertExists(actions.find(({ title }) => title === 'Slet')).id },
  }));
  const menus = await screen.findAllByRole('button', { name: /^Vælg, / });
  fireEvent.click(assertExists(menus[1]));
  fireEvent.click(assertExists(menus[1]));
  await screen.findByText('Godkend');
  expect(end.mock.calls).toEqual([[{ reverseSweepCombinedKey: 'abc2' }]]);
});
