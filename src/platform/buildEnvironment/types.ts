export type BuildEnvironmentKey =
  | 'ENVIRONMENT'
  | 'FEATURE_FLAGS'
  | 'TARN_APP_VERSION'
  | 'BANK_APP_VERSION'
  | 'APP_DISPLAY_NAME'
  | 'SITECORE_API_BASE_URL'
  | 'CLIENT_ID'
  | 'LOCALE'
  | 'URL_SCHEME'
  | 'ANDROID_APP_LINKS_DOMAIN'
  | 'APPLE_ASSOCIATED_DOMAIN'
  | 'APP_APPLE_IDENTIFIER'
  | 'APP_BUNDLE_IDENTIFIER'
  | 'APPLE_PAY_WALLET_EXTENSION'
  | 'BRANCH_NAME'
  | 'FIREBASE_CONFIGURED'
  | 'INTERCEPTION'
  | 'INTERCEPTION_COUNTRY'
  | 'IP_WHITELIST_URLS'
  | 'THEME_LIST_BASE_URL';

/** What was fixed when the app was built: one set of texts for each bank and stage. */
export type BuildEnvironment = Readonly<Partial<Record<BuildEnvironmentKey, string>>>;
