import type { ListRowImageConfig } from '~/ui/components/list-rows/ListRowImage';
import { ThirdPartyAppIntegration, ThirdPartyWebIntegration } from '../MenuItemConfig';
import { imageConfigEBoks, imageConfigPensionInfo, imageConfigVeltoInvest } from './partnerImages';

const images: Readonly<Record<string, ListRowImageConfig>> = {
  [ThirdPartyAppIntegration.E_BOKS]: imageConfigEBoks,
  [ThirdPartyAppIntegration.VELTO_INVEST]: imageConfigVeltoInvest,
  [ThirdPartyWebIntegration.PENSIONS_INFO]: imageConfigPensionInfo,
};

export const getImageConfig = (partner = '') => images[partner];
