import type { PromotionOverlayModel, SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';

/** Closes itself as soon as it opens. */
const hiddenPromotion: PromotionOverlayModel = {
  id: 'promotionOverlaySceneStub',
  textHeader: '',
  textBody: '',
  imageUrl: '',
  accessibilityLabelImageAltText: '',
  show: false,
};

/** Login always opens the promotion, so a bank without one needs an entry too. Extends the list. */
export const patchPromotionOverlayScene = (scenes: SceneRendering[]): SceneRendering[] => {
  if (!scenes.some(({ type }) => type === SceneType.PROMOTION_OVERLAY)) {
    scenes.push({
      id: SceneType.PROMOTION_OVERLAY,
      type: SceneType.PROMOTION_OVERLAY,
      contextModel: hiddenPromotion,
    });
  }
  return scenes;
};
