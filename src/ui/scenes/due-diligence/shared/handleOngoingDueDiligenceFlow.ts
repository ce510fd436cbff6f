import { call, put, take } from 'typed-redux-saga';
import { getVyxApi } from '~/api/provider/getVyxApi';
import { fetchOngoingDueDiligenceStatusQuery } from '~/api/queries/dueDiligence/useOngoingDueDiligenceStatus';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { sitecoreFeatureFlagSaga } from '~/core/featureFlags/sitecoreFeatureFlagSaga';
import type { ActivityId } from '~/core/globalActivity/globalActivityReducer';
import { stopGlobalActivity } from '~/core/globalActivity/globalActivitySaga';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { OngoingDueDiligenceFlowActions } from './OngoingDueDiligenceFlowActions';

type Completion = ReturnType<typeof OngoingDueDiligenceFlowActions.complete>;

/** A step of the login; returns once the customer has answered it, or had nothing to answer. */
export function* handleOngoingDueDiligenceFlow(activityId: ActivityId) {
  if (!(yield* call(sitecoreFeatureFlagSaga, SitecoreFeatureFlagName.ONGOING_DUE_DILIGENCE))) {
    return;
  }
  const { pending } = yield* call(fetchOngoingDueDiligenceStatusQuery, getVyxApi().api);
  if (!pending) {
    return;
  }
  yield* call(stopGlobalActivity, activityId);
  yield* put(AppNavigationActions.navigateRequest(SceneProcedures.ongoingDueDiligenceScene()));
  let isDone = false;
  while (!isDone) {
    const { response } = yield* take<Completion>(OngoingDueDiligenceFlowActions.ODD_COMPLETE);
    isDone = response.proceed;
  }
}
