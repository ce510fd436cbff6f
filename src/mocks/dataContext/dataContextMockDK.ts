/*
 * Builds the Danish content of the demo bank from the separate mock modules. The handler returns
 * it for Danish and for a language it has no entry for, and the Faroese, Norwegian and Swedish
 * contexts are spread copies of it. They put their own features, scenes, labels, login and main
 * locale fields on top and take the rest from here.
 */
import { Country } from '~/api/types/Country';
import { Locale } from '~/api/types/Locale';
import type { DataContext } from '~/content/dataContext/DataContext';
import { CLEARING_NUMBER } from '~/mocks/stubs/kit/sampleValues';
import { getDemoFileAddress } from '~/platform/demoFiles/getDemoFileAddress';
import { apiConfigMock } from './apiConfigMock';
import { bankProductsMock } from './bankProductsMock';
import { danishScenes } from './danishScenes';
import { labelsMockDA } from './labelsMock';
import { loginDescriptorDA } from './loginDescriptorMock';
import { sitecoreFeaturesMockDA } from './sitecoreFeaturesMock';
import { versioningMock } from './versioningMock';

/**
 * The other countries copy this object shallowly, so api, versioning, bank, services, products,
 * renderings and the languages list are the same objects in all four contexts. A change to one of
 * them, in the source or at run time, shows up in every country. The language names are in Danish
 * for the same reason. English is in the list but has no context of its own, so a request for "en"
 * gets this one with the tag Locale.DA_DK.
 */
export const dataContextMockDK: DataContext = {
  api: apiConfigMock,
  versioning: versioningMock,
  bank: { clearingNumber: CLEARING_NUMBER },
  services: {
    // One picture serves all merchants. What follows "#" stays in the app: each has its own address.
    merchantLogoUrlTemplate: getDemoFileAddress('merchantlogo.svg#[PAYMENT_TYPE]-[CATEGORY_ID]'),
  },
  features: sitecoreFeaturesMockDA,
  products: bankProductsMock,
  scenes: danishScenes,
  renderings: [],
  labels: labelsMockDA,
  login: loginDescriptorDA,
  locale: {
    countryCode: Country.DK,
    language: 'da',
    languageTag: Locale.DA_DK,
    languages: [
      { languageTag: Locale.DA_DK, displayName: 'Dansk', sc_lang: 'da' },
      { languageTag: Locale.EN_US, displayName: 'Engelsk', sc_lang: 'en' },
      { languageTag: Locale.FO_FO, displayName: 'Færøsk', sc_lang: 'fo' },
      { languageTag: Locale.NB_NO, displayName: 'Norsk', sc_lang: 'nb' },
      { languageTag: Locale.SV_SE, displayName: 'Svensk', sc_lang: 'sv' },
    ],
  },
};
