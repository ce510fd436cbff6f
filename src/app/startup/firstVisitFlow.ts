import { call, fork, put, take } from 'typed-redux-saga';
import { StorageKey } from '~/base/storage/StorageKey';
import { deleteSecurely } from '~/base/storage/secureDeviceStorage';
import { SceneType } from '~/content/dataContext/SceneType';
import { AppArea } from '~/core/appStatus/AppArea';
import { AppStatusActions } from '~/core/appStatus/AppStatusActions';
import { STARTUP_ACTIVITY_ID } from '~/core/globalActivity/activityIds';
import { startGlobalActivity, stopGlobalActivity } from '~/core/globalActivity/globalActivitySaga';
import { FirstVisitSagaActions } from '~/ui/scenes/first-visit/shared/FirstVisitSagaActions';
import { OnboardingActions } from '~/ui/scenes/first-visit/shared/onboardingReducer';
import { getUnseenOnboardingSlides, needToVisitScene } from './firstVisitSaga';

function* showArea(area: AppArea) {
  yield* call(startGlobalActivity, STARTUP_ACTIVITY_ID);
  yield* put(AppStatusActions.changeAreaRequest(area));
  yield* call(stopGlobalActivity, STARTUP_ACTIVITY_ID);
}

/** The bank's terms and the introduction, before the first login of a launch. */
export function* firstVisitFlow() {
  if ((yield* call(needToVisitScene)) === SceneType.TERMS) {
    // New terms bring back every slide. The terms are shown in the meantime.
    yield* fork(deleteSecurely, StorageKey.ONBOARDING);
    yield* call(showArea, AppArea.TERMS);
    yield* take(FirstVisitSagaActions.ACCEPT_TERMS);
  }
  if ((yield* call(needToVisitScene)) === SceneType.ONBAORDING) {
    yield* put(OnboardingActions.setSlides(yield* call(getUnseenOnboardingSlides)));
    yield* call(showArea, AppArea.ONBOARDING);
    yield* take(FirstVisitSagaActions.COMPLETE_ONBOARDING);
  }
}
