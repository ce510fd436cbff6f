import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

export const EFakturaSeAddCreditorMockDK: SceneRendering = {
  id: SceneType.E_FAKTURA_SE_ADD_CREDITOR,
  type: SceneType.E_FAKTURA_SE_ADD_CREDITOR,
  contextModel: {
    sceneTitle: 'Tilføj virksomhed',
    searchPlaceholder: 'Søg efter virksomhed',
  },
  ...unusedSections,
};
export const EFakturaSeAddCreditorMockFO = EFakturaSeAddCreditorMockDK;
export const EFakturaSeAddCreditorMockNO = EFakturaSeAddCreditorMockDK;
export const EFakturaSeAddCreditorMockSE = EFakturaSeAddCreditorMockDK;
