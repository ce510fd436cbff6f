import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const ReleaseNotesMockDK: SceneRendering = {
  id: SceneType.RELEASE_NOTES,
  type: SceneType.RELEASE_NOTES,
  contextModel: {},
};
export const ReleaseNotesMockFO = ReleaseNotesMockDK;
export const ReleaseNotesMockNO = ReleaseNotesMockDK;
export const ReleaseNotesMockSE = ReleaseNotesMockDK;
