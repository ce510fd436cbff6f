/*
 * Provides a bare rendering with an empty context model, and the FO, NO and SE names reuse that
 * same object.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const AccountActivityDetailsMockDK: SceneRendering = {
  id: 'ACCOUNT_ACTIVITY_DETAILS',
  type: SceneType.ACCOUNT_ACTIVITY_DETAILS,
  contextModel: {},
};
/**
 * Aliases, not copies.
 */
export const AccountActivityDetailsMockFO = AccountActivityDetailsMockDK;
export const AccountActivityDetailsMockNO = AccountActivityDetailsMockDK;
export const AccountActivityDetailsMockSE = AccountActivityDetailsMockDK;
