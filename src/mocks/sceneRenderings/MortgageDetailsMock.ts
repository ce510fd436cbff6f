/*
 * Identifies the mortgage details scene with an empty contextModel.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

/**
 * The id says ACTIVITY_DETAILS while the type is MORTGAGE_DETAILS, so the two are not
 * interchangeable.
 */
export const MortgageDetailsMockDK: SceneRendering = {
  id: 'MORTGAGE_ACTIVITY_DETAILS',
  type: SceneType.MORTGAGE_DETAILS,
  contextModel: {},
};
export const MortgageDetailsMockFO = MortgageDetailsMockDK;
export const MortgageDetailsMockNO = MortgageDetailsMockDK;
export const MortgageDetailsMockSE = MortgageDetailsMockDK;
