import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { BANK_HOST } from '~/mocks/dataContext/demoHosts';

export const CurrencyConverterSceneMockDK: SceneRendering = {
  id: SceneType.CURRENCY_CONVERTER,
  type: SceneType.CURRENCY_CONVERTER,
  contextModel: {
    sceneTitle: 'Valutaberegner',
    converterTabTitle: 'Beregner',
    infoText: 'Beregningen er vejledende. Den faktiske afregning kan være en anden.',
    exchangeRatesTabTitle: 'Valutakurser',
    orderCurrencyCTA: {
      label: 'Bestil valuta og kontanter',
      url: `${BANK_HOST}/privat/bestil-valuta/`,
    },
    orderTabTitle: 'Bestil',
    orderCurrencyCardMessage: 'Bestil i god tid. Der kan gå op til to uger, før du får din valuta.',
    orderCurrencyCardTitle: 'Bestil valuta',
    accessibilitySwapCurrienciesButtonLabel: 'Byt om på valutaerne',
    accessibilityCurrencyCodeSelectorButtonLabel: 'Vælg valuta',
  },
};
export const CurrencyConverterSceneMockFO = CurrencyConverterSceneMockDK;
export const CurrencyConverterSceneMockNO = CurrencyConverterSceneMockDK;
export const CurrencyConverterSceneMockSE = CurrencyConverterSceneMockDK;
