import type { ListRowImageConfig } from '~/ui/components/list-rows/ListRowImage';
import eBoks from '../../../../../assets/pictures/menu/eboks.png';
import pensionInfo from '../../../../../assets/pictures/menu/pensionsinfo.png';
import veltoInvest from '../../../../../assets/pictures/menu/Velto_4x.png';

export const imageConfigPensionInfo: ListRowImageConfig = {
  source: pensionInfo,
  width: 430,
  height: 77,
  opticalScaleAdjustment: 0.9,
};
export const imageConfigEBoks: ListRowImageConfig = { source: eBoks, width: 400, height: 111 };
export const imageConfigVeltoInvest: ListRowImageConfig = {
  source: veltoInvest,
  width: 576,
  height: 576,
  opticalScaleAdjustment: 3.5,
};
