/*
 * Checks the demo content as the app receives it, by calling the mock handler and not by reading
 * the country objects directly. The tests cover which country answers which language, whether each
 * country's scenes survive the real reducer with the expected gaps, and whether the two halves of
 * the demo RSA key belong together. They pin the gaps by name, so adding or removing a scene in
 * one country can change what is expected of the others.
 */
import { Locale } from '~/api/types/Locale';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import type { DataContext } from '~/content/dataContext/DataContext';
import { dataContextReducer } from '~/content/dataContext/dataContextReducer';
import { SceneType } from '~/content/dataContext/SceneType';
import { demoRsaPrivateKey } from '~/mocks/stubs/cards/demoRsaPrivateKey';
import {
  getRsaPrivateKey,
  getRsaPublicKey,
  rsaDecrypt,
  rsaEncrypt,
} from '~/platform/crypto/rsaAndTripleDes';
import { apiConfigMock } from './apiConfigMock';
import { dataContextMockHandler } from './dataContextMockHandler';

/**
 * Leaving the language out still sends the sc_lang key, with the value undefined; the handler's
 * map has no such key, so the Danish fallback answers.
 */
const getDataContext = async (language?: string) => {
  // The reply is a pair of status and body, as in [200, dataContext]; the status is skipped here.
  const [, body] = await dataContextMockHandler({ params: { sc_lang: language } });
  return body as DataContext;
};

// The second column is the tag of the context that answers, not of the language asked for: "nn"
// gets the Bokmål context, while "en" and a missing language get the Danish one.
it.each([
  ['da', Locale.DA_DK],
  ['fo', Locale.FO_FO],
  ['nb', Locale.NB_NO],
  ['nn', Locale.NB_NO],
  ['sv', Locale.SV_SE],
  ['en', Locale.DA_DK],
  [undefined, Locale.DA_DK],
])('answers a request for %s in the language of the demo bank there', async (asked, answered) => {
  expect((await getDataContext(asked)).locale.languageTag).toBe(answered);
});

// The second column lists the screens that at least one country has and this one lacks. Danish
// must lack none, so a new scene type in another country's list has to be added to the Danish one
// as well.
it.each([
  ['da', []],
  [
    'fo',
    [
      SceneType.PSD2_SIGNUP_PROVIDER_GROUP,
      SceneType.PAYMENT_SCAN_PAY,
      SceneType.PAYMENT_AGREEMENT_BS_EDIT,
    ],
  ],
  ['nb', [SceneType.PAYMENT_SCAN_PAY, SceneType.PAYMENT_AGREEMENT_BS_EDIT]],
  ['sv', [SceneType.PAYMENT_SCAN_PAY, SceneType.PAYMENT_AGREEMENT_BS_EDIT]],
])('has the texts of each screen in %s', async (language, withoutTexts) => {
  // Promise.all keeps the order of the codes, so the Danish scenes come first below. map also
  // passes an index and the array, which getDataContext ignores.
  const countries = await Promise.all(['da', 'fo', 'nb', 'sv'].map(getDataContext));
  // The yardstick is the union of the four lists, without repeats. A screen that none of the
  // countries has goes unnoticed.
  const screens = new Set(countries.flatMap(({ scenes }) => scenes.map(({ type }) => type)));
  const context = await getDataContext(language);
  // Going through the real reducer from an empty state tests the lookup that the reducer builds,
  // not just the raw scenes array.
  const state = dataContextReducer(null, SitecoreApiSagaActions.dataContextSuccess(context));
  // Without a state or lookup this is an empty list, so every screen counts as missing and the
  // test fails instead of throwing.
  const found = Object.values(state?.contextLookup ?? {}).map(({ type }) => type);

  // toEqual compares order too. A Set keeps the order of first insertion, so the expected gaps
  // must be listed in the order of the Danish scenes.
  expect([...screens].filter((type) => !found.includes(type))).toEqual(withoutTexts);
});

// The public key is in the api mock and the private key in the card stubs, so one could be
// replaced without the other. A round trip gives back the same text only if they are a pair.
it('pairs the public key that encrypts card PIN requests with the key that the demo decrypts with', () => {
  const publicKey = getRsaPublicKey(apiConfigMock.services.rsa.rsaPublicKey);

  expect(rsaDecrypt(rsaEncrypt('0a1b2c', publicKey), getRsaPrivateKey(demoRsaPrivateKey))).toBe(
    '0a1b2c',
  );
});
