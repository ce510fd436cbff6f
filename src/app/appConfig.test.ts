import type { BuildEnvironment } from '~/platform/buildEnvironment/types';

const load = (environment: BuildEnvironment) => {
  document.getElementById('build-environment')?.replaceChildren(JSON.stringify(environment));
  jest.resetModules();
  return {
    appConfig: require('./appConfig').default as typeof import('./appConfig').default,
    parseEnvironmentFeatureFlags: (
      require('~/base/config/buildEnvironment') as typeof import('~/base/config/buildEnvironment')
    ).parseEnvironmentFeatureFlags,
  };
};

test.each([
  ['development', true],
  ['devtest', true],
  ['staging', false],
  ['production', false],
])('a %s build has the developers flags: %s', (ENVIRONMENT, expected) => {
  const { appConfig } = load({ ENVIRONMENT });
  expect(appConfig.featureFlags).toEqual({ SsnPinLogin: expected, EFakturaMenuNO: expected });
});

test.each([
  ['a JSON object', btoa('{"SsnPinLogin":true}'), { SsnPinLogin: true }],
  ['no JSON', btoa('SsnPinLogin'), {}],
  ['no Base64', '{}', {}],
  ['nothing', '', {}],
])('feature flags of the build that hold %s', (_what, FEATURE_FLAGS, expected) => {
  expect(load({ FEATURE_FLAGS }).parseEnvironmentFeatureFlags()).toEqual(expected);
});

test('the build chooses the country of the demo', () => {
  expect(load({}).appConfig.interception).toMatchObject({ enabled: false, locale: 'da-DK' });
  expect(
    load({ INTERCEPTION: 'true', INTERCEPTION_COUNTRY: 'NO' }).appConfig.interception,
  ).toMatchObject({ enabled: true, country: 'NO', locale: 'nb-NO' });
});
