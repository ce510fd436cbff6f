import type { AxiosInstance } from 'axios';

export type VyxApiConfig = {
  /** Carries every call; its time-out, interceptors and response cache are set up before. */
  httpInstance: AxiosInstance;
  baseUrl: string;
  accessProviderBaseUrl: string;
  signingProviderBaseUrl: string;
  subscriptionKey: string;
  language: string;
  deviceId: string;
  additionalDefaultHeaders: Readonly<Record<string, string>>;
  getAccessToken: () => Promise<string>;
  /** Callers at the same time share one renewal. */
  renewAccessToken: () => Promise<string>;
  storeAccessToken: (accessToken: string) => Promise<void>;
  /** Lists only the aggregation service's test banks. */
  tinkTestMode: boolean;
  /** How long, in milliseconds, the answers of the caching operations are kept. */
  cacheTimeoutDefault?: number;

  // Base paths of the services; each has a default.
  ebankEnvironment?: string;
  ebankLoansEnvironment?: string;
  ebankCustomerPreferencesEnvironment?: string;
  ebankVerOziEnvironment?: string;
  ebankMessageSubscriptionEnvironment?: string;
  ebankCardEnvironment?: string;
  ebankCommunicationEnvironment?: string;
  ebankEinvoiceEnvironment?: string;
  ebankUsersEnvironment?: string;
  ebankOddEnvironment?: string;
  ebankTermsEnvironment?: string;
  endpointOverwrites?: Readonly<Record<string, string>>;
};
