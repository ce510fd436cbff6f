/** Where the demo bank's servers would be. Nobody can own a name that ends in "invalid". */
export const API_HOST = 'https://api.tarn-test.invalid';
export const AUTH_HOST = 'https://login.tarn-test.invalid';
export const SIGNING_HOST = 'https://signing.tarn-test.invalid';
export const PERSONALISATION_HOST = 'https://personalisation.tarn-test.invalid';
export const BANK_HOST = 'https://www.tarn-bank.invalid';

export const CONTENT_PATCH_URL = 'https://patches.tarn-bank.invalid/patch/1';
