import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const CurrencyConverterSceneMockDK: SceneRendering = {
  id: SceneType.CURRENCY_CONVERTER,
  type: SceneType.CURRENCY_CONVERTER,
  contextModel: {},
};
export const CurrencyConverterSceneMockFO = CurrencyConverterSceneMockDK;
export const CurrencyConverterSceneMockNO = CurrencyConverterSceneMockDK;
export const CurrencyConverterSceneMockSE = CurrencyConverterSceneMockDK;
