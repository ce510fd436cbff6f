import type { ComponentType } from 'react';
import { AppArea } from '~/core/appStatus/AppArea';
import { loadAhead } from '~/ui/components/loading/createLazyComponent';
import { TermsScene } from '~/ui/scenes/first-visit/TermsScene';

/**
 * Each area is a file of its own, but for the terms: they come right after the start, and consist of
 * parts that the others share.
 */
export const areaLoaders: { readonly [Area in AppArea]?: () => Promise<ComponentType> } = {
  [AppArea.TERMS]: async () => TermsScene,
  [AppArea.ONBOARDING]: () =>
    import('~/ui/scenes/first-visit/OnboardingScene').then((m) => m.OnboardingScene),
  [AppArea.AUTH]: () =>
    import('./auth/N5AuthNavigationContainer').then((m) => m.N5AuthNavigationContainer),
  [AppArea.MAIN]: () =>
    import('./stacks/N5MainNavigationContainer').then((m) => m.N5MainNavigationContainer),
  [AppArea.NON_CUSTOMER]: () =>
    import('./non-customer/N5NonCustomerNavigationContainer').then(
      (m) => m.N5NonCustomerNavigationContainer,
    ),
};

export const loadAreaAhead = (area: AppArea) => {
  const load = areaLoaders[area];
  if (load) {
    loadAhead(load);
  }
};
