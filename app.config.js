const { demoEnvironment } = require('./scripts/lib/demoEnvironment.mjs');

// What a browser gets with its page, phones get with their build: a bank's settings as JSON, or the
// demo of a country.
const { BUILD_ENVIRONMENT, DEMO_COUNTRY } = process.env;
const buildEnvironment = BUILD_ENVIRONMENT
  ? JSON.parse(BUILD_ENVIRONMENT)
  : demoEnvironment(DEMO_COUNTRY);

/** Login and signing pages lead back into the app by addresses on these domains. */
const { APPLE_ASSOCIATED_DOMAIN, ANDROID_APP_LINKS_DOMAIN } = buildEnvironment;
const appleLinks = APPLE_ASSOCIATED_DOMAIN && {
  associatedDomains: [`applinks:${APPLE_ASSOCIATED_DOMAIN}`],
};
const androidLinks = ANDROID_APP_LINKS_DOMAIN && {
  intentFilters: [
    {
      action: 'VIEW',
      autoVerify: true,
      data: [{ scheme: 'https', host: ANDROID_APP_LINKS_DOMAIN }],
      category: ['BROWSABLE', 'DEFAULT'],
    },
  ],
};

module.exports = ({ config }) => {
  const {
    APP_DISPLAY_NAME: name = config.name,
    BANK_APP_VERSION: version = config.version,
    APP_BUNDLE_IDENTIFIER: identifier = config.ios.bundleIdentifier,
    URL_SCHEME: scheme,
  } = buildEnvironment;
  return {
    ...config,
    name,
    version,
    scheme,
    ios: { ...config.ios, bundleIdentifier: identifier, ...appleLinks },
    android: { ...config.android, package: identifier, ...androidLinks },
    extra: { ...config.extra, buildEnvironment },
  };
};
