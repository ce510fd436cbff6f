/*
 * Supplies the title for switching user, along with the shared unusedSections entries.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * The spread comes last, so a key in unusedSections that matched one above would replace it.
 */
export const CompanySelectorMockDK: SceneRendering = {
  id: SceneType.COMPANY_SELECTOR,
  type: SceneType.COMPANY_SELECTOR,
  contextModel: {
    sceneTitle: 'Skift bruger',
  },
  ...unusedSections,
};
export const CompanySelectorMockFO = CompanySelectorMockDK;
export const CompanySelectorMockNO = CompanySelectorMockDK;
export const CompanySelectorMockSE = CompanySelectorMockDK;
