import type { RefObject } from 'react';
import {
  type DashboardModuleConfig,
  getModuleSize,
  type ModuleHandle,
} from '~/ui/scenes/home/modules/DashboardModule';
import type { DashboardModuleLayout } from '~/ui/scenes/home/modules/frame/dashboardLayout';

/** A module in its place in the list. */
export type ModuleItem = {
  module: DashboardModuleConfig;
  /** Where the module begins and ends while the list is at its top, from the top of the screen. */
  range: readonly [number, number];
  index: number;
  height: number;
  totalNumberOfModules: number;
  cardSizeUni: number;
  containerHeight: number;
  moduleRef?: RefObject<ModuleHandle | null>;
};

export const getModuleItems = (
  modules: readonly DashboardModuleConfig[],
  {
    cardSizeUni,
    containerHeight,
    containerPaddingTop,
  }: Pick<DashboardModuleLayout, 'cardSizeUni' | 'containerHeight' | 'containerPaddingTop'>,
  moduleRefs: readonly RefObject<ModuleHandle | null>[] = [],
) => {
  let start = containerPaddingTop;
  return modules.map((module, index): ModuleItem => {
    const height = getModuleSize(cardSizeUni, module.size);
    const range = [start, start + height] as const;
    start += height;
    return {
      module,
      range,
      index,
      height,
      totalNumberOfModules: modules.length,
      cardSizeUni,
      containerHeight,
      moduleRef: moduleRefs[index],
    };
  });
};

/** The module under a finger, from the finger's place on the screen. */
export const findModuleItem = (
  moduleItems: readonly ModuleItem[],
  scrollOffset: number,
  positionOnScreen: number,
) => moduleItems.find(({ range }) => range[1] > scrollOffset + positionOnScreen);
