import type { ComponentType } from 'react';
import { useSelector } from 'react-redux';
import { AppArea } from '~/app/appStatus/AppArea';
import { appStatusSelector } from '~/app/appStatus/appStatusReducer';
import { TarnErrorBoundary } from '~/app/errors/TarnErrorBoundary';
import { onboardingSelector } from '~/app/startup/onboardingReducer';
import { createLazyComponent } from '~/ui/components/loading/createLazyComponent';
import { useBackKey } from './useBackKey';

const areas: { readonly [Area in AppArea]?: ComponentType } = {
  [AppArea.TERMS]: createLazyComponent(() =>
    import('~/ui/scenes/first-visit/TermsScene').then((m) => m.TermsScene),
  ),
  [AppArea.ONBOARDING]: createLazyComponent(() =>
    import('~/ui/scenes/first-visit/OnboardingScene').then((m) => m.OnboardingScene),
  ),
  [AppArea.AUTH]: createLazyComponent(() =>
    import('./auth/N5AuthNavigationContainer').then((m) => m.N5AuthNavigationContainer),
  ),
  [AppArea.MAIN]: createLazyComponent(() =>
    import('./stacks/N5MainNavigationContainer').then((m) => m.N5MainNavigationContainer),
  ),
  [AppArea.NON_CUSTOMER]: createLazyComponent(() =>
    import('./non-customer/N5NonCustomerNavigationContainer').then(
      (m) => m.N5NonCustomerNavigationContainer,
    ),
  ),
};

/** Shows the part of the app that the customer is in. Another area starts with nothing of the last. */
export const Navigation = () => {
  useBackKey();
  const area = useSelector(appStatusSelector.area);
  const hasSlides = useSelector(onboardingSelector.slides).length > 0;
  const Area = areas[area];
  // The state names the introduction also before start-up has chosen an area.
  const isUndecided = area === AppArea.ONBOARDING && !hasSlides;
  // Dialogs lie outside: one tells of the failure, and leads to another area or back to this one.
  return Area && !isUndecided ? (
    <TarnErrorBoundary key={area}>
      <Area />
    </TarnErrorBoundary>
  ) : null;
};
