const { availableParallelism, loadavg } = require('node:os');
const appConfig = require('./app.config.js');
const { expo } = require('./app.json');
const { missingInEngine } = require('./scripts/lib/phoneEngine.mjs');

const esmPackages = [
  '(jest-)?react-native',
  '@react-native(-community)?',
  'expo(nent)?',
  '@expo(nent)?/.*',
  '@expo-google-fonts/.*',
  'react-navigation',
  '@react-navigation/.*',
  '@shopify/flash-list',
  '@noble/.*',
  'htmlparser2',
  'domhandler',
  'domutils',
  'domelementtype',
  'dom-serializer',
  'entities',
];

const project = {
  moduleNameMapper: { '^~/(.*)$': '<rootDir>/src/$1' },
  setupFiles: ['<rootDir>/scripts/jest/quiet.js'],
  transformIgnorePatterns: [`/node_modules/(?!(${esmPackages.join('|')}))`],
};

/** With `WALKS=50`, nothing is run for browsers but as many walks through each form. */
const { WALKS } = process.env;

const browser = {
  ...project,
  preset: 'jest-expo/web',
  testMatch: [WALKS ? '<rootDir>/src/**/anyOrder.test.tsx' : '<rootDir>/src/**/*.test.{ts,tsx}'],
  testPathIgnorePatterns: ['/node_modules/', '\\.phone\\.test\\.tsx$'],
  setupFiles: [
    ...(WALKS ? ['<rootDir>/scripts/jest/manyWalks.js'] : []),
    ...project.setupFiles,
    '<rootDir>/scripts/jest/environment.js',
  ],
  setupFilesAfterEnv: ['<rootDir>/scripts/jest/patience.js'],
  moduleNameMapper: {
    ...project.moduleNameMapper,
    '^react-native$': 'react-native-web',
    '^@react-native/assets-registry/registry$': 'react-native-web/dist/cjs/modules/AssetRegistry',
  },
};

/** The variants that phones get, on React Native itself. */
const createPhone = (platform) => ({
  ...project,
  preset: `jest-expo/${platform}`,
  testMatch: ['<rootDir>/src/**/*.phone.test.tsx'],
  setupFiles: [...project.setupFiles, '<rootDir>/scripts/jest/phone.js'],
  resolver: '<rootDir>/scripts/jest/phoneResolver.js',
  transformIgnorePatterns: [
    `/node_modules/(?!(${[...esmPackages, 'jail-monkey', 'react-redux'].join('|')}))`,
    '/node_modules/(@react-native/babel-preset|react-native-worklets/plugin)/',
  ],
  globals: { expoConfig: appConfig({ config: expo }), missingInEngine },
});

module.exports = {
  // Only ends a test that hangs: on a busy machine, one that opens several screens takes minutes.
  testTimeout: process.env.CI || loadavg()[0] > availableParallelism() ? 300_000 : 120_000,
  reporters: ['default', '<rootDir>/scripts/jest/writtenReporter.js'],
  projects: [browser, createPhone('ios'), createPhone('android')],
};
