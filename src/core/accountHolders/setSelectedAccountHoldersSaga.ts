import { call, put, select, take } from 'typed-redux-saga';
import {
  fetchTarnAccountHolders,
  type TarnAccountHolderLists,
} from '~/api/queries/accountHolders/useTarnAccountHolders';
import type { AccountHolder } from '~/api/types/accountHolders';
import { createLogger } from '~/base/createLogger';
import type { ActivityId } from '~/core/globalActivity/globalActivityReducer';
import { startGlobalActivity, stopGlobalActivity } from '~/core/globalActivity/globalActivitySaga';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { CompanySelectorReducerActions, companySelectorSelector } from './companySelectorReducer';
import {
  getDefaultAccountHolders,
  renewSelection,
  setSelectedAccountHolder,
} from './storeAccountHolderSelection';

const logger = createLogger('setSelectedAccountHoldersSaga');

/** A holder that was stored comes back without the fields that had no value. */
const isSameAccountHolder = (a: AccountHolder, b: AccountHolder) => {
  const [fieldsOfA, fieldsOfB] = [new Map(Object.entries(a)), new Map(Object.entries(b))];
  return [...fieldsOfA.keys(), ...fieldsOfB.keys()].every(
    (field) => fieldsOfA.get(field) === fieldsOfB.get(field),
  );
};

function* showCompanySelector(activityId: ActivityId) {
  yield* put(AppNavigationActions.navigateRequest(SceneProcedures.loginCompanySelectorScene()));
  yield* call(stopGlobalActivity, activityId);
  yield* take(CompanySelectorReducerActions.SET_SELECTED_ACCOUNT_HOLDER);
  yield* call(startGlobalActivity, activityId);
}

function* setFirstVisitAccountHolders(activityId: ActivityId, current: TarnAccountHolderLists) {
  if (current.companies.length > 0) {
    yield* call(showCompanySelector, activityId);
  } else {
    yield* call(setSelectedAccountHolder, current.private);
  }
}

/** A step of the login: returns once the store holds whom the customer acts for. */
export function* setSelectedAccountHoldersSaga(activityId: ActivityId) {
  yield* call(startGlobalActivity, activityId);
  const selected = yield* select(companySelectorSelector.selectedAccountHolders);
  if (selected.length > 0) {
    return;
  }
  const saved = yield* call(getDefaultAccountHolders);
  const current = yield* call(fetchTarnAccountHolders);
  const isKnown = (holder: AccountHolder) =>
    current.all.some((known) => isSameAccountHolder(holder, known));
  if (saved.length > 0 && saved.every(isKnown)) {
    yield* call(setSelectedAccountHolder, renewSelection(saved, current));
  } else {
    logger.log('No usable selection is saved');
    yield* call(setFirstVisitAccountHolders, activityId, current);
  }
}
