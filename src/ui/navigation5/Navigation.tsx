import { type ComponentType, lazy, Suspense } from 'react';
import { useSelector } from 'react-redux';
import { AppArea } from '~/app/appStatus/AppArea';
import { appStatusSelector } from '~/app/appStatus/appStatusReducer';
import { N5AuthNavigationContainer } from './auth/N5AuthNavigationContainer';

const areas: { readonly [Area in AppArea]?: ComponentType } = {
  [AppArea.TERMS]: lazy(() =>
    import('~/ui/scenes/first-visit/TermsScene').then((m) => ({ default: m.TermsScene })),
  ),
  [AppArea.ONBOARDING]: lazy(() =>
    import('~/ui/scenes/first-visit/OnboardingScene').then((m) => ({ default: m.OnboardingScene })),
  ),
  [AppArea.AUTH]: N5AuthNavigationContainer,
  [AppArea.MAIN]: lazy(() =>
    import('./stacks/N5MainNavigationContainer').then((m) => ({
      default: m.N5MainNavigationContainer,
    })),
  ),
  [AppArea.NON_CUSTOMER]: lazy(() =>
    import('./non-customer/N5NonCustomerNavigationContainer').then((m) => ({
      default: m.N5NonCustomerNavigationContainer,
    })),
  ),
};

/** Shows the part of the app that the customer is in. Another area starts with nothing of the last. */
export const Navigation = () => {
  const Area = areas[useSelector(appStatusSelector.area)];
  return <Suspense>{Area && <Area />}</Suspense>;
};
