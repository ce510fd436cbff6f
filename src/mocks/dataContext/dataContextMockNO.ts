/*
 * Derives the Norwegian demo content from the Danish context; the handler returns it for both
 * Bokmål and Nynorsk requests.
 */
import { Country } from '~/api/types/Country';
import { Locale } from '~/api/types/Locale';
import type { DataContext } from '~/content/dataContext/DataContext';
import { dataContextMockDK } from './dataContextMockDK';
import { labelsMockNO } from './labelsMock';
import { loginDescriptorNO } from './loginDescriptorMock';
import { norwegianScenes } from './norwegianScenes';
import { sitecoreFeaturesMockNO } from './sitecoreFeaturesMock';

/**
 * A request for "nn" also ends here and is answered with the tag Locale.NB_NO, which the tests
 * expect. The spreads stay above the overrides, because the last value written for a key is the
 * one that counts.
 */
export const dataContextMockNO: DataContext = {
  ...dataContextMockDK,
  features: sitecoreFeaturesMockNO,
  scenes: norwegianScenes,
  labels: labelsMockNO,
  login: loginDescriptorNO,
  locale: {
    ...dataContextMockDK.locale,
    countryCode: Country.NO,
    language: 'nb',
    languageTag: Locale.NB_NO,
  },
};
