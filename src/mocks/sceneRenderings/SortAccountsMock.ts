import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

export const SortAccountsMockDK: SceneRendering = {
  id: SceneType.SORT_ACCOUNTS,
  type: SceneType.SORT_ACCOUNTS,
  contextModel: {
    sceneTitle: 'Sortér konti',
    helperTextLabel: 'Hold på en konto, og træk den til det ønskede sted på listen.',
    saveButtonLabel: 'Gem',
  },
  ...unusedSections,
};
export const SortAccountsMockFO = SortAccountsMockDK;
export const SortAccountsMockNO = SortAccountsMockDK;
export const SortAccountsMockSE = SortAccountsMockDK;
