import type { Action } from 'redux';
import { call, put, select, takeLatest } from 'typed-redux-saga';
import { readSetting } from '~/base/storage/readSetting';
import { StorageKey } from '~/base/storage/StorageKey';
import { storeSecurely } from '~/base/storage/secureDeviceStorage';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { SceneType } from '~/content/dataContext/SceneType';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { FirstVisitSagaActions } from '~/ui/scenes/first-visit/shared/FirstVisitSagaActions';
import type { OnboardingSlide } from '~/ui/scenes/first-visit/shared/onboardingReducer';

function* getOnboardingSlides() {
  if (!(yield* select(dataContextSelector.sceneExists, SceneType.ONBAORDING))) {
    return [];
  }
  const { contextModel } = yield* select(
    dataContextSelector.sceneRenderingByType<{ slides?: readonly OnboardingSlide[] }>,
    SceneType.ONBAORDING,
  );
  return contextModel.slides ?? [];
}

export function* getUnseenOnboardingSlides() {
  const seen = (yield* call(readSetting<string[]>, StorageKey.ONBOARDING)) ?? [];
  const slides = yield* call(getOnboardingSlides);
  return slides.filter(({ id }) => !seen.includes(id));
}

function* hasNewTerms() {
  if (!(yield* select(dataContextSelector.sceneExists, SceneType.TERMS))) {
    return false;
  }
  const { contextModel } = yield* select(
    dataContextSelector.sceneRenderingByType<{ version: string }>,
    SceneType.TERMS,
  );
  return (yield* call(readSetting<string>, StorageKey.TERMS)) !== contextModel.version;
}

/** What the customer has to see before the login. */
export function* needToVisitScene() {
  if (yield* call(hasNewTerms)) {
    return SceneType.TERMS;
  }
  const unseenSlides = yield* call(getUnseenOnboardingSlides);
  return unseenSlides.length > 0 ? SceneType.ONBAORDING : undefined;
}

function* termsAccepted({ version }: ReturnType<typeof FirstVisitSagaActions.acceptTerms>) {
  yield* call(storeSecurely, StorageKey.TERMS, version);
}

/** Skipped slides count as seen. */
export function* onboardingComplete() {
  const slides = yield* call(getOnboardingSlides);
  yield* call(
    storeSecurely,
    StorageKey.ONBOARDING,
    slides.map(({ id }) => id),
  );
}

/** What could not be kept is only shown once more at the next start. */
function* keep<Answer extends Action>(store: (answer: Answer) => Generator, answer: Answer) {
  try {
    yield* call(store, answer);
  } catch (error) {
    yield* put(ErrorHandlerActions.throwError(error, { suppress: true }));
  }
}

/** Remembers what the customer has accepted and seen. */
export default function* firstVisitSaga() {
  yield* takeLatest(
    FirstVisitSagaActions.ACCEPT_TERMS,
    keep<ReturnType<typeof FirstVisitSagaActions.acceptTerms>>,
    termsAccepted,
  );
  yield* takeLatest(FirstVisitSagaActions.COMPLETE_ONBOARDING, keep, onboardingComplete);
}
