export type OnboardingState = { slides: object[] };

const initialState: OnboardingState = { slides: [] };

export const onboardingReducer = (state = initialState): OnboardingState => state;
