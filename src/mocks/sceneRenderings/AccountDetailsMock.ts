/*
 * Provides a rendering that has an id and type but no texts, shared by reference across the four
 * exports.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const AccountDetailsMockDK: SceneRendering = {
  id: SceneType.ACCOUNT_DETAILS,
  type: SceneType.ACCOUNT_DETAILS,
  contextModel: {},
};
export const AccountDetailsMockFO = AccountDetailsMockDK;
export const AccountDetailsMockNO = AccountDetailsMockDK;
export const AccountDetailsMockSE = AccountDetailsMockDK;
