/*
 * Supplies a single title for the activity centre, together with the shared unusedSections
 * entries.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * This title differs from the 'Aktiviteter' used by the entry mock, so the two are edited
 * separately.
 */
export const ActionCenterMockDK: SceneRendering = {
  id: SceneType.ACTION_CENTER,
  type: SceneType.ACTION_CENTER,
  contextModel: {
    sceneTitle: 'Mine aktiviteter',
  },
  ...unusedSections,
};
export const ActionCenterMockFO = ActionCenterMockDK;
export const ActionCenterMockNO = ActionCenterMockDK;
export const ActionCenterMockSE = ActionCenterMockDK;
