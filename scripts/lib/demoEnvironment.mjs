import { readFileSync } from 'node:fs';
import path from 'node:path';
import { root } from './project.mjs';

const locales = { DK: 'da-DK', FO: 'fo-FO', NO: 'nb-NO', SE: 'sv-SE' };

export const countries = Object.keys(locales);

/** The build environment of the demo: the app answers its own requests and needs no bank. */
export const demoEnvironment = (country = 'DK') => {
  const { expo } = JSON.parse(readFileSync(path.join(root, 'app.json'), 'utf8'));
  return {
    ENVIRONMENT: 'devtest',
    TARN_APP_VERSION: expo.version,
    BANK_APP_VERSION: expo.version,
    APP_DISPLAY_NAME: expo.name,
    APP_BUNDLE_IDENTIFIER: expo.ios.bundleIdentifier,
    URL_SCHEME: 'mobilebank',
    LOCALE: locales[country],
    // The demo's bank sends nothing, but everybody can see what it offers to send.
    FIREBASE_CONFIGURED: 'true',
    INTERCEPTION: 'true',
    INTERCEPTION_COUNTRY: country,
  };
};

const placeholder = /(<script type="application\/json" id="build-environment">)[^<]*/;

/**
 * The page carries the build environment, so that one build serves every bank and country. Its language
 * chooses the voice in which screen readers read it out.
 */
export const insertEnvironment = (html, environment) => {
  if (!placeholder.test(html)) {
    throw new Error('The page has no place for the build environment.');
  }
  const json = JSON.stringify(environment).replaceAll('<', '\\u003c');
  return html
    .replace(placeholder, (_, tag) => tag + json)
    .replace(/<html lang="[^"]*"/, `<html lang="${environment.LOCALE}"`);
};
