import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const CommunicationCreateThreadFormMockDK: SceneRendering = {
  id: SceneType.COMMUNICATION_CREATE_THREAD_FORM,
  type: SceneType.COMMUNICATION_CREATE_THREAD_FORM,
  contextModel: {},
};
export const CommunicationCreateThreadFormMockFO = CommunicationCreateThreadFormMockDK;
export const CommunicationCreateThreadFormMockNO = CommunicationCreateThreadFormMockDK;
export const CommunicationCreateThreadFormMockSE = CommunicationCreateThreadFormMockDK;
