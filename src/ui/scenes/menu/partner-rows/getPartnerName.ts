import {
  type MenuItemConfig,
  ThirdPartyAppIntegration,
  ThirdPartyWebIntegration,
} from '../MenuItemConfig';

const names: Readonly<Record<string, string>> = {
  [ThirdPartyAppIntegration.E_BOKS]: 'e-Boks',
  [ThirdPartyAppIntegration.VELTO_INVEST]: 'Velto',
  [ThirdPartyWebIntegration.PENSIONS_INFO]: 'PensionsInfo',
};

/** What stands for a partner's logo where there is no picture. */
export const getPartnerName = ({ title, tarnMenuType }: MenuItemConfig) =>
  title ?? (tarnMenuType && names[tarnMenuType]);
