import type { RootState } from '~/app/store/rootReducer';
import { createAction } from '~/base/createAction';
import { FirstVisitSagaActions } from './FirstVisitSagaActions';

export type OnboardingSlide = {
  id: string;
  header: string;
  /** Address or data URI of a picture. */
  image: string;
  accessibilityLabel: string;
};

const SET_SLIDES = 'onboardingReducer/SET_SLIDES';

export const OnboardingActions = {
  setSlides: (slides: readonly OnboardingSlide[]) => createAction(SET_SLIDES, { slides }),
};

export type OnboardingState = { slides: readonly OnboardingSlide[] };

const initialState: OnboardingState = { slides: [] };

export const onboardingReducer = (
  state = initialState,
  action: ReturnType<
    typeof OnboardingActions.setSlides | typeof FirstVisitSagaActions.completeOnboarding
  >,
): OnboardingState => {
  switch (action.type) {
    case SET_SLIDES:
      return { slides: action.slides };
    case FirstVisitSagaActions.COMPLETE_ONBOARDING:
      return initialState;
    default:
      return state;
  }
};

export const onboardingSelector = {
  /** The slides that the customer has not seen yet. */
  slides: (state: RootState) => state.ui.domain.onboarding.slides,
};
