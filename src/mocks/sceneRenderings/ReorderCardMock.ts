import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

export const ReorderCardMockDK: SceneRendering = {
  id: SceneType.REORDER_CARD,
  type: SceneType.REORDER_CARD,
  contextModel: {
    sceneTitle: 'Reorder card',
    orderCardButton: 'Order card',
    reorderCardRichText: [
      '<p>Er kortet ødelagt, bestiller du et nytt her. Det nye kortet kommer i posten innen omtrent en uke og kan brukes med en gang. Det gamle slutter å virke etter 30 dager.</p>',
      '<p>Et kort som snart går ut, blir fornyet automatisk.</p>',
      '<p>Har du mistet kortet, eller er det stjålet, må du sperre det og bestille et nytt.</p>',
    ].join(''),
    receiptHeader: 'Card ordered',
    receiptBody: 'Your new card is sent to your address by mail.',
  },
  ...unusedSections,
};
export const ReorderCardMockFO = ReorderCardMockDK;
export const ReorderCardMockNO = ReorderCardMockDK;
export const ReorderCardMockSE = ReorderCardMockDK;
