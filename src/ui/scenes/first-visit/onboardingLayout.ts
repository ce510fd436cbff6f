import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { displayHeight } from '~/ui/components/layout/displaySize';

export const ONBOARDING_TOP_HEIGHT = 60;
export const ONBOARDING_FOOTER_HEIGHT = 166;

/** The height that is left for the slides. */
export const useOnboardingLayoutProps = () =>
  displayHeight - ONBOARDING_TOP_HEIGHT - ONBOARDING_FOOTER_HEIGHT - useSafeAreaInsets().top;
