import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const SelectSenderAccountMockDK: SceneRendering = {
  id: SceneType.SELECT_SENDER_ACCOUNT,
  type: SceneType.SELECT_SENDER_ACCOUNT,
  contextModel: {},
};
export const SelectSenderAccountMockFO = SelectSenderAccountMockDK;
export const SelectSenderAccountMockNO = SelectSenderAccountMockDK;
export const SelectSenderAccountMockSE = SelectSenderAccountMockDK;
