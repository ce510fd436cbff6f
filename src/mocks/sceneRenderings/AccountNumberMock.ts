import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const AccountNumberMockDK: SceneRendering = {
  id: 'ACCOUNT_NUMBER_INPUT',
  type: SceneType.ACCOUNT_NUMBER,
  contextModel: {},
};
export const AccountNumberMockFO = AccountNumberMockDK;
export const AccountNumberMockNO = AccountNumberMockDK;
export const AccountNumberMockSE = AccountNumberMockDK;
