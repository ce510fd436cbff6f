import type { Country } from '~/api/types/Country';
import type { Locale } from '~/api/types/Locale';
import type { SitecoreFeature } from '~/core/featureFlags/SitecoreFeature';
import type { BankProduct } from './BankProduct';
import type { ErrorLabel } from './ErrorLabel';
import type { GeneralLabels } from './GeneralLabels';
import type { LoginDescriptor } from './LoginDescriptor';
import type { SceneRendering } from './SceneRendering';

export type PersonalisationConfig = {
  enabled: boolean;
  baseUrl?: string;
  apiKey?: string;
  /** The user id that the content service assigns. */
  dyId?: string;
  dyjSessionId?: string;
};

export type ApplicationInsightsConfig = {
  enabled: boolean;
  config: { instrumentationKey: string };
};

export type ApiConfig = {
  services: {
    baseUrl: string;
    subscriptionKey: string;
    /** The public key is the hexadecimal form of its DER encoding. */
    rsa: { publicKeyVersion: number; rsaPublicKey: string };
  };
  auth: { baseUrl: string; clientId: string };
  signing: { baseUrl: string; redirectFlowEnabled: boolean };
  tink?: { testMode: boolean };
  applicationInsights?: ApplicationInsightsConfig;
  personalisation?: PersonalisationConfig;
  dataContextPollingIntervalMs?: number;
};

/** Names a document that changes parts of the data context for some customers. */
export type PatchReference = { url: string };

export type DataContextLanguage = {
  languageTag: Locale;
  displayName: string;
  sc_lang: string;
};

export type DataContextLocale = {
  countryCode: Country;
  language: string;
  languageTag: Locale;
  languages: DataContextLanguage[];
};

export type DataContextLabels = {
  general?: GeneralLabels;
  errors: ErrorLabel[];
};

/**
 * Everything that differs between the banks that ship the app, in one language: texts, settings,
 * feature flags, products and login options. The app reads it and never changes it.
 */
export type DataContext = {
  api: ApiConfig;
  versioning: {
    api: number;
    release: string;
    schemaVersion: string;
    patches?: PatchReference[];
  };
  bank: { clearingNumber: string };
  services: {
    /** With the placeholders [PAYMENT_TYPE], [CATEGORY_ID], [MERCHANT_ID] and [SIZE]. */
    merchantLogoUrlTemplate: string;
  };
  /** The first record of a name counts. */
  features: SitecoreFeature[];
  products: BankProduct[];
  /** Found by type; the first of a type counts. */
  scenes: SceneRendering[];
  /** For screens that appear with different content: found by id. */
  renderings: SceneRendering[];
  labels: DataContextLabels;
  login: LoginDescriptor;
  locale: DataContextLocale;
};
