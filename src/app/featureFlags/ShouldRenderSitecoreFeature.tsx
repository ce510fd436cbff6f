import type { ReactNode } from 'react';
import { SitecoreFeatureEnabled } from './SitecoreFeatureEnabled';
import type { SitecoreFeatureFlagName } from './SitecoreFeatureFlagName';

type ShouldRenderSitecoreFeatureProps = {
  feature: SitecoreFeatureFlagName;
  children?: ReactNode;
};

/** `SitecoreFeatureEnabled` under the names that extensions know. */
export const ShouldRenderSitecoreFeature = ({
  feature,
  children,
}: ShouldRenderSitecoreFeatureProps) => (
  <SitecoreFeatureEnabled flag={feature}>{children}</SitecoreFeatureEnabled>
);
