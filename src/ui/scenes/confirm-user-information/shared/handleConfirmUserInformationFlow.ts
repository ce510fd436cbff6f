import { call, put, take } from 'typed-redux-saga';
import { fetchUserInformation } from '~/api/queries/users/useUserInformation';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { sitecoreFeatureFlagSaga } from '~/core/featureFlags/sitecoreFeatureFlagSaga';
import type { ActivityId } from '~/core/globalActivity/globalActivityReducer';
import { startGlobalActivity, stopGlobalActivity } from '~/core/globalActivity/globalActivitySaga';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { ConfirmUserInformationFlowActions } from './ConfirmUserInformationFlowActions';

/** A step of the login; returns once the customer has answered it, or had nothing to answer. */
export function* handleConfirmUserInformationFlow(activityId: ActivityId) {
  if (!(yield* call(sitecoreFeatureFlagSaga, SitecoreFeatureFlagName.CONFIRM_USER_INFORMATION))) {
    return;
  }
  const { askUserToConfirm } = yield* call(fetchUserInformation);
  if (askUserToConfirm !== true) {
    return;
  }
  yield* call(stopGlobalActivity, activityId);
  yield* put(AppNavigationActions.navigateRequest(SceneProcedures.confirmUserInformationScene()));
  yield* take(ConfirmUserInformationFlowActions.COMPLETE);
  yield* call(startGlobalActivity, activityId);
}
