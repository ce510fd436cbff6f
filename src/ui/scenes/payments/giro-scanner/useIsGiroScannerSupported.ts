import { useQuery } from '@tanstack/react-query';
import { Country } from '~/api/types/Country';
import { useIntl } from '~/content/formatting/useIntl';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { giroScannerModule } from '~/platform/giroScanner/giroScannerModule';
import { textRecognition } from '~/platform/textRecognition/textRecognition';

/** The phone's own scanner reads all kinds of slips; the app itself only Danish code lines. */
const findSupport = async (country: Country) =>
  (await giroScannerModule.isSupported()) ||
  ((country === Country.DK || country === Country.FO) && (await textRecognition.isSupported()));

/** Without a scanner its buttons are absent: everything can be typed, too. */
export const useIsGiroScannerSupported = () => {
  const { country } = useIntl();
  const isOffered = useSitecoreFeatureFlag(SitecoreFeatureFlagName.GIRO_SCANNER);
  const { data, isLoading } = useQuery({
    queryKey: ['GiroScannerNativelySupported', country],
    queryFn: () => findSupport(country),
    enabled: isOffered,
  });
  return { isLoading, isSupported: isOffered && data === true };
};
