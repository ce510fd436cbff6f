/*
 * Mock scene for investment news details that supplies just a Danish title; all four country
 * exports are the same object, so a change made through one shows in the others.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

export const NewsDetailsMockDK: SceneRendering = {
  id: SceneType.INVESTMENT_NEWS_DETAILS,
  type: SceneType.INVESTMENT_NEWS_DETAILS,
  contextModel: {
    sceneTitle: 'Nyhed',
  },
  ...unusedSections,
};
export const NewsDetailsMockFO = NewsDetailsMockDK;
export const NewsDetailsMockNO = NewsDetailsMockDK;
export const NewsDetailsMockSE = NewsDetailsMockDK;
