import type { ReactNode } from 'react';
import type { SitecoreFeatureFlagName } from './SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from './useSitecoreFeatureFlag';

type SitecoreFeatureEnabledProps = { flag: SitecoreFeatureFlagName; children?: ReactNode };

/** Draws its children only where the bank offers the feature. */
export const SitecoreFeatureEnabled = ({ flag, children }: SitecoreFeatureEnabledProps) =>
  useSitecoreFeatureFlag(flag) ? children : null;
