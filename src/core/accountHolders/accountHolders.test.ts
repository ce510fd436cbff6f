import { QueryObserver } from '@tanstack/react-query';
import { waitFor } from '@testing-library/react';
import { queryClient } from '~/api/provider/queryClient';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import { getAccountHoldersQueryOptions } from '~/api/queries/accountHolders/useAccountHolders';
import { tarnAccountsQueryOptions } from '~/api/queries/accounts/useTarnAccounts';
import type { TarnAccountHolder } from '~/api/types/accountHolders';
import { AgreementTypes, type SelfServiceAgreement } from '~/api/types/agreements';
import { AccountHolderType } from '~/api/types/enums';
import { SegmentType } from '~/api/types/SegmentType';
import { createTestStore } from '~/app/testing/createTestStore';
import { CustomerSettingsReducerActions } from '~/core/customerSettings/customerSettingsReducer';
import {
  GlobalActivityActions,
  globalActivitySelector,
} from '~/core/globalActivity/globalActivityReducer';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { findSelectedEntry, getCompanySelectorEntries } from './companySelectorEntries';
import { CompanySelectorReducerActions, companySelectorSelector } from './companySelectorReducer';
import { refreshAccounts } from './refreshAccounts';
import { SelectedAccountHoldersSagaActions } from './SelectedAccountHoldersSagaActions';
import { segmentFromAccountHolders } from './segmentFromAccountHolders';
import { selectedAccountHoldersSaga } from './selectedAccountHoldersSaga';
import { setSelectedAccountHoldersSaga } from './setSelectedAccountHoldersSaga';

const { PRIVATE, BUSINESS, TINK } = AccountHolderType;

const agreement = (
  id: string,
  selfServiceLayoutType: AgreementTypes,
  sortingKey = 1,
): SelfServiceAgreement =>
  ({
    agreementCombinedKey: id,
    primaryOwnerName: `Name of ${id}`,
    sortingKey,
    ownedByPersonLoggedIn: true,
    selfServiceLayoutType,
  }) as SelfServiceAgreement;

const anna = agreement('anna', AgreementTypes.PRIVATE, 3);
const child = agreement('child', AgreementTypes.UNGDOM, 2);
const shop = agreement('shop', AgreementTypes.BUSINESS, 2);
const club = agreement('club', AgreementTypes.FORENING, 1);

let agreements: SelfServiceAgreement[];
const bank = {
  listSelfServiceAgreements: jest.fn(async () => ({ selfServiceList: agreements })),
  listCustomerAccounts: jest.fn(async () => ({ accountList: [] })),
  listTinkCredentials: jest.fn(async () => {
    throw new Error('Another bank is closed');
  }),
  listTinkProviders: jest.fn(async () => ({ providers: [] })),
  listConsents: jest.fn(async () => ({ items: [] })),
};

beforeEach(() => {
  jest.clearAllMocks();
  queryClient.clear();
  agreements = [anna, child, shop, club];
  VyxApiProvider.api = bank as never;
  VyxApiProvider.authApi = {} as never;
});

const fetchHolders = (enableTink: boolean) =>
  queryClient.fetchQuery(getAccountHoldersQueryOptions({ enableTink }, bank as never, queryClient));

const idsOf = (holders: readonly { id: string }[]) => holders.map(({ id }) => id);

test('agreements become companies and private holders in the order of the customer', async () => {
  const { companies, private: privateHolders, all } = await fetchHolders(false);
  expect(idsOf(companies)).toEqual(['club', 'shop']);
  expect(idsOf(privateHolders)).toEqual(['child', 'anna']);
  expect(idsOf(all)).toEqual(['club', 'shop', 'child', 'anna']);
  expect(bank.listTinkCredentials).not.toHaveBeenCalled();
});

test("an outage at another bank hides none of the customer's own agreements", async () => {
  const { all, tink } = await fetchHolders(true);
  expect(all).toHaveLength(4);
  expect(tink).toEqual([]);
});

describe('after the login', () => {
  const start = async (saved: readonly object[]) => {
    const { store, actions, run } = createTestStore(selectedAccountHoldersSaga);
    const selectedAccountHolders = JSON.parse(JSON.stringify(saved));
    store.dispatch(CustomerSettingsReducerActions.setCustomerSettings({ selectedAccountHolders }));
    store.dispatch(GlobalActivityActions.add({ id: 'login' }));
    const step = run(() => setSelectedAccountHoldersSaga('login')).toPromise();
    const asksForCompany = () =>
      actions.some(({ type }) => type === AppNavigationActions.NAVIGATE_REQUEST);
    const getSelected = () =>
      idsOf(companySelectorSelector.selectedAccountHolders(store.getState()));
    await waitFor(() => expect(asksForCompany() || getSelected().length > 0).toBe(true));
    return { store, step, asksForCompany, getSelected };
  };
  const holdersOf = async (...ids: string[]): Promise<TarnAccountHolder[]> =>
    (await fetchHolders(false)).allTarn.filter(({ id }) => ids.includes(id));

  test.each([
    { saved: [], bankHas: [anna, child], selected: ['child', 'anna'] },
    { saved: [], bankHas: [anna, shop], selected: null },
    { saved: ['anna'], bankHas: [anna, child, shop], selected: ['child', 'anna'] },
    { saved: ['shop'], bankHas: [anna, shop, club], selected: ['shop'] },
    { saved: ['shop'], bankHas: [anna, club], selected: null },
    {
      saved: ['shop'],
      bankHas: [anna, { ...shop, primaryOwnerName: 'New name' }],
      selected: null,
    },
  ])('saved: $saved, selected without asking: $selected', async ({ saved, bankHas, selected }) => {
    const holders = await holdersOf(...saved);
    queryClient.clear();
    agreements = bankHas;
    const { asksForCompany, getSelected } = await start(holders);
    expect(asksForCompany()).toBe(selected === null);
    expect(getSelected()).toEqual(selected ?? []);
  });

  test('the customer who is asked sees the choice, and the login goes on with it', async () => {
    const { store, step } = await start([]);
    const isBusy = () => Boolean(globalActivitySelector.currentActivity(store.getState()));
    expect(isBusy()).toBe(false);
    const company = await holdersOf('shop');
    store.dispatch(CompanySelectorReducerActions.setSelectedAccountHolder(company));
    expect(isBusy()).toBe(true);
    store.dispatch(GlobalActivityActions.transitionInComplete());
    await step;
  });

  test('a new private agreement joins the selection, and everybody who asked hears of it', async () => {
    agreements = [anna];
    const { store, getSelected } = await start([]);
    agreements = [anna, child];
    queryClient.clear();
    const update = () =>
      new Promise<void>((resolve, reject) => {
        const request = { payload: {}, resolve, reject };
        store.dispatch(SelectedAccountHoldersSagaActions.updateAccountHolders(request));
      });
    await Promise.all([update(), update()]);
    expect(getSelected()).toEqual(['child', 'anna']);
  });

  test('a company that is chosen while the bank is asked stays chosen', async () => {
    const [company, anybody] = [await holdersOf('shop'), await holdersOf('anna')];
    const { store, getSelected } = await start(anybody);
    queryClient.clear();
    let answer = () => {};
    bank.listSelfServiceAgreements.mockReturnValueOnce(
      new Promise((resolve) => {
        answer = () => resolve({ selfServiceList: agreements });
      }),
    );
    const update = new Promise<void>((resolve, reject) => {
      const request = { payload: {}, resolve, reject };
      store.dispatch(SelectedAccountHoldersSagaActions.updateAccountHolders(request));
    });
    await waitFor(() => expect(queryClient.isFetching()).toBeGreaterThan(0));
    store.dispatch(
      CustomerSettingsReducerActions.setCustomerSettings({ selectedAccountHolders: company }),
    );
    store.dispatch(CompanySelectorReducerActions.setSelectedAccountHolder(company));
    answer();
    await update;
    expect(getSelected()).toEqual(['shop']);
  });

  test("a refresh of one account reads its agreement's accounts anew, also in lists", async () => {
    const holders = await holdersOf('anna', 'shop');
    const readList = () =>
      queryClient.fetchQuery(tarnAccountsQueryOptions(bank as never, queryClient, holders));
    await readList();
    bank.listCustomerAccounts.mockClear();
    await refreshAccounts({ tarnAccount: { agreementCombinedKey: 'shop' } as never });
    await readList();
    expect(bank.listCustomerAccounts.mock.calls).toEqual([
      [{ selfServiceAgreement: { agreementCombinedKey: 'shop' } }, expect.anything()],
    ]);
  });

  test('a list that was asked for before a change is not taken for the one after it', async () => {
    const holders = await holdersOf('shop');
    const options = tarnAccountsQueryOptions(bank as never, queryClient, holders);
    const stopWatching = new QueryObserver(queryClient, options).subscribe(() => undefined);
    await refreshAccounts();
    const answers: ((accountName: string) => void)[] = [];
    bank.listCustomerAccounts.mockImplementation(
      () =>
        new Promise((resolve) => {
          answers.push((accountName) => resolve({ accountList: [{ accountName }] as never }));
        }),
    );
    const earlier = refreshAccounts();
    const later = refreshAccounts();
    answers[0]?.('Old name');
    answers[1]?.('New name');
    await Promise.all([earlier, later]);
    expect(queryClient.getQueryData(options.queryKey)).toMatchObject([{ accountName: 'New name' }]);
    stopWatching();
    bank.listCustomerAccounts.mockResolvedValue({ accountList: [] });
  });
});

test('all private agreements are one entry in front of the companies, named after the customer', async () => {
  const lists = await fetchHolders(false);
  const entries = getCompanySelectorEntries(lists, 'Anna');
  expect(entries.map(({ name, type }) => [name, type])).toEqual([
    ['Anna', PRIVATE],
    ['Name of club', BUSINESS],
    ['Name of shop', BUSINESS],
  ]);
  expect(getCompanySelectorEntries(lists, '')).toHaveLength(2);
  expect(findSelectedEntry(entries, lists.private)).toBe(entries[0]);
  expect(findSelectedEntry(entries, lists.private.slice(1))).toBeUndefined();
});

test.each([
  { types: [], segment: undefined },
  { types: [BUSINESS, PRIVATE], segment: SegmentType.PRIVATE },
  { types: [BUSINESS, TINK], segment: SegmentType.BUSINESS },
])('whoever selects $types acts as $segment', ({ types, segment }) => {
  expect(segmentFromAccountHolders(types.map((type) => ({ type })))).toBe(segment);
});
