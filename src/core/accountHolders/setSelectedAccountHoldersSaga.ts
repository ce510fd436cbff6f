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
  chooseSavedSelection,
  renewSelection,
  setSelectedAccountHolder,
} from './storeAccountHolderSelection';

const logger = createLogger('setSelectedAccountHoldersSaga');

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

/**
 * Since the last login, the customer may have lost the right to act for a company, or got one more private
 * agreement. While the bank can't say so, they go on as before.
 */
function* keepSelection(selected: readonly AccountHolder[]) {
  try {
    const current = yield* call(fetchTarnAccountHolders);
    const isKnown = selected.every(({ id }) => current.all.some((holder) => holder.id === id));
    if (isKnown) {
      yield* call(setSelectedAccountHolder, renewSelection(selected, current));
    }
    return isKnown;
  } catch (error) {
    logger.warn('Unable to check the selection', String(error));
    return true;
  }
}

/** A step of the login: returns once the store holds whom the customer acts for. */
export function* setSelectedAccountHoldersSaga(activityId: ActivityId) {
  yield* call(startGlobalActivity, activityId);
  const selected = yield* select(companySelectorSelector.selectedAccountHolders);
  if (selected.length > 0 && (yield* call(keepSelection, selected))) {
    return;
  }
  const current = yield* call(fetchTarnAccountHolders);
  const saved = yield* call(chooseSavedSelection, current);
  if (saved.length > 0) {
    yield* call(setSelectedAccountHolder, saved);
  } else {
    logger.log('No usable selection is saved');
    yield* call(setFirstVisitAccountHolders, activityId, current);
  }
}
