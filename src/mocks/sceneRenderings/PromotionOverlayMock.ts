/*
 * Demo content for a promotion overlay with a picture, a text and a link button. The content is a
 * separate typed constant that the scene object wraps, and the four exports are that same scene
 * object.
 */
import type { PromotionOverlayModel, SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { promotionPicture } from './promotionPicture';

/**
 * The link uses the reserved .invalid domain, so it cannot lead to a real site.
 */
const contextModel: PromotionOverlayModel = {
  id: '5e0c3a52-7d0b-4a41-9b7e-0f6d4f1c2a83',
  textHeader: 'Få mere ud af din opsparing',
  textBody:
    'Kom til investeringsaften i din filial. Vores rådgivere fortæller, hvordan du kommer godt i gang, og svarer på dine spørgsmål.',
  buttonText: 'Tilmeld dig',
  imageUrl: promotionPicture,
  linkUrl: 'https://www.tarn-bank.invalid/investeringsaften',
  accessibilityLabelImageAltText: 'Et søjlediagram med en stigende kurve',
  show: true,
};

export const PromotionOverlayMockDK: SceneRendering = {
  id: SceneType.PROMOTION_OVERLAY,
  type: SceneType.PROMOTION_OVERLAY,
  contextModel,
};
export const PromotionOverlayMockNO = PromotionOverlayMockDK;
export const PromotionOverlayMockSE = PromotionOverlayMockDK;
export const PromotionOverlayMockFO = PromotionOverlayMockDK;
