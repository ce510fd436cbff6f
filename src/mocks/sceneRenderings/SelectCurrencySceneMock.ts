import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const SelectCurrencySceneMockDK: SceneRendering = {
  id: SceneType.SELECT_CURRENCY,
  type: SceneType.SELECT_CURRENCY,
  contextModel: {},
};
export const SelectCurrencySceneMockFO = SelectCurrencySceneMockDK;
export const SelectCurrencySceneMockNO = SelectCurrencySceneMockDK;
export const SelectCurrencySceneMockSE = SelectCurrencySceneMockDK;
