import type { ReactNode } from 'react';
import { SitecoreFeatureEnabled } from './SitecoreFeatureEnabled';
import type { SitecoreFeatureFlagName } from './SitecoreFeatureFlagName';

type ShouldRenderSitecoreFeatureProps = {
  feature: SitecoreFeatureFlagName;
  children?: ReactNode;
};

/** Another name for `SitecoreFeatureEnabled`. */
export const ShouldRenderSitecoreFeature = ({
  feature,
  children,
}: ShouldRenderSitecoreFeatureProps) => (
  <SitecoreFeatureEnabled flag={feature}>{children}</SitecoreFeatureEnabled>
);
