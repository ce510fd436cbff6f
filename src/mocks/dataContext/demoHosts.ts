/** Where the demo bank's servers would be. Nobody can own a name that ends in "invalid". */
export const API_HOST = 'https://api.tarn-test.invalid';
export const AUTH_HOST = 'https://login.tarn-test.invalid';
export const SIGNING_HOST = 'https://signing.tarn-test.invalid';
export const PERSONALISATION_HOST = 'https://personalisation.tarn-test.invalid';
export const NET_BANK_HOST = 'https://netbank.tarn-test.invalid';
export const BANK_HOST = 'https://www.tarn-bank.invalid';
/** The web sites of companies that the bank works with. */
export const PARTNER_HOST = 'https://www.partner.invalid';

export const CONTENT_PATCH_URL = 'https://patches.tarn-bank.invalid/patch/1';
