/** The path of the app link that leads back to the app after a signing outside it. */
export const UNIVERSAL_LINK_REDIRECT_PATH = '/mobile/signing/approved';
