import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const ActionCenterMockDK: SceneRendering = {
  id: SceneType.ACTION_CENTER,
  type: SceneType.ACTION_CENTER,
  contextModel: {},
};
export const ActionCenterMockFO = ActionCenterMockDK;
export const ActionCenterMockNO = ActionCenterMockDK;
export const ActionCenterMockSE = ActionCenterMockDK;
