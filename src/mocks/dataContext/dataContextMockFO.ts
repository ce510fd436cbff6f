/*
 * Derives the Faroese demo content from the Danish context, replacing just the parts that differ
 * by country.
 */
import { Country } from '~/api/types/Country';
import { Locale } from '~/api/types/Locale';
import type { DataContext } from '~/content/dataContext/DataContext';
import { dataContextMockDK } from './dataContextMockDK';
import { faroeseScenes } from './faroeseScenes';
import { labelsMockFO } from './labelsMock';
import { loginDescriptorFO } from './loginDescriptorMock';
import { sitecoreFeaturesMockFO } from './sitecoreFeaturesMock';

/**
 * Both spreads must come first, since later keys win: placed last, they would bring back the
 * Danish texts and country code. The languages list still comes from the Danish locale. The
 * handler passes countryCode on to showCountry, so it has to be overridden along with the
 * language.
 */
export const dataContextMockFO: DataContext = {
  ...dataContextMockDK,
  features: sitecoreFeaturesMockFO,
  scenes: faroeseScenes,
  labels: labelsMockFO,
  login: loginDescriptorFO,
  locale: {
    ...dataContextMockDK.locale,
    countryCode: Country.FO,
    language: 'fo',
    languageTag: Locale.FO_FO,
  },
};
