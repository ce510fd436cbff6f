import { displayWidth } from '~/ui/components/layout/displaySize';
import {
  isSmallModuleHeight,
  MODULE_MARGIN_HORIZONTAL,
} from '~/ui/scenes/home/modules/frame/dashboardLayout';

/** On each side of a tile. */
export const TILE_GAP = 5;
export const ROW_INSET = MODULE_MARGIN_HORIZONTAL - TILE_GAP;

/** Low tiles are wide, with the icon beside the texts. */
export const getTileMeasures = (moduleHeight: number) => {
  const isSmall = isSmallModuleHeight(moduleHeight);
  return {
    isSmall,
    tileWidth: (displayWidth - MODULE_MARGIN_HORIZONTAL) / (isSmall ? 1.7 : 2.5),
    iconSize: (isSmall ? 0.35 : 0.275) * moduleHeight,
  };
};
