const { demoEnvironment } = require('./scripts/lib/demoEnvironment.mjs');

// What a browser gets with its page, phones get with their build: a bank's settings as JSON, or the
// demo of a country.
const { BUILD_ENVIRONMENT, DEMO_COUNTRY } = process.env;
const buildEnvironment = BUILD_ENVIRONMENT
  ? JSON.parse(BUILD_ENVIRONMENT)
  : demoEnvironment(DEMO_COUNTRY);

module.exports = ({ config }) => ({
  ...config,
  scheme: buildEnvironment.URL_SCHEME,
  extra: { ...config.extra, buildEnvironment },
});
