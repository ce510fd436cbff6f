/*
 * Derives the Swedish demo content from the Danish context, replacing just the parts that differ
 * by country.
 */
import { Country } from '~/api/types/Country';
import { Locale } from '~/api/types/Locale';
import type { DataContext } from '~/content/dataContext/DataContext';
import { dataContextMockDK } from './dataContextMockDK';
import { labelsMockSE } from './labelsMock';
import { loginDescriptorSE } from './loginDescriptorMock';
import { sitecoreFeaturesMockSE } from './sitecoreFeaturesMock';
import { swedishScenes } from './swedishScenes';

/**
 * A key left out here silently keeps its Danish value, as the languages list does on purpose of
 * the locale spread. The nested spread is needed because the outer one would otherwise have its
 * whole locale replaced, languages included.
 */
export const dataContextMockSE: DataContext = {
  ...dataContextMockDK,
  features: sitecoreFeaturesMockSE,
  scenes: swedishScenes,
  labels: labelsMockSE,
  login: loginDescriptorSE,
  locale: {
    ...dataContextMockDK.locale,
    countryCode: Country.SE,
    language: 'sv',
    languageTag: Locale.SV_SE,
  },
};
