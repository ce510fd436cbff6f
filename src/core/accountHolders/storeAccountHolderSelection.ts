import { call, put, select } from 'typed-redux-saga';
import type { TarnAccountHolderLists } from '~/api/queries/accountHolders/useTarnAccountHolders';
import type { AccountHolder } from '~/api/types/accountHolders';
import { AccountHolderType } from '~/api/types/enums';
import {
  CustomerSettingsReducerActions,
  customerSettingsSelector,
} from '~/core/customerSettings/customerSettingsReducer';
import { CompanySelectorReducerActions } from './companySelectorReducer';

/** What the customer had selected at the last login on this device. */
export function* getDefaultAccountHolders() {
  const settings = yield* select(customerSettingsSelector.customerSettings);
  return settings.selectedAccountHolders ?? [];
}

/** In the store only: the device keeps it with the next change of the customer's settings. */
export function* setSelectedAccountHolder(accountHolders: readonly AccountHolder[]) {
  yield* put(CompanySelectorReducerActions.setSelectedAccountHolder(accountHolders));
  const settings = yield* select(customerSettingsSelector.customerSettings);
  yield* put(
    CustomerSettingsReducerActions.setCustomerSettings({
      ...settings,
      selectedAccountHolders: accountHolders,
    }),
  );
}

/** A holder that was stored comes back without the fields that had no value. */
const isSameAccountHolder = (a: AccountHolder, b: AccountHolder) => {
  const [fieldsOfA, fieldsOfB] = [new Map(Object.entries(a)), new Map(Object.entries(b))];
  return [...fieldsOfA.keys(), ...fieldsOfB.keys()].every(
    (field) => fieldsOfA.get(field) === fieldsOfB.get(field),
  );
};

/** Private agreements are selected together, those included that came since. */
export const renewSelection = (
  saved: readonly AccountHolder[],
  current: TarnAccountHolderLists,
): readonly AccountHolder[] =>
  saved[0]?.type === AccountHolderType.PRIVATE ? current.private : saved;

/** For whom the next login acts without asking: nobody, once the bank no longer knows one of them. */
export function* chooseSavedSelection(current: TarnAccountHolderLists) {
  const saved = yield* call(getDefaultAccountHolders);
  const isKnown = (holder: AccountHolder) =>
    current.all.some((known) => isSameAccountHolder(holder, known));
  return saved.every(isKnown) ? renewSelection(saved, current) : [];
}
