import { useState } from 'react';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { ExtensionType } from './Extension';
import { lookupExtension } from './extensionRegistry';

/** What an extension adds to the navigators, while the bank has it switched on. */
export const useNavigationExtension = () => {
  const [extension] = useState(() => lookupExtension(ExtensionType.Navigation));
  const isEnabled = useSitecoreFeatureFlag(SitecoreFeatureFlagName.TAB_EXTENSION);
  return isEnabled ? extension : undefined;
};

export const useShowTabExtension = () => useNavigationExtension() !== undefined;
