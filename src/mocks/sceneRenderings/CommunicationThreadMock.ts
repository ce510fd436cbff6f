import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const CommunicationThreadMockDK: SceneRendering = {
  id: SceneType.COMMUNICATION_THREAD,
  type: SceneType.COMMUNICATION_THREAD,
  contextModel: {},
};
export const CommunicationThreadMockFO = CommunicationThreadMockDK;
export const CommunicationThreadMockNO = CommunicationThreadMockDK;
export const CommunicationThreadMockSE = CommunicationThreadMockDK;
