import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const PaymentAgreementBsEditSceneMockDK: SceneRendering = {
  id: SceneType.PAYMENT_AGREEMENT_BS_EDIT,
  type: SceneType.PAYMENT_AGREEMENT_BS_EDIT,
  contextModel: {},
};
