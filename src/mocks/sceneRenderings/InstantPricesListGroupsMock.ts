/*
 * Gives the scene that groups instant prices its title, as one object under four names.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * The scene type here ends in LIST_GROUP; the price list itself has its own type and content, so
 * keep the two apart.
 */
export const InstantPricesListGroupsMockDK: SceneRendering = {
  id: SceneType.INVESTMENT_INSTANT_PRICE_LIST_GROUP,
  type: SceneType.INVESTMENT_INSTANT_PRICE_LIST_GROUP,
  contextModel: {
    sceneTitle: 'Strakskurs',
  },
  ...unusedSections,
};
export const InstantPricesListGroupsMockFO = InstantPricesListGroupsMockDK;
export const InstantPricesListGroupsMockNO = InstantPricesListGroupsMockDK;
export const InstantPricesListGroupsMockSE = InstantPricesListGroupsMockDK;
