import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const TotalEngagementDataMockDK: SceneRendering = {
  id: SceneType.TOTAL_ENGAGEMENT_DATA,
  type: SceneType.TOTAL_ENGAGEMENT_DATA,
  contextModel: {},
};
export const TotalEngagementDataMockFO = TotalEngagementDataMockDK;
export const TotalEngagementDataMockNO = TotalEngagementDataMockDK;
export const TotalEngagementDataMockSE = TotalEngagementDataMockDK;
