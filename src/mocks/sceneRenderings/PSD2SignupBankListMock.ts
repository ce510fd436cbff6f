import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const PSD2SignupBankListMockDK: SceneRendering = {
  id: SceneType.PSD2_SIGNUP_BANK_LIST,
  type: SceneType.PSD2_SIGNUP_BANK_LIST,
  contextModel: {},
};
export const PSD2SignupBankListMockFO = PSD2SignupBankListMockDK;
export const PSD2SignupBankListMockNO = PSD2SignupBankListMockDK;
export const PSD2SignupBankListMockSE = PSD2SignupBankListMockDK;
