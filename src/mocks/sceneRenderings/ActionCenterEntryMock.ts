import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const ActionCenterEntryMockDK: SceneRendering = {
  id: SceneType.ACTION_CENTER_ENTRY,
  type: SceneType.ACTION_CENTER_ENTRY,
  contextModel: {},
};
export const ActionCenterEntryMockFO = ActionCenterEntryMockDK;
export const ActionCenterEntryMockNO = ActionCenterEntryMockDK;
export const ActionCenterEntryMockSE = ActionCenterEntryMockDK;
