import { call, put, take } from 'typed-redux-saga';
import { AppArea } from '~/app/appStatus/AppArea';
import { AppStatusActions } from '~/app/appStatus/AppStatusActions';
import { startGlobalActivity, stopGlobalActivity } from '~/app/globalActivity/globalActivitySaga';
import { SceneType } from '~/ui/navigation5/SceneType';
import { STARTUP_ACTIVITY_ID } from './activityIds';
import { FirstVisitSagaActions } from './FirstVisitSagaActions';
import { getUnseenOnboardingSlides, needToVisitScene } from './firstVisitSaga';
import { OnboardingActions } from './onboardingReducer';

function* showArea(area: AppArea) {
  yield* call(startGlobalActivity, STARTUP_ACTIVITY_ID);
  yield* put(AppStatusActions.changeAreaRequest(area));
  yield* call(stopGlobalActivity, STARTUP_ACTIVITY_ID);
}

/** The bank's terms and the introduction, before the first login of a launch. */
export function* firstVisitFlow() {
  if ((yield* call(needToVisitScene)) === SceneType.TERMS) {
    yield* call(showArea, AppArea.TERMS);
    yield* take(FirstVisitSagaActions.ACCEPT_TERMS);
  }
  if ((yield* call(needToVisitScene)) === SceneType.ONBAORDING) {
    yield* put(OnboardingActions.setSlides(yield* call(getUnseenOnboardingSlides)));
    yield* call(showArea, AppArea.ONBOARDING);
    yield* take(FirstVisitSagaActions.COMPLETE_ONBOARDING);
  }
}
