import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { field, onlyDigits } from '~/mocks/sceneRenderings/kit/formFields';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

export const TransferLimitMockDK: SceneRendering = {
  id: SceneType.TRANSFER_LIMIT,
  type: SceneType.TRANSFER_LIMIT,
  contextModel: {
    sceneTitle: 'Beløbsgrænse',
    transferLimitInfoText:
      'For din egen sikkerheds skyld er der en grænse for, hvor meget du kan overføre ad gangen i mobil- og netbanken.',
    mandatoryFormFields: { paymentLimit: field('Beløbsgrænse', onlyDigits('Kun tal er tilladt')) },
  },
  ...unusedSections,
};
export const TransferLimitMockFO = TransferLimitMockDK;
export const TransferLimitMockNO = TransferLimitMockDK;
export const TransferLimitMockSE = TransferLimitMockDK;
