import { Extrapolation, interpolate } from 'react-native-reanimated';
import { DashboardModuleSizes, getModuleSize } from '~/ui/scenes/home/modules/DashboardModule';
import {
  MODULE_BORDER_RADIUS,
  MODULE_MARGIN_HORIZONTAL,
  MODULE_MARGIN_VERTICAL,
} from '~/ui/scenes/home/modules/frame/dashboardLayout';

/** Where the open card lies, from the top of the screen: its own upper margin is out of sight. */
const OPEN_OFFSET = -MODULE_MARGIN_VERTICAL / 2;

/** Dragged down, an open card shrinks, by half at most. */
export const getDragFactor = (drag: number) => {
  'worklet';
  return interpolate(drag, [0, 200], [1, 0.5], Extrapolation.CLAMP);
};

/** From the card's slot in the list, wherever that has been scrolled to, to its open place. */
export const getLayerOffset = (openValue: number, startOffset: number, scrollOffset: number) => {
  'worklet';
  return openValue * OPEN_OFFSET + (1 - openValue) * (startOffset - scrollOffset);
};

export type CardSize = { cardSizeUni: number; containerHeight: number; screenWidth: number };

/** What the card is made of keeps its corners round: only the part between them is stretched. */
export const getCardMeasures = ({ cardSizeUni, containerHeight, screenWidth }: CardSize) => {
  const closedHeight =
    getModuleSize(cardSizeUni, DashboardModuleSizes.SEMI) - MODULE_MARGIN_VERTICAL;
  const centerCardHeight = containerHeight - 2 * MODULE_BORDER_RADIUS;
  return {
    centerCardHeight,
    scaleX: [(screenWidth - 2 * MODULE_MARGIN_HORIZONTAL) / screenWidth, 1],
    centerScaleY: [(closedHeight - 2 * MODULE_BORDER_RADIUS) / centerCardHeight, 1],
    bottomOffset: [closedHeight - MODULE_BORDER_RADIUS, containerHeight - MODULE_BORDER_RADIUS],
  };
};
