export const OnboardingScene = () => null;
