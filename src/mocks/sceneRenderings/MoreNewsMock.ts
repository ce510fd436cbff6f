/*
 * Holds the title and the fetch-all button text for the news scene, as one object under four
 * names.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * The scene type carries an INVESTMENT prefix that the export names lack.
 */
export const MoreNewsMockDK: SceneRendering = {
  id: SceneType.INVESTMENT_MORE_NEWS,
  type: SceneType.INVESTMENT_MORE_NEWS,
  contextModel: {
    sceneTitle: 'Nyheder',
    getAllNewsButtonLabel: 'Hent alle',
  },
  ...unusedSections,
};
export const MoreNewsMockFO = MoreNewsMockDK;
export const MoreNewsMockNO = MoreNewsMockDK;
export const MoreNewsMockSE = MoreNewsMockDK;
