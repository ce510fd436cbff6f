import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const RatingFeedbackMockDK: SceneRendering = {
  id: SceneType.RATING_FEEDBACK,
  type: SceneType.RATING_FEEDBACK,
  contextModel: {},
};
export const RatingFeedbackMockFO = RatingFeedbackMockDK;
export const RatingFeedbackMockNO = RatingFeedbackMockDK;
export const RatingFeedbackMockSE = RatingFeedbackMockDK;
