/** Logical names of everything the app keeps on the device from one run to the next. */
export const StorageKey = {
  ACCESS_TOKEN: 'accessToken',
  REFRESH_TOKEN: 'refreshToken',
  PKCE_BUNDLE: 'pkceBundle',
  LOGIN_PIN_CODE: 'loginPinCode',
  LOGIN_PIN_OWNER: 'loginPinOwner',
  FAILED_PIN_ATTEMPTS: 'failedPinAttempts',
  SIGNING_ENROLMENT_ID: 'signingEnrolmentId',
  SITECORE_DATA_CONTEXT: 'sitecoreDataContext',
  LOCALE: 'locale',
  TERMS: 'terms',
  ONBOARDING: 'onboarding',
  NOTIFICATION_CENTER: 'notificationCenter',
  LOGIN_STRATEGY_CHOICE: 'loginStrategyChoice',
  MACHINE_ID: 'machineId',
  CUSTOMER_ID: 'customerId',
  CUSTOMER_SETTINGS: 'customerSettings',
  MARKETING_OVERLAY: 'marketingOverlay',
  /** Never written: the version itself is the plain entry that `migrations.ts` keeps. */
  MIGRATION_VERSION: 'migrationVersion',
  RATING_DATE: 'ratingDate',
  LATEST_CHECKED_RELEASE_NOTES_VERSION: 'latestCheckedReleaseNotesVersion',
  ENVIRONMENT_SWITCHER: 'environmentSwitcher',
  APPLE_PAY_SPLASH_SCREEN: 'applePaySplashScreen',
} as const;
export type StorageKey = (typeof StorageKey)[keyof typeof StorageKey];
