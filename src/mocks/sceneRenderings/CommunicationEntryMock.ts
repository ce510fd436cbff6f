import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const CommunicationEntryMockDK: SceneRendering = {
  id: SceneType.COMMUNICATION_ENTRY,
  type: SceneType.COMMUNICATION_ENTRY,
  contextModel: {},
};
export const CommunicationEntryMockFO = CommunicationEntryMockDK;
export const CommunicationEntryMockNO = CommunicationEntryMockDK;
export const CommunicationEntryMockSE = CommunicationEntryMockDK;
