import { interpolate, type SharedValue, useDerivedValue } from 'react-native-reanimated';
import { displayWidth } from '~/ui/components/layout/displaySize';
import type { ModuleItem } from '~/ui/scenes/home/dashboard/moduleItems';
import { DashboardModuleSizes, getModuleSize } from '~/ui/scenes/home/modules/DashboardModule';
import {
  MODULE_BORDER_RADIUS,
  useSharedModuleLayoutProps,
} from '~/ui/scenes/home/modules/frame/dashboardLayout';
import { CardSegmentBottom } from './CardSegmentBottom';
import { CardSegmentCenter } from './CardSegmentCenter';
import { CardSegmentTop } from './CardSegmentTop';
import { DashboardSharedContentController } from './DashboardSharedContentController';
import { getCardMeasures } from './expansionMotion';

type Props = {
  cardSizeUni: number;
  containerHeight: number;
  /** From 0 to 1. */
  openValue: SharedValue<number>;
  onCloseElement: () => void;
  moduleItems: readonly ModuleItem[];
  sharedElementIndex: SharedValue<number>;
  openIndex?: number;
};

/** The growing card, with its content. */
export const ModuleSharedCard = ({
  cardSizeUni,
  containerHeight,
  openValue,
  onCloseElement,
  moduleItems,
  sharedElementIndex,
  openIndex,
}: Props) => {
  const card = getCardMeasures({ cardSizeUni, containerHeight, screenWidth: displayWidth });
  const { centerCardHeight } = card;
  const scaleX = useDerivedValue(() => interpolate(openValue.get(), [0, 1], card.scaleX));
  const scaleY = useDerivedValue(() => interpolate(openValue.get(), [0, 1], card.centerScaleY));
  const centerOffset = useDerivedValue(
    () => MODULE_BORDER_RADIUS + (scaleY.get() * centerCardHeight) / 2,
  );
  const bottomOffset = useDerivedValue(() =>
    interpolate(openValue.get(), [0, 1], card.bottomOffset),
  );
  const { semiHeight, fullheight } = useSharedModuleLayoutProps(
    getModuleSize(cardSizeUni, DashboardModuleSizes.SEMI),
    containerHeight,
  );
  return (
    <>
      <CardSegmentCenter
        scaleX={scaleX}
        scaleY={scaleY}
        translateY={centerOffset}
        centerCardHeight={centerCardHeight}
      />
      <CardSegmentTop scaleX={scaleX} />
      <CardSegmentBottom scaleX={scaleX} translateY={bottomOffset} />
      <DashboardSharedContentController
        moduleItems={moduleItems}
        sharedElementIndex={sharedElementIndex}
        openIndex={openIndex}
        scale={scaleX}
        onClose={onCloseElement}
        semiHeight={semiHeight}
        fullheight={fullheight}
        openValue={openValue}
        sharedElement
      />
    </>
  );
};
