import { call, put, take } from 'typed-redux-saga';
import { fetchUserInformation } from '~/api/queries/users/useUserInformation';
import { SitecoreFeatureFlagName } from '~/app/featureFlags/SitecoreFeatureFlagName';
import { sitecoreFeatureFlagSaga } from '~/app/featureFlags/sitecoreFeatureFlagSaga';
import type { ActivityId } from '~/app/globalActivity/globalActivityReducer';
import { startGlobalActivity, stopGlobalActivity } from '~/app/globalActivity/globalActivitySaga';
import { AppNavigationActions } from '~/ui/navigation5/AppNavigationActions';
import { SceneProcedures } from '~/ui/navigation5/sceneConfigs/SceneProcedures';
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
