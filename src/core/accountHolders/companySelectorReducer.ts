import type { AccountHolder, TarnAccountHolder } from '~/api/types/accountHolders';
import { AccountHolderType } from '~/api/types/enums';
import type { RootState } from '~/app/store/rootReducer';
import { createAction } from '~/base/createAction';
import { memoizeLatest } from '~/base/helpers/memoizeLatest';

const SET_SELECTED_ACCOUNT_HOLDER = 'companySelectorReducer/SET_SELECTED_ACCOUNT_HOLDER';

export const CompanySelectorReducerActions = {
  SET_SELECTED_ACCOUNT_HOLDER,
  setSelectedAccountHolder: (accountHolder: AccountHolder | readonly AccountHolder[]) =>
    createAction(SET_SELECTED_ACCOUNT_HOLDER, { accountHolder }),
} as const;

export type CompanySelectorState = { selectedAccountHolders: readonly AccountHolder[] };

const initialState: CompanySelectorState = { selectedAccountHolders: [] };

export const companySelectorReducer = (
  state = initialState,
  action: ReturnType<typeof CompanySelectorReducerActions.setSelectedAccountHolder>,
): CompanySelectorState =>
  action.type === SET_SELECTED_ACCOUNT_HOLDER
    ? { selectedAccountHolders: [action.accountHolder].flat() }
    : state;

const selection = (state: RootState) => state.ui.domain.companySelector.selectedAccountHolders;

const isTarn = (holder: AccountHolder): holder is TarnAccountHolder =>
  holder.type !== AccountHolderType.TINK;

const bySortingKey = (a: TarnAccountHolder, b: TarnAccountHolder) => a.sortingKey - b.sortingKey;

const fromSelection = <Result>(compute: (holders: readonly AccountHolder[]) => Result) => {
  const memoized = memoizeLatest(compute);
  return (state: RootState) => memoized(selection(state));
};

const selectedCompanies = fromSelection((holders) =>
  holders.filter(({ type }) => type === AccountHolderType.BUSINESS),
);

/** Whom the customer acts for: all private agreements together, or one company. */
export const companySelectorSelector = {
  selectedAccountHolders: selection,
  selectedTarnAccountHolders: fromSelection((holders) => holders.filter(isTarn)),
  selectedSelfServiceAgreements: fromSelection((holders) =>
    holders
      .filter(isTarn)
      .sort(bySortingKey)
      .map(({ selfServiceAgreement }) => selfServiceAgreement),
  ),
  selectedOwnAccountHolders: fromSelection((holders) =>
    holders
      .filter(isTarn)
      .filter(({ ownedByPersonLoggedIn }) => ownedByPersonLoggedIn)
      .sort(bySortingKey),
  ),
  selectedCompanies,
  hasCompanySelected: (state: RootState) => selectedCompanies(state).length > 0,
};
