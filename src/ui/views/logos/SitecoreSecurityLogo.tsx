import type { SecurityType } from '~/api/types/securities';
import { type LogoProps, SitecoreEntityLogo, SitecoreLogoEntityType } from './SitecoreEntityLogo';

type Props = LogoProps & { isin?: string; securityType?: SecurityType };

export const SitecoreSecurityLogo = ({ isin, securityType, ...logoProps }: Props) => (
  <SitecoreEntityLogo
    {...logoProps}
    sitecoreLogoSupportedEntity={{ type: SitecoreLogoEntityType.SECURITY, isin, securityType }}
  />
);
