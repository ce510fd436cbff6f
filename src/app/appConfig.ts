import type { AxiosAdapter } from 'axios';
import type MockAdapter from 'axios-mock-adapter';
import { Country } from '~/api/types/Country';
import { Locale } from '~/api/types/Locale';
import type { Routine } from '~/app/routines/Routine';
import buildEnvironment from '~/base/config/buildEnvironment';
import { isDev } from '~/base/config/deviceInfo';
import type { LocalFeatureFlags } from '~/base/config/LocalFeatureFlags';
import { VyxLoginStrategy } from '~/dev/environments/VyxLoginStrategy';
import type { ExampleCustomer } from '~/dev/fakeLogin/exampleCustomers';
import type { MockProfileId } from '~/dev/fakeLogin/MockProfileId';

export type InterceptionConfig = {
  /** Starts the app with the settings below in place of the environment switcher. */
  enabled: boolean;
  loginStrategy: VyxLoginStrategy;
  interceptHooks: Routine[];
  country: Country;
  locale: Locale;
  fakeLoginCustomer?: ExampleCustomer;
  mockSitecore?: boolean;
  mockVyx?: boolean;
  enableEbankEnvironment?: boolean;
  ebankBaseUrl?: string;
  ebankEnvironmentVersion?: string;
  functionalTestMockProfile?: MockProfileId;
  devEbankEnvironmentEnabled?: boolean;
  mockAdapters?: Record<'api' | 'auth', (current: AxiosAdapter) => AxiosAdapter>;
  mockVyxApi?: (adapter: MockAdapter) => Generator<unknown, unknown, never>;
};

export type AppConfig = {
  featureFlags: LocalFeatureFlags;
  isUICatalogEnabled: boolean;
  onInit: () => void;
  interception: InterceptionConfig;
};

const countries: Record<string, Pick<InterceptionConfig, 'country' | 'locale'> | undefined> = {
  DK: { country: Country.DK, locale: Locale.DA_DK },
  FO: { country: Country.FO, locale: Locale.FO_FO },
  NO: { country: Country.NO, locale: Locale.NB_NO },
  SE: { country: Country.SE, locale: Locale.SV_SE },
};

const defaultCountry = { country: Country.DK, locale: Locale.DA_DK };

const appConfig: AppConfig = {
  featureFlags: { SsnPinLogin: isDev(), EFakturaMenuNO: isDev() },
  isUICatalogEnabled: false,
  onInit: () => {},
  interception: {
    enabled: buildEnvironment.INTERCEPTION === 'true',
    loginStrategy: VyxLoginStrategy.Default,
    interceptHooks: [],
    ...(countries[buildEnvironment.INTERCEPTION_COUNTRY ?? ''] ?? defaultCountry),
  },
};

appConfig.onInit();

export default appConfig;
