import { put, select } from 'typed-redux-saga';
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

/** Private agreements are selected together, those included that came since. */
export const renewSelection = (
  saved: readonly AccountHolder[],
  current: TarnAccountHolderLists,
): readonly AccountHolder[] =>
  saved[0]?.type === AccountHolderType.PRIVATE ? current.private : saved;
