import { Country } from '~/api/types/Country';
import { Locale } from '~/api/types/Locale';
import type { DataContext } from '~/content/dataContext/DataContext';
import type { GeneralLabels } from '~/content/dataContext/GeneralLabels';
import type { ContextModel, SceneRendering } from '~/content/dataContext/SceneRendering';

export const createTestScene = (
  type: SceneRendering['type'],
  contextModel: ContextModel = {},
  id: string = type,
): SceneRendering => ({ id, type, contextModel });

/** A document with every section and next to nothing in them. */
export const createTestDataContext = (sections: Partial<DataContext> = {}): DataContext => ({
  api: {
    services: {
      baseUrl: 'https://api.invalid',
      subscriptionKey: 'test',
      rsa: { publicKeyVersion: 1, rsaPublicKey: '' },
    },
    auth: { baseUrl: 'https://auth.invalid', clientId: 'test' },
    signing: { baseUrl: 'https://signing.invalid', redirectFlowEnabled: false },
    tink: { testMode: true },
    applicationInsights: { enabled: false, config: { instrumentationKey: '' } },
  },
  versioning: { api: 1, release: '1', schemaVersion: '1.0.5' },
  bank: { clearingNumber: '1234' },
  services: { merchantLogoUrlTemplate: '' },
  features: [],
  products: [],
  scenes: [],
  renderings: [],
  labels: { general: {} as GeneralLabels, errors: [] },
  login: { types: [] },
  locale: { countryCode: Country.DK, language: 'da', languageTag: Locale.DA_DK, languages: [] },
  ...sections,
});
